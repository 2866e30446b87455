/*
 * Checks that open screens follow the money, whichever way it changes. Ways pairs a name with an
 * action that changes a balance, and the one test runs once for each pair. It opens the home
 * screen and the shop, notes the balances, runs the action and lets the server answer. Then it
 * compares the labels with the balances as they are now.
 */
using KeepTheLamp.LocalServer;
using KeepTheLamp.Tests.Commerce;
using KeepTheLamp.Tests.State.Saving;

namespace KeepTheLamp.Tests.State.Account;

public sealed class ShownMoneyTests : LoggedInTest
{
    private static ServerDataMgr Ask => ServerDataMgr.Instance;

    /// <summary>
    /// Coins of the account and coins of the hero are two balances: the shop shows the first, while
    /// the home screen and the bars show the second as gold. The tuple is built anew at each
    /// reading.
    /// </summary>
    private static (int Diamonds, int Coins, int Prestige, int Gold) Owned =>
        (Current.Account.diamond, Current.Account.coins, Current.Hero.prestigeCoin, Current.Hero.coin);

    /// <summary>
    /// The source builds only names and delegates. What stands inside a lambda runs later, when the
    /// test has a logged-in game to hand over.
    /// </summary>
    private static IEnumerable<TestCaseData> Ways()
    {
        yield return Way("the server counts diamonds anew", game =>
        {
            game.Server.The<Purse>().Add(MoneyKind.Diamonds, 5);
            Ask.OnRpgGetDiamondRequest();
        });
        yield return Way("the server counts prestige anew", game =>
        {
            game.Server.The<Purse>().Add(MoneyKind.Prestige, 5);
            Ask.OnRpgGetPrestigeItem(isAddToBag: true);
        });
        yield return Way("something costs diamonds", _ => Ask.PayDiamonds(ServerDataMgr.InPlaceOfAnAdvert, 10, () => { }));
        yield return Way("supplies cost coins", _ => QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.SHOP_DIALOG_BUY_BUJI, ShopIds.Biscuits));
        yield return Way("a skill costs coins",
            _ => Ask.OnSkillUpgradeRequest([SkillIds.CleanPlate], 0, SkillBuyType.LearnForCoins, moneyValue: 1, showLoading: false));
        yield return Way("a night is won", _ => Trades.WinNight(1));
        yield return Way("an advert pays coins", _ => PlayerVoHanlder.GainCoins(11));
        yield return Way("a box holds coins",
            _ => Current.Account.AddItemByVo(new ItemVo { metaID = GlobalConfig.COINS_META_ID, num = 50 }));
        yield return Way("a gift pack holds diamonds",
            _ => GiftPackMgr.GainShopItemByProductID(MetaItemConfig.instance.shopList.First(pack => pack.gainDiamondNum > 0).ID));
        yield return Way("a ticket pays diamonds",
            _ => AdventureVIPMgr.Instance.OnCardGiftRet(AdventureVIPMgr.ZCard, diamonds: 20, today: 1));
        yield return Way("the second new name costs diamonds", game =>
        {
            Ask.OnPlayerNamingRequest("Moth", ServerDataMgr.AnotherName, cost: 0);
            // The first new name must be answered before the second is asked for, because the
            // first costs nothing and would leave the balance as it was.
            game.WaitForServer();
            Ask.OnPlayerNamingRequest("Moss", ServerDataMgr.AnotherName, RandomNameConfig.Instance.GetChangeNameCost(1));
        });
        yield return Way("energy costs diamonds", _ => Ask.OnRpgBuyEnergyRequest(EnergyConfig.Energy));
        yield return Way("gold costs diamonds", _ => Ask.OnRpgBuyEnergyRequest(EnergyConfig.Gold));
        yield return Way("a pack of the story's shop costs diamonds", _ => Ask.ShopBuyRequest(1, ShopMgr.Packs));
        yield return Way("a tester sets a balance", _ => GMMgr.Instance.OnRpgGMCommondResponse(GMOper.Prestige, 77));
    }

    [TestCaseSource(nameof(Ways))]
    public void No_screen_shows_an_old_balance_after(Action<LoggedInGame> changeMoney)
    {
        game.NewRun().Owning(coins: 5000).AtHomeWith(diamonds: 2000).Hit(Key.P);
        // Set before the shop opens, so a label that isn't refreshed later would still show the
        // earlier amount.
        Current.Account.coins = 5000;
        PrestigeShopUI.Open(ShopItemType.BuJi);
        game.Settle();
        // A tuple of numbers, so it keeps the old amounts while the account changes.
        var before = Owned;

        changeMoney(game);
        game.WaitForServer();

        // Without this, an action that changed nothing would pass, since every label would still
        // be right.
        Assert.That(Owned, Is.Not.EqualTo(before));
        var (diamonds, coins, prestige, gold) = ($"{Owned.Diamonds}", $"{Owned.Coins}", $"{Owned.Prestige}", $"{Owned.Gold}");
        // Single fails if a screen is missing or open twice, so the labels below belong to exactly
        // one of each.
        var (home, shop) = (SceneObject.FindAll<SetUpSceneUI>().Single(), SceneObject.FindAll<PrestigeShopUI>().Single());
        // Reports every wrong label of a case together instead of stopping at the first.
        Assert.Multiple(() =>
        {
            Assert.That((home.diamonds.text, home.gold.text), Is.EqualTo((diamonds, gold)));
            Assert.That((shop.diamondTxt.text, shop.coinsTxt.text, shop.prestigeTxt.text), Is.EqualTo((diamonds, coins, prestige)));
            // All is satisfied by an empty list, so the list must first be shown to have a text in
            // it.
            Assert.That(TextsOf(bar => bar.diamdonNumTF), Is.Not.Empty.And.All.EqualTo(diamonds));
            Assert.That(TextsOf(bar => bar.goldNumTF), Is.Not.Empty.And.All.EqualTo(gold));
        });
    }

    /// <summary>
    /// A bar may lack one of the labels; such a bar is left out and doesn't count as wrong.
    /// </summary>
    private static List<string> TextsOf(Func<OutGameCoinsBar, Text?> label) =>
        [.. SceneObject.FindAll<OutGameCoinsBar>().Select(label).Where(text => text != null).Select(text => text!.text)];

    /// <summary>
    /// Names the case by its sentence, as a delegate has no readable text of its own.
    /// </summary>
    private static TestCaseData Way(string name, Action<LoggedInGame> changeMoney) =>
        new TestCaseData(changeMoney).SetArgDisplayNames(name);
}
