using static KeepTheLamp.Tests.Modes.Defence.Nights;

namespace KeepTheLamp.Tests.Modes.Defence;

public static class DefenceScreens
{
    [ScreenState]
    public static void MainScene_gong(LoggedInGame game)
    {
        game.BeforeNight(10).EnterSafeHouse();
        game.PutHeroAt(SceneObject.FindAll<DefendEntryStuff>().Single().Transform.Position + Vector2.UnitX).Step(1f);
    }

    [ScreenState]
    public static void DefendEntryUI(LoggedInGame game)
    {
        MainScene_gong(game);
        game.TapScene(SceneObject.FindAll<DefendEntryStuff>().Single().Transform.Position + Vector2.UnitY);
        game.Step(1f);
    }

    [ScreenState]
    public static void DefendEntryUI_rewards(LoggedInGame game)
    {
        DefendEntryUI(game);
        game.Tap("DefendEntryUI/ContentPanel/Tonight/RewardBtn");
    }

    [ScreenState]
    public static void DefendEntryUI_explained(LoggedInGame game)
    {
        DefendEntryUI(game);
        game.Tap("DefendEntryUI/ContentPanel/ExplainBtn");
    }

    [ScreenState]
    public static void DefendEntryUI_quiet(LoggedInGame game)
    {
        game.NewRun().EnterSafeHouse();
        UIMgr.Instance.Open<DefendEntryUI>();
    }

    [ScreenState]
    public static void DefendEntryUI_refused(LoggedInGame game)
    {
        game.BeforeNight(10).EnterSafeHouse();
        PrestigeItemMgr.Instance.WorkShopUpgradeReq(MetaWorkshopConfig.WORKSHOP_TYPE_BED, isBreakOrFix: true, PrestigeItemMgr.Broken);
        game.WaitForServer();
        UIMgr.Instance.Open<DefendEntryUI>();
        game.Press(Key.Enter);
        game.Step(4);
    }

    [ScreenState]
    public static void DefendGameScene(LoggedInGame game)
    {
        game.BeforeNight(9).EnterNight().PutHeroAt(Nights.LeftEndOfHouse + new Vector2(-1.5f, 0.2f));
        Night.AddPickUpItem(Goods.SpareParts, isBullet: false);
        Night.AddPickUpItem(Goods.FullStops, isBullet: true);
        game.Step(8.3f);
    }

    [ScreenState]
    public static void DefendGameScene_battered(LoggedInGame game)
    {
        game.BeforeNight(1).EnterNight();
        var blow = Night.GetCurrentSafeInfo()!.HP * 2 / 5;
        foreach (var (index, part) in SceneObject.FindAll<SceneGameSceneStuff>().Index())
            part.OnReceiveHitInfo(new HitInfoData { attackValue = blow * (3 - index) });
        game.Step(2f);
        Night.SetWaveCountDown(12);
    }

    [ScreenState]
    public static void DefendGameScene_umbrellas(LoggedInGame game) =>
        game.BeforeNight(9, hasCannons: false).EnterNight().PutHeroAt(Nights.LeftEndOfHouse + new Vector2(-7, 0.2f)).Step(2.4f);

    [ScreenState]
    public static void DefendGameScene_last_one(LoggedInGame game)
    {
        game.BeforeNight(1).EnterNight().Step(3f);
        Night.FinishSpawning();
        Night.KillAllZombies();
        game.WaitUntil(() => Time.Scale < 1);
        game.Step(1.5f);
    }

    [ScreenState]
    public static void DefendGameScene_won(LoggedInGame game)
    {
        DefendGameScene_last_one(game);
        game.Step(4f);
        game.Press(Key.Enter);
        game.Step(0.5f);
    }

    [ScreenState]
    public static void DefendFinishUI(LoggedInGame game) => Decide(game.BeforeNight(16), isWin: true);

    [ScreenState]
    public static void DefendFinishUI_without_cannons(LoggedInGame game) => Decide(game.BeforeNight(1, hasCannons: false), isWin: true);

    [ScreenState]
    public static void DefendFinishUI_lost(LoggedInGame game) => Decide(game.BeforeNight(4), isWin: false);

    private static void Decide(LoggedInGame game, bool isWin)
    {
        game.EnterNight().Step(4f);
        Night.OnGameFinished(isWin);
        game.Step(1.2f);
    }
}
