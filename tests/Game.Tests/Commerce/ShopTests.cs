using KeepTheLamp.Tests.Net;
using KeepTheLamp.Tests.Playthrough;
using KeepTheLamp.Tests.Safehouse;

namespace KeepTheLamp.Tests.Commerce;

public sealed class ShopTests : LoggedInTest
{
    private static int Prestige => Current.Hero.prestigeCoin;

    private int PriceShown => int.Parse(game.Find<Text>("Counter/Price").text);

    private bool CanBuy => game.Find<Button>("Counter/BuyBtn").interactable;

    [Test]
    public void Every_offer_costs_what_it_shows_and_gives_what_it_shows()
    {
        game.NewRun().Owning(coins: 5000, diamonds: 500).EnterSafeHouse().Hit(Key.G);
        foreach (var offer in MetaItemConfig.instance.shopList.Where(offer => offer.shopType != 0))
        {
            game.Press(Key.Digit1 + offer.shopType);
            game.Step();
            game.Choose(offer.ID);
            var (coins, diamonds, price) = (Current.Account.coins, Current.Account.diamond, PriceShown);
            var goods = offer.gainItemList.Select(item => Owned(item.metaID) + item.num).ToList();

            game.Hit(Key.E);
            if (offer.IsForCash) Assert.That(game.Find<Text>("StoreDialog/Msg").text, Does.Contain($"for ¥ {price}.00"));
            game.Hit(offer.IsForCash ? Key.Enter : Key.Escape);

            AssertBought(offer, price, coins, diamonds, goods);
            if (offer.Page == ShopItemType.TuZhi) Assert.That(CanBuy, Is.False);
        }

        var wealth = Wealth();
        game.CloseAndContinue();
        Assert.That(Wealth(), Is.EqualTo(wealth));

        static string Wealth() =>
            $"{Current.Account.coins} {Current.Account.diamond} {Owned(Goods.PistolRounds)} "
            + string.Join(' ', Current.Account.unlockItemArray.Order());
    }

    [Test]
    public void Goods_for_prestige_are_sold_by_the_count_and_come_back_once_a_day()
    {
        game.NewRun().WithPrestige(400).EnterSafeHouse().OpenShop(ShopItemType.Prestige);
        foreach (var goods in DropConfig.Instance.prestige)
        {
            game.Choose(goods.ID).Press(Key.Right);
            var (prestige, owned) = (Prestige, Owned(goods.ID));
            Assert.That(PriceShown, Is.EqualTo(2 * goods.P_price));
            game.Hit(Key.E).Hit(Key.Escape);
            Assert.That((prestige - Prestige, Owned(goods.ID) - owned), Is.EqualTo((2 * goods.P_price, 2 * goods.count)), goods.ID);
        }

        for (var press = 0; press < 10; press++) game.Press(Key.Right);
        Assert.That(PriceShown, Is.EqualTo(90), "three files are left");
        game.Hit(Key.E).Hit(Key.Escape);
        Assert.That(CanBuy, Is.False);

        game.CloseAndContinue();
        PrestigeShopUI.Open(ShopItemType.Prestige, Goods.GoodFile);
        game.Settle();
        Assert.That(CanBuy, Is.False, "a new start is no new day");

        game.Pass(TimeSpan.FromDays(1));
        game.Hit(Key.Digit2).Hit(Key.Digit1).Choose(Goods.GoodFile);
        Assert.That(game.Find<Text>("Counter/Left").text, Is.EqualTo("5 left"));
    }

    [TestCase(39, 1, 39, 0, TestName = "One coin short buys nothing")]
    [TestCase(40, 1, 0, 1, TestName = "The last coins are enough")]
    [TestCase(60, 2, 20, 1, TestName = "Two orders at once can't spend the same coins")]
    [TestCase(500, 5, 380, 3, TestName = "Orders beyond the run's share cost nothing")]
    public void Biscuits(int coins, int orders, int coinsLeft, int boxes)
    {
        game.NewRun().Owning(coins);
        var before = Owned(Goods.Biscuits);
        for (var order = 0; order < orders; order++) QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.SHOP_DIALOG_BUY_BUJI, ShopIds.Biscuits);
        game.WaitForServer().Restart();

        Assert.That((Current.Account.coins, Owned(Goods.Biscuits) - before), Is.EqualTo((coinsLeft, 8 * boxes)));
    }

    [Test]
    public void Goods_that_are_paid_come_though_the_server_tells_the_rest_of_the_money_first()
    {
        game.NewRun().Owning(diamonds: 40);
        var server = new MadeUpServer();
        Web.ConnectTo(server);

        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.SHOP_DIALOG_BUY_TUZHI, ShopIds.LetterBoxBlueprint);
        Current.Account.diamond = 0;
        server.Answer(new GameResponseFrame(0, GameConst.GameConsumeRequest, []).ToBytes());
        game.Step();

        Assert.That((Current.Account.unlockItemArray.Count, Current.Account.diamond), Is.EqualTo((1, 0)));
    }

    [Test]
    public void Whoever_is_short_of_coins_is_told_so()
    {
        game.NewRun().EnterSafeHouse().OpenShop(ShopItemType.BuJi).Hit(Key.E);

        Assert.That(SceneObject.FindAll<GUIFlyMsg>().Single().msgTF.text, Does.Contain("Not enough coins."));
    }

    [Test]
    public void Every_offer_is_also_sold_in_the_small_shop_and_a_double_click_buys_once()
    {
        game.Owning(coins: 5000, diamonds: 500);
        ShopScreens.ShopDialog(game);
        foreach (var offer in MetaItemConfig.instance.shopList.Where(offer => offer.shopType != 0))
        {
            game.Press(Key.Digit0 + offer.shopType);
            var button = game.Find($"{offer.ID}/BuyBtn");
            var (coins, diamonds, price) =
                (Current.Account.coins, Current.Account.diamond, int.Parse(button.GetComponentBelow<Text>()!.text));
            var goods = offer.gainItemList.Select(item => Owned(item.metaID) + item.num).ToList();

            for (var click = 0; click < 2; click++)
            {
                Input.Press(Input.Mouse, TestGame.PlaceOf(button));
                game.Release(TestGame.PlaceOf(button));
            }
            game.Settle().Hit(offer.IsForCash ? Key.Enter : Key.Escape);

            AssertBought(offer, price, coins, diamonds, goods);
        }
    }

    [Test]
    public void A_weapon_for_diamonds_comes_as_far_rebuilt_as_the_player_has_got()
    {
        const string weapon = Goods.SewingMachine;
        game.NewRun()
            .AbleToPay(ReformDataMgr.Instance.NextMaterials(weapon)!.Select(cost => new IdCount { id = cost.metaID, count = cost.num }));
        game.Owning(coins: 5000, diamonds: 500);
        ReformDataMgr.Instance.ReformReq(weapon);
        game.WaitForServer();
        Current.Player.bagList.RemoveAll(item => item.metaID == weapon);

        Order(ShopIds.SewingMachine);

        Assert.That(Current.Player.bagList.Single(item => item.metaID == weapon).reformLv, Is.EqualTo(1));
    }

    [Test]
    public void A_recipe_leads_to_its_own_blueprint_and_is_open_afterwards()
    {
        ChoreScreens.ToolWorkShopDialog_blueprint(game.Owning(diamonds: 60));
        game.Tap("Blueprint/ShopBtn");
        game.Settle().Hit(Key.E).Hit(Key.Escape).Hit(Key.Escape);

        Assert.That(Current.Account.unlockItemArray, Does.Contain(Goods.Typewriter));
        Assert.That(SceneObject.FindAll<WorkshopCombineItemCellRender>().Single().normalGroup.IsActiveSelf, Is.True);
    }

    [Test]
    public void The_recipe_that_the_shop_lacks_leads_to_the_daily_reward()
    {
        ChoreScreens.ToolWorkShopDialog_blueprint(game);
        new Bot(game).LookUp(DailyRewardDialog.Blueprint);
        game.Tap("Blueprint/ShopBtn");

        Assert.That(QBDialogManger.Instance.CheckDialogIsOpen(DialogConfig.DailyRewardDialog), Is.True);
    }

    [Test]
    public void An_item_leads_to_the_shop_only_where_there_is_a_bag([Values] bool hasRun)
    {
        if (hasRun) game.NewRun();
        var detail = UIMgr.Instance.Open<ItemDetailUI>();
        detail.SetOldModId(Goods.SewingMachine, count: 1, reformLv: 0);

        Assert.That(detail.goShopBtn.IsActiveSelf, Is.EqualTo(hasRun));
    }

    [Test]
    public void A_pack_is_not_sold_as_supplies()
    {
        game.NewRun();
        Order(ShopIds.BuildersPack);

        Assert.That(QBDialogManger.Instance.GetOpenUICount(), Is.Zero);
    }

    [Test]
    public void A_link_to_something_that_is_not_on_the_shelf_shows_the_first_card()
    {
        game.NewRun();
        PrestigeShopUI.Open(ShopItemType.BuJi, ShopIds.BuildersPack);
        game.Settle();

        Assert.That(PriceShown, Is.EqualTo(40));
    }

    [Test]
    public void The_small_shop_sells_a_blueprint_once()
    {
        game.Owning(coins: 500);
        ShopScreens.ShopDialog_blueprints(game);
        game.Tap("ShopDialog/TuZhi/ShopItem004/BuyBtn");
        game.Settle().Hit(Key.Escape);
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.SHOP_DIALOG_BUY_TUZHI, ShopIds.SixApologiesBlueprint);
        game.WaitForServer();

        Assert.That((Current.Account.coins, game.Find("ShopItem004/Known") != null), Is.EqualTo((300, true)));
    }

    [Test]
    public void The_promotion_leads_to_its_box_and_the_clock_waits()
    {
        ShopScreens.PromoteShopDialog(game);
        game.Settle().Hit(Key.E);

        Assert.That((game.Find<Text>("Counter/Name").text, Time.Scale), Is.EqualTo(("The heavier box", 0f)));
    }

    [Test]
    public void Whoever_dies_without_diamonds_gets_some_at_the_till_and_stands_up()
    {
        game.NewRun().OnDay(9).EnterWithHud().Die();
        game.Settle().Hit(Key.R);
        game.Choose(ShopIds.SixHundredDiamonds).Hit(Key.E);
        game.PayAtTheTill();
        game.Hit(Key.Escape);
        game.Hit(Key.R).Step(1);
        game.Hit(Key.Enter);

        Assert.That((Current.Account.diamond, Current.Run.isValidData), Is.EqualTo((100, true)));
    }

    [Test]
    public void The_bot_buys_at_the_till_and_spends_it()
    {
        var bot = new Bot(game.NewRun().EnterSafeHouse());
        bot.Buy(ShopItemType.Diamond, ShopIds.SixtyDiamonds);
        bot.Buy(ShopItemType.BuJi, ShopIds.SewingMachine);

        Assert.That((Current.Account.diamond, Owned(Goods.SewingMachine), Sight.TopWindow == null), Is.EqualTo((0, 1, true)));
    }

    private void Order(string supplies)
    {
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.SHOP_DIALOG_BUY_BUJI, supplies);
        game.WaitForServer();
    }

    private static void AssertBought(MetaShopItem offer, int price, int coinsBefore, int diamondsBefore, List<int> goods)
    {
        var coins = offer.buyType == MetaShopItem.BUY_TYPE_COINS ? -price : 0;
        var diamonds = offer.buyType == MetaShopItem.BUY_TYPE_DIAMOND ? -price : offer.gainDiamondNum;
        Assert.That((Current.Account.coins - coinsBefore, Current.Account.diamond - diamondsBefore),
            Is.EqualTo((coins, diamonds)), offer.ID);
        Assert.That(offer.gainItemList.Select(item => Owned(item.metaID)), Is.EqualTo(goods), offer.ID);
        if (offer.Page == ShopItemType.TuZhi) Assert.That(Current.Account.unlockItemArray, Does.Contain(offer.unlockMetaID));
    }

    private static int Owned(string id) => Current.Player.GetOwnItemNumByMetaId(id);
}
