using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>The pretend till. What was paid for is delivered exactly once, even when the game ended in between.</summary>
internal sealed class Payments : Topic
{
    /// <summary>All that was ever "paid", in the units of the price list.</summary>
    public int total;
    public int lastOrder;
    public List<Order> orders = [];
    public HashSet<string> delivered = [];

    /// <summary>Packs whose contents the game still has to hand out.</summary>
    public List<string> packs = [];

    /// <summary>The player has agreed to pay.</summary>
    internal void Confirm(string order)
    {
        if (orders.Find(one => one.id == order) is { } paid) paid.isPaid = true;
    }

    internal void DeliverWhatIsPaid()
    {
        foreach (var order in orders.Where(order => order.isPaid).ToList()) Deliver(order);
    }

    [Answers(GameConst.GamePayDataRequest)]
    private GamePayDataResponse Open(GamePayDataRequest request)
    {
        var offer = Array.Find(MetaItemConfig.instance.shopList, row => row.ID == request.ProductId);
        if (offer?.buyType != MetaShopItem.BUY_TYPE_REAL_CASH) throw new Refusal(ServerError.NotForSale);

        orders.RemoveAll(order => !order.isPaid);
        var order = new Order { id = $"order-{++lastOrder}", offer = offer.ID };
        orders.Add(order);
        var bill = new PayData
        {
            productName = QuillBoxFacade.I18N.GetText(offer.reNameId),
            productID = offer.ID,
            // In hundredths.
            payFee = PriceOf(offer) * 100,
            orderID = order.id,
        };
        return new GamePayDataResponse { OrderId = order.id, PayData = Json.Write(bill) };
    }

    [Answers(GameConst.GamePayStatusRequest)]
    private GamePayStatusResponse Check(GamePayStatusRequest request)
    {
        if (orders.Find(one => one.id == request.OrderId) is { isPaid: true } order) Deliver(order);

        // The game asks again when the first answer got lost.
        return delivered.Contains(request.OrderId)
            ? new GamePayStatusResponse { Status = Purchase.Confirmed, AllCash = (uint)The<Purse>()[MoneyKind.Diamonds] }
            : new GamePayStatusResponse();
    }

    [Answers(GameConst.ShopOrderRequest)]
    private ShopOrderResponse HandOut(ShopOrderRequest request)
    {
        if (request.Oper == ServerDataMgr.AskForPack)
            return new ShopOrderResponse { Oper = request.Oper, Productid = packs.FirstOrDefault("") };

        if (packs.Count > 0)
        {
            var pack = MetaItemConfig.instance.GetMetaShopItemByID(packs[0])!;
            packs.RemoveAt(0);

            // The game itself has put all other contents into its save.
            The<Purse>().Add(MoneyKind.Prestige, pack.gainPrestige);
            foreach (var item in pack.gainItemList.Where(item => MetaItemConfig.instance.CheckIsPrestgeItem(item.metaID)))
                The<PrestigeItems>().Add(item.metaID, item.num);
        }
        return new ShopOrderResponse { Oper = request.Oper };
    }

    private void Deliver(Order order)
    {
        orders.Remove(order);
        delivered.Add(order.id);
        var offer = Array.Find(MetaItemConfig.instance.shopList, row => row.ID == order.offer);
        if (offer == null) return;

        total += PriceOf(offer);
        if (offer.gainItemList.Length > 0) packs.Add(offer.ID);
        else
        {
            var purse = The<Purse>();
            purse.Add(MoneyKind.Diamonds, offer.gainDiamondNum);
            purse.Add(MoneyKind.Coins, offer.gainCup);
            purse.Add(MoneyKind.Prestige, offer.gainPrestige);
        }
        if (offer.unlockMetaID.Length > 0) The<Account>().saved.unlocks.Add(offer.ID);
        The<Tickets>().Sell(offer.ID);
        The<StoryGifts>().SellBag(offer.ID);
        The<SurvivalGifts>().SellBag(offer.ID);
    }

    private static int PriceOf(MetaShopItem offer) => int.Parse(offer.priceString);
}

internal sealed class Order
{
    public string id = "";
    public string offer = "";
    public bool isPaid;
}
