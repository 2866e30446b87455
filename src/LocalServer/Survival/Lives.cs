using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>
/// A run of the survival game, from its start to its end. The game takes and gives everything itself, and only goes on
/// once it has been told that it may. A price is taken here as well, so that both count the same until the next save
/// replaces the balance.
/// </summary>
internal sealed class Lives : Topic
{
    [Answers(GameConst.GameBeginRequest)]
    private GameBeginResponse Begin(GameBeginRequest _)
    {
        The<Account>().saved.hasPlayed = true;
        return new GameBeginResponse();
    }

    [Answers(GameConst.GameConsumeRequest)]
    private GameConsumeResponse Buy(GameConsumeRequest request)
    {
        var (money, price) = PriceOf(request.ShopItem, int.CreateSaturating(request.BuyCount));
        if (money != (MoneyKind)request.ShopType) throw new Refusal(ServerError.NotForSale);

        The<Purse>().Pay(money, price);
        return new GameConsumeResponse();
    }

    [Answers(GameConst.GameReviveRequest)]
    private GameReviveResponse StandUp(GameReviveRequest request)
    {
        var price = GameLogicUtils.GetGameRebornDiamondCostNum();
        if (request.Cash != price) throw new Refusal(ServerError.PriceChanged);

        The<Purse>().Pay(MoneyKind.Diamonds, price);
        return new GameReviveResponse();
    }

    [Answers(GameConst.GameEndRequest)]
    private GameEndResponse End(GameEndRequest _) => new();

    /// <param name="goods">An offer of the shop, or a tool to start a run with.</param>
    private static Money PriceOf(string goods, int boughtBefore)
    {
        var tables = MetaItemConfig.instance;
        var offer = Array.Find(tables.shopList, row => row.ID == goods);
        if (offer?.buyType == MetaShopItem.BUY_TYPE_DIAMOND) return new Money(MoneyKind.Diamonds, offer.PriceAfter(boughtBefore));
        if (offer?.buyType == MetaShopItem.BUY_TYPE_COINS) return new Money(MoneyKind.Coins, offer.PriceAfter(boughtBefore));

        var tool = Array.Find(tables.itemList, row => row.ID == goods && row.outBuyPrice > 0) ?? throw new Refusal(ServerError.NotForSale);
        return new Money(tool.IsToolForCoins ? MoneyKind.Coins : MoneyKind.Diamonds, tool.outBuyPrice);
    }
}
