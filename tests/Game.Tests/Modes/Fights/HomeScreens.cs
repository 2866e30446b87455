using KeepTheLamp.LocalServer;

namespace KeepTheLamp.Tests.Modes.Fights;

/// <summary>The home of the story mode, and the screens before and after a fight.</summary>
public static class HomeScreens
{
    // Items of the story mode
    public const int Broom = 27;
    public const int Nails = 58;

    /// <summary>Enters the home of the story mode with a hero who has won a number of places.</summary>
    public static LoggedInGame AtStoryHome(this LoggedInGame game, int won, int level = 1)
    {
        var hero = game.Server.The<StoryHero>();
        (hero.cleared, hero.level) = (won, level);
        game.Server.The<StoryBag>().items[Broom] = 2;
        game.Agree().Enter(GlobalConfig.SCENE_WELCOME).WaitFor("Title/Menu/Game/Story");
        Preferences.Set(GlobalConfig.FirstInMod2, 1);
        return game.Press("Title/Menu/Game/Story");
    }

    [ScreenState]
    public static void Welcome_with_the_story_begun(LoggedInGame game)
    {
        game.AtStoryHome(won: 3);
        game.Restart();
    }

    public static LoggedInGame InFight(this LoggedInGame game, int place)
    {
        CombatMgr.Instance.SelectMapIndex = place;
        SceneMgr.Instance.ChangeScene(GlobalConfig.SCENE_GAME);
        return game.ArriveInFight();
    }

    public static LoggedInGame ArriveInFight(this LoggedInGame game)
    {
        game.WaitUntil(() => Scenes.Current == GlobalConfig.SCENE_GAME && !UIMgr.Instance.CheckUIIsOpen("LoadingUI"), "The fight");
        game.WaitForServer().Step(0.1f);
        UIMgr.Instance.CloseUI("GameTalkUI");
        return game;
    }

    public static LoggedInGame Fall(this LoggedInGame game)
    {
        GameVariable.InvincibleTime = 0;
        HeroMgr.Instance.EnemyAttack(1_000_000);
        game.Step(1);
        return game;
    }

    public static LoggedInGame Win(this LoggedInGame game)
    {
        CombatMgr.Instance.CombatFinish(isWin: true, canRevive: true);
        game.WaitForServer().Step(0.4f);
        return game;
    }

    /// <summary>Puts two of each item into the bag.</summary>
    public static LoggedInGame PickUp(this LoggedInGame game, params IEnumerable<int> items)
    {
        foreach (var id in items) ItemMgr.Instance.AddCombatTempItem(new CombatItemInfo { id = id, count = 2 });
        return game;
    }

    [ScreenState]
    public static void SetUpSceneUI(LoggedInGame game) => game.AtStoryHome(won: 4);

    [ScreenState]
    public static void SetUpSceneUI_street(LoggedInGame game) => game.AtStoryHome(won: 16, level: 14);

    [ScreenState]
    public static void SetUpSceneUI_river(LoggedInGame game) => game.AtStoryHome(won: 27, level: 25);

    [ScreenState]
    public static void SetUpSceneUI_school(LoggedInGame game) => game.AtStoryHome(won: 36, level: 34);

    [ScreenState]
    public static void SetUpSceneUI_all_won(LoggedInGame game) => game.AtStoryHome(won: 50, level: 60);

    [ScreenState]
    public static void SetUpSceneUI_city_lit(LoggedInGame game)
    {
        game.AtStoryHome(won: 50, level: 60);
        CombatMgr.Instance.CurrentChapterIndex = 0;
        game.Step();
    }

    [ScreenState]
    public static void ChapterSelectUI(LoggedInGame game) => game.AtStoryHome(won: 25).Press("SetUpSceneUI/ChapterBtn");

    [ScreenState]
    public static void ReadyFightUI(LoggedInGame game) => game.AtStoryHome(won: 24).Press("SetUpSceneUI/NextBtn");

    [ScreenState]
    public static void PreWarTipsUI(LoggedInGame game) =>
        game.AtStoryHome(won: 24).Press("SetUpSceneUI/NextBtn").Press("ReadyFightUI/ContentPanel/FightBtn");

    [ScreenState]
    public static void SweepUI(LoggedInGame game) => game.AtStoryHome(won: 8, level: 20)
        .Press("SetUpSceneUI/Chapter/Chapter1/buildNode/build3").Press("ReadyFightUI/ContentPanel/SweepBtn").Step(1f);

    [ScreenState]
    public static void JiesuanUI(LoggedInGame game) => game.AtStoryHome(won: 1).InFight(1).Win();

    [ScreenState]
    public static void CombatWinUI(LoggedInGame game) => game.AtStoryHome(won: 1, level: 20).InFight(1).Win().Step(4f);

    [ScreenState]
    public static void CombatWinUI_with_full_pockets(LoggedInGame game)
    {
        game.AtStoryHome(won: 1, level: 20).InFight(1).PickUp(Enumerable.Range(20, 22)).Step(8f);
        game.Win().Step(7f);
    }

    [ScreenState]
    public static void LevelUpUI(LoggedInGame game)
    {
        game.AtStoryHome(won: 1).InFight(1).Win().WaitFor("LevelUpUI/ContentPanel/OkBtn");
        game.Step(0.4f);
    }

    [ScreenState]
    public static void TipsUI_leaving_a_fight(LoggedInGame game)
    {
        game.AtStoryHome(won: 1).InFight(1);
        QBDialogManger.Instance.Open<SettingDialog>().OnClickGoHomeBtn();
        game.Step(0.4f);
    }

    [ScreenState]
    public static void ReviveUI(LoggedInGame game) => game.AtStoryHome(won: 1).Owning(diamonds: 500).InFight(1).Fall();

    [ScreenState]
    public static void CombatLoseUI(LoggedInGame game) =>
        game.AtStoryHome(won: 1).InFight(1).Fall().Press("ReviveUI/ContentPanel/CancelBtn");

    [ScreenState]
    public static void FightLostUI(LoggedInGame game)
    {
        GlobalConfig.JustLost = true;
        game.AtStoryHome(won: 1);
    }

    [ScreenState]
    public static void ObtainItemUI(LoggedInGame game)
    {
        game.AtStoryHome(won: 1).InFight(1).PickUp(Nails, 89, Nails, Broom).Step(3f);
        UIMgr.Instance.Open<ObtainItemUI>();
    }
}
