using Pb;

namespace KeepTheLamp.Tests.Safehouse.Cannons;

public static class CannonScreens
{
    [ScreenState]
    public static void CannonBuildUI(LoggedInGame game) => UIMgr.Instance.Open<CannonBuildUI>().SetBuildPlatform(AtHome(game, level: 6, platform: 3));

    [ScreenState]
    public static void CannonUpgradeUI(LoggedInGame game)
    {
        AtHome(game, level: 3, platform: 1);
        DFServerDataMgr.Instance.SetAllCannonData(new() { Info = { new BatteryInfo { Id = 1, Weaponid = "Cannon01", Lv = 12 } } });
        UIMgr.Instance.Open<CannonUpgradeUI>().SetIndexId(1);
    }

    private static SafeHouseWeaponPlatform AtHome(LoggedInGame game, int level, int platform)
    {
        game.NewRun();
        DFGameMgr.Instance.DFHouseID = level;
        game.EnterSafeHouse();
        return DFGameMgr.Instance.PlatForms[platform].GetComponent<SafeHouseWeaponPlatform>()!;
    }
}
