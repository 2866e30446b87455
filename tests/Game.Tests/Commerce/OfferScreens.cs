namespace KeepTheLamp.Tests.Commerce;

/// <summary>The offers of the safe house, each reached by its key.</summary>
public static class OfferScreens
{
    [ScreenState]
    public static void MainScene_home_offers(LoggedInGame game)
    {
        const int thirdDay = 101, lostNight = 201, deathAtTheAirport = 1501;
        game.NewRun();
        Current.Vitals.currentHungry = 20;
        GiftPackMgr.Instance.EnqueueTrigger([thirdDay, lostNight, deathAtTheAirport]);
        game.AtHomeWithAdverts();
    }

    [ScreenState]
    public static void ADBuffDialog(LoggedInGame game)
    {
        MainScene_home_offers(game);
        game.Hit(Key.O);
    }

    [ScreenState]
    public static void ADBuffDialog_goods(LoggedInGame game)
    {
        game.NewRun();
        VoManger.instance.adVo.userWeaponBreak = true;
        game.AtHomeWithAdverts().Hit(Key.O);
    }

    [ScreenState]
    public static void ADLoadingDialog(LoggedInGame game) => QBDialogManger.Instance.Open<ADLoadingDialog>();

    [ScreenState]
    public static void ADAirdropDialog(LoggedInGame game) => game.NewRun().AtHomeWithAdverts().Hit(Key.P);

    [ScreenState]
    public static void ADAirdropDialog_waiting(LoggedInGame game)
    {
        ADAirdropDialog(game);
        game.CatchParcel();
    }

    [ScreenState]
    public static void ADAirdropDialog_tomorrow(LoggedInGame game)
    {
        ADAirdropDialog_waiting(game);
        VoManger.instance.adVo.everyStartIndex = 3;
        AdManager.Instance.CheckAirDropServerState();
        game.WaitForServer();
    }

    [ScreenState]
    public static void GiftPackUI(LoggedInGame game)
    {
        MainScene_home_offers(game);
        game.Hit(Key.I);
        game.Tap(game.Find("GiftPackUI/ContentPanel/Tabs").Children[2].Find("Lift/Cell")!);
    }

    [ScreenState]
    public static void OldActivityListUI(LoggedInGame game) => game.NewRun().EnterSafeHouse().Hit(Key.N);

    [ScreenState]
    public static void OldActivityListUI_daily(LoggedInGame game) => game.NewRun().EnterSafeHouse().Hit(Key.N, Key.Digit2);

    [ScreenState]
    public static void OldActivityListUI_tickets(LoggedInGame game) =>
        game.NewRun().EnterSafeHouse().Hit(Key.N, Key.Digit3, Key.X).PayAtTheTill();

    [ScreenState]
    public static void OldActivityListUI_ticket_collected(LoggedInGame game)
    {
        OldActivityListUI_tickets(game);
        game.Hit(Key.X).Step(3);
        game.Hit(Key.X);
    }

    [ScreenState]
    public static void OldActivityListUI_ladder(LoggedInGame game)
    {
        OldActivityListUI_tickets(game);
        game.Hit(Key.Digit4, Key.Enter).PutGainsAway();
    }

    [ScreenState]
    public static void ActivityListUI(LoggedInGame game)
    {
        GlobalConfig.GameMode = GlobalConfig.MODE_STORY;
        UIMgr.Instance.Open<ActivityListUI>();
        game.Settle();
    }

    public static LoggedInGame AtHomeWithAdverts(this LoggedInGame game)
    {
        game.EnterSafeHouse().WaitUntil(() => AdManager.IsAdReady, "An advert");
        return game.Settle();
    }

    /// <returns>What the till asked for.</returns>
    public static string PayAtTheTill(this LoggedInGame game)
    {
        var bill = game.WaitFor("StoreDialog/Msg").GetComponent<Text>()!.text;
        var paid = Current.Hero.totalPayOld;
        // The till doesn't obey a key that has just pressed the price.
        game.Step(1);
        game.Hit(Key.Enter).WaitUntil(() => Current.Hero.totalPayOld > paid, "The payment");
        game.Settle();
        return bill;
    }

    public static LoggedInGame WatchAdvert(this LoggedInGame game)
    {
        var collect = game.WaitFor("AdvertDialog/CollectBtn");
        game.WaitUntil(() => collect.GetComponent<Button>()!.interactable, "The end of the advert");
        return game.Hit(Key.Enter);
    }

    public static void CatchParcel(this LoggedInGame game) => game.Hit(Key.Enter).WatchAdvert().PutGainsAway();

    public static LoggedInGame PutGainsAway(this LoggedInGame game)
    {
        game.WaitFor("GainItemsUI");
        return game.Hit(Key.Escape);
    }
}
