namespace KeepTheLamp.Tests.Commerce;

/// <summary>Kinds of offers that the table allows but doesn't contain at present. Each test changes rows for itself.</summary>
public sealed class UnusualOfferTests : LoggedInTest
{
    private const int RowOfValues = 3;

    private static readonly string[] listed = [Goods.StationeryCupboard, Goods.LongGoodbye];

    private readonly Stack<Action> toPutBack = [];

    private RedesignValueInfo Values => Borrow(RedesignConfig.Instance.GetRedesignValueInfoById(RowOfValues)!);

    [SetUp]
    public void BeginRun() => game.NewRun().Owning(coins: 1000, diamonds: 100);

    /// <summary>Puts the rows back: the next test uses the same tables.</summary>
    [TearDown]
    public void PutRowsBack()
    {
        while (toPutBack.TryPop(out var putBack)) putBack();
    }

    [Test]
    public void A_price_rises_with_the_first_purchases_in_the_game_and_in_the_books()
    {
        var offer = Offer(ShopIds.Rations);
        (offer.RedesignID, Values.value, Values.time, Values.rise) = (RowOfValues, 10.9f, 3, 5);
        foreach (var price in new[] { 10, 15, 20, 25, 25 })
        {
            var coins = Current.Account.coins;
            Order(NotifyConfig.SHOP_DIALOG_BUY_BUJI, offer);
            Assert.That(coins - Current.Account.coins, Is.EqualTo(price));
        }
        game.Restart();

        Assert.That(Current.Account.coins, Is.EqualTo(905));
    }

    [TestCase(ShopIds.Rations, 1)]
    [TestCase(ShopIds.SewingMachine, 3)]
    public void Supplies_from_a_list_come_singly_for_coins_and_by_the_unit_for_diamonds(string id, int pieces)
    {
        Values.unit = 3;
        Order(NotifyConfig.SHOP_DIALOG_BUY_BUJI, FromList(id));

        Assert.That(listed.Select(item => Current.Player.GetOwnItemNumByMetaId(item)), Is.EquivalentTo(new[] { 0, pieces }));
    }

    [Test]
    public void Blueprints_from_a_list_come_in_order_and_cost_nothing_once_all_are_known()
    {
        var offer = FromList(ShopIds.SixApologiesBlueprint);
        for (var order = 0; order <= listed.Length; order++) Order(NotifyConfig.SHOP_DIALOG_BUY_TUZHI, offer);

        Assert.That(Current.Account.unlockItemArray, Is.EqualTo(listed));
        Assert.That(Current.Account.coins, Is.EqualTo(1000 - listed.Length * offer.diamondCostNum));
    }

    [Test]
    public void A_blueprint_from_the_till_is_kept_and_brings_the_first_present()
    {
        var offer = Offer(ShopIds.SixApologiesBlueprint);
        (offer.buyType, offer.priceString) = (MetaShopItem.BUY_TYPE_REAL_CASH, "6");
        Order(NotifyConfig.SHOP_DIALOG_BUY_TUZHI, offer);
        game.Settle().Hit(Key.Enter).Restart();

        Assert.That(Current.Account.unlockItemArray, Is.EqualTo(new[] { offer.unlockMetaID }));
        Assert.That(Current.Player.GetOwnItemNumByMetaId(Goods.FryingPan), Is.EqualTo(1));
    }

    private T Borrow<T>(T row) where T : class
    {
        foreach (var field in typeof(T).GetFields().Where(field => !field.IsStatic))
        {
            var value = field.GetValue(row);
            toPutBack.Push(() => field.SetValue(row, value));
        }
        return row;
    }

    private MetaShopItem Offer(string id) => Borrow(MetaItemConfig.instance.GetMetaShopItemByID(id)!);

    private MetaShopItem FromList(string id)
    {
        var offer = Offer(id);
        (offer.unlockType, offer.unlockMetaID, Values.picture) = (MetaShopItem.UNLOCK_TYPE_LIST, $"{RowOfValues}", listed);
        return offer;
    }

    private void Order(string purchaseEvent, MetaShopItem offer)
    {
        ShopDialogMgr.Order(purchaseEvent, offer);
        game.WaitForServer();
    }
}
