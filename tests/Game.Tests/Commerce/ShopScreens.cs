namespace KeepTheLamp.Tests.Commerce;

public static class ShopScreens
{
    [ScreenState]
    public static void PrestigeShopUI(LoggedInGame game)
    {
        game.NewRun().Owning(coins: 123_456, diamonds: 30).EnterSafeHouse();
        Current.Run.CountShopBuy(ShopIds.SewingMachine);
        game.OpenShop(ShopItemType.BuJi).Choose(ShopIds.BoxOfBits);
    }

    [ScreenState]
    public static void PrestigeShopUI_prestige(LoggedInGame game) =>
        game.NewRun().WithPrestige(95).EnterSafeHouse().OpenShop(ShopItemType.Prestige);

    [ScreenState]
    public static void PrestigeShopUI_blueprints(LoggedInGame game)
    {
        Current.Account.TryToAddUnlockItem(ShopIds.SewingMachineBlueprint);
        game.NewRun().EnterSafeHouse().OpenShop(ShopItemType.TuZhi);
    }

    [ScreenState]
    public static void PrestigeShopUI_diamonds(LoggedInGame game) =>
        game.NewRun().EnterSafeHouse().OpenShop(ShopItemType.Diamond).Choose(ShopIds.MostDiamonds);

    [ScreenState]
    public static void PrestigeShopUI_short_of_coins(LoggedInGame game) =>
        game.NewRun().EnterSafeHouse().OpenShop(ShopItemType.BuJi).Press(Key.E);

    [ScreenState]
    public static void ShopDialog(LoggedInGame game) => OpenShopDialog(game, "buji");

    [ScreenState]
    public static void ShopDialog_blueprints(LoggedInGame game)
    {
        Current.Account.TryToAddUnlockItem(ShopIds.SewingMachineBlueprint);
        OpenShopDialog(game, "tuzhi");
    }

    [ScreenState]
    public static void ShopDialog_diamonds(LoggedInGame game) => OpenShopDialog(game, "zuanshi");

    [ScreenState]
    public static void OtherGameDialog(LoggedInGame game) => QBDialogManger.Instance.Open<OtherGameDialog>();

    [ScreenState]
    public static void PromoteShopDialog(LoggedInGame game) => game.NewRun().OnDay(4).EnterSafeHouse().Press(Key.U);

    [ScreenState]
    public static void SurvivalHud_with_promotion(LoggedInGame game) => game.NewRun().OnDay(3).EnterSafeHouse();

    [ScreenState]
    public static void DailyRewardDialog(LoggedInGame game)
    {
        Current.Account.checkInDays = 4;
        game.NewRun().EnterSafeHouse().Press(Key.Y);
    }

    [ScreenState]
    public static void CDKeyDialog(LoggedInGame game)
    {
        QBDialogManger.Instance.Open<SettingDialog>();
        game.Step(seconds: 0.4f);
        game.Tap("SettingDialog/Rows/More/CodeBtn");
        game.Step(seconds: 0.4f);
    }

    [ScreenState]
    public static void ItemDetailUI_sold_in_the_shop(LoggedInGame game)
    {
        game.NewRun();
        UIMgr.Instance.Open<ItemDetailUI>().SetOldModId(Goods.SewingMachine, 1, 0);
    }

    private static void OpenShopDialog(LoggedInGame game, string tab)
    {
        game.NewRun();
        QBDialogManger.Instance.PopDialog(DialogConfig.ShopDialog, true, tab);
        game.Step(seconds: 0.4f);
    }
}
