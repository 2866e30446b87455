using KeepTheLamp.Tests.Playthrough;

namespace KeepTheLamp.Tests.Safehouse;

public static class HouseScreens
{
    [ScreenState]
    public static void MainScene_home_inside(LoggedInGame game) => StandAt(game.NewRun().LivingAtLevel(7).OnDay(2, hour: 22), x: 13);

    [ScreenState]
    public static void MainScene_home_first_day(LoggedInGame game) => StandAt(game.NewRun(), x: 8);

    [ScreenState]
    public static void MainScene_home_empty(LoggedInGame game)
    {
        game.NewRun().EnterBuilding(SceneGeneratorFacade.SafeHouse);
        game.PutHeroAt(SceneMgr.Instance.StartPos + new Vector2(10, 0));
    }

    [ScreenState]
    public static void MainScene_home_level_01(LoggedInGame game) => WholeHouse(game, 1);

    [ScreenState]
    public static void MainScene_home_level_02(LoggedInGame game) => WholeHouse(game, 2);

    [ScreenState]
    public static void MainScene_home_level_03(LoggedInGame game) => WholeHouse(game, 3);

    [ScreenState]
    public static void MainScene_home_level_04(LoggedInGame game) => WholeHouse(game, 4);

    [ScreenState]
    public static void MainScene_home_level_05(LoggedInGame game) => WholeHouse(game, 5);

    [ScreenState]
    public static void MainScene_home_level_06(LoggedInGame game) => WholeHouse(game, 6);

    [ScreenState]
    public static void MainScene_home_level_07(LoggedInGame game) => WholeHouse(game, 7);

    [ScreenState]
    public static void MainScene_home_level_08(LoggedInGame game) => WholeHouse(game, 8);

    [ScreenState]
    public static void MainScene_home_level_09(LoggedInGame game) => WholeHouse(game, 9);

    [ScreenState]
    public static void MainScene_home_level_10(LoggedInGame game) => WholeHouse(game, 10);

    [ScreenState]
    public static void MainScene_home_builders(LoggedInGame game) => Upgrading(game, from: 2).Step(0.9f);

    [ScreenState]
    public static void MainScene_home_airship(LoggedInGame game) => Upgrading(game, from: 8).Step(3.2f);

    [ScreenState]
    public static void MainScene_home_flash(LoggedInGame game) => Upgrading(game, from: 2).Step(3.4f);

    [ScreenState]
    public static void HouseBuildUI(LoggedInGame game) => Open<HouseUpgradeStuff>(game.NewRun().LivingAtLevel(5).AbleToPay(PriceOf(6)));

    [ScreenState]
    public static void HouseBuildUI_short(LoggedInGame game) =>
        Open<HouseUpgradeStuff>(game.NewRun().LivingAtLevel(2).AbleToPay(PriceOf(2)));

    [ScreenState]
    public static void SafeHouseInfoUI(LoggedInGame game) => Open<HouseMapStuff>(game.NewRun().LivingAtLevel(6));

    public static IdCount[] PriceOf(int level) => DefendConfig.Instance.GetSafeZoneInfo(level)!.makeId;

    private static void StandAt(LoggedInGame game, float x)
    {
        game.EnterSafeHouse().PutHeroAt(SceneMgr.Instance.StartPos + new Vector2(x, 0)).Step(2);
        new Bot(game).AnswerDialogs();
    }

    private static void WholeHouse(LoggedInGame game, int level)
    {
        StandAt(game.NewRun().LivingAtLevel(level).OnDay(1, hour: 22), x: 12);
        var house = Home.Level;
        Camera.Main!.size = 7 + 1.7f * house.house;
        CameraFollow.Main!.aim.Y = 0.16f;
        game.Find("SurvivalHud/Canvas").SetActive(false);
        game.Step(1);
    }

    private static void Open<T>(LoggedInGame game) where T : HouseFitting
    {
        StandAt(game, x: 15);
        SceneObject.FindAll<T>().Single().Interactive(Tools.Instance.GetPlayer()!.SceneObject);
    }

    private static LoggedInGame Upgrading(LoggedInGame game, int from)
    {
        Open<HouseUpgradeStuff>(game.NewRun().LivingAtLevel(from).AbleToPay(PriceOf(from + 1)));
        game.Step(0.4f);
        game.Press(Key.Enter);
        return game.WaitForServer();
    }
}
