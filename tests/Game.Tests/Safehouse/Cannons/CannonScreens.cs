using KeepTheLamp.Tests.Modes.Defence;
using KeepTheLamp.Tests.Playthrough;
using KeepTheLamp.Tests.Progression;
using Pb;

namespace KeepTheLamp.Tests.Safehouse.Cannons;

public static class CannonScreens
{
    [ScreenState]
    public static void CannonBuildUI(LoggedInGame game)
    {
        StandAt(game, level: 6, platform: 3);
        game.AbleToPay(DefendConfig.Instance.ammunition[0].makeId, times: 6).Press(Key.E);
        game.WaitFor("CannonBuildUI");
        game.Step(0.5f);
        game.Press(Key.Digit1);
    }

    [ScreenState]
    public static void CannonBuildUI_replacing(LoggedInGame game)
    {
        MainScene_cannon(game);
        game.Press(Key.T);
    }

    [ScreenState]
    public static void CannonBuildUI_on_the_roof(LoggedInGame game)
    {
        StandAt(game, level: 10, platform: 7);
        game.Press(Key.E);
    }

    [ScreenState]
    public static void CannonUpgradeUI(LoggedInGame game)
    {
        MainScene_cannon(game);
        game.AbleToPay(DefendConfig.Instance.ammunition[3].PriceToUpgrade(12)).Press(Key.R);
    }

    [ScreenState]
    public static void MainScene_cannon(LoggedInGame game) =>
        StandAt(game, level: 6, platform: 1, new() { Id = 1, Weaponid = CannonIds.Doorman, Lv = 12 },
            new() { Id = 3, Weaponid = CannonIds.NewYear, Lv = 2 });

    [ScreenState]
    public static void DefendGameScene_cannons_in_need(LoggedInGame game)
    {
        game.BeforeNight(16).EnterNight().PutHeroAt(Arming.Platform(1).Transform.Position + new Vector2(1.5f, 0)).Step(1);
        foreach (var wreck in new[] { 1, 4 }) Cannon(wreck).OnReceiveHitInfo(new HitInfoData { attackValue = Cannon(wreck).Hp });
        Cannon(2).Bullet /= 3;
        Cannon(3).Bullet = 1;
        Cannon(5).Hp /= 2;
        game.Step(4);

        static SceneWeaponStuff Cannon(int platform) => Arming.Platform(platform).weaponStuff!;
    }

    private static void StandAt(LoggedInGame game, int level, int platform, params BatteryInfo[] cannons)
    {
        game.NewRun().WithRadioSilence().LivingAtLevel(level);
        DFServerDataMgr.Instance.SetAllCannonData(new() { Info = { cannons } });
        game.EnterSafeHouse().PutHeroAt(Arming.Platform(platform).Transform.Position + new Vector2(-1.2f, 0)).Step(1.5f);
        new Bot(game).AnswerDialogs();
        game.Step(1);
    }
}
