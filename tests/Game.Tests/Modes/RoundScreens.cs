namespace KeepTheLamp.Tests.Modes;

public static class RoundScreens
{
    /// <summary>Gives the player all five parts of the plane, so that only the airport is left.</summary>
    public static LoggedInGame WithAllParts(this LoggedInGame game)
    {
        game.NewRun().OnDay(31, hour: 19);
        foreach (var part in GlobalConfig.FINAL_MISSION_IDS)
            Current.Run.TryToAddHistory(part, TalkHistoryVo.TYPE_MISSION_ITEM);
        return game;
    }

    /// <summary>Brings the player home after a number of won cities.</summary>
    public static LoggedInGame HavingWon(this LoggedInGame game, int cities = 1)
    {
        game.NewRun();
        for (var city = 0; city < cities; city++)
        {
            if (city > 0) ServerDataMgr.Instance.OnEnterNextRoundRequest(city);
            game.WaitForServer();
            ServerDataMgr.Instance.OnFinishAirportRequest();
            game.WaitForServer();
        }
        Current.Run.showRoundTalk = true;
        game.WaitUntil(() => Scenes.Current == GlobalConfig.SCENE_MAIN);
        return game.WaitForServer();
    }

    [ScreenState]
    public static void AirportScene(LoggedInGame game) => game.WithAllParts().Enter(GlobalConfig.SCENE_AIRPORT).Step(1);

    [ScreenState]
    public static void AirportScene_fight(LoggedInGame game)
    {
        const string talkAtTheAirport = "Dialogue012";
        game.WithAllParts();
        Current.Run.TryToAddHistory(talkAtTheAirport, TalkHistoryVo.TYPE_DIALOGUE);
        game.Enter(GlobalConfig.SCENE_AIRPORT)
            .PutHeroAt(SceneObject.FindAll<NPCObjectHolder>()[0].Transform.Position - new Vector2(2, 0.1f));
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.FINAL_FIGHT_START);
        game.Step(5);
    }

    [ScreenState]
    public static void StoryScene(LoggedInGame game) => game.WithAllParts().Enter(GlobalConfig.SCENE_FINISH).Step(14.5f);

    [ScreenState]
    public static void StoryScene_last_lines(LoggedInGame game)
    {
        StoryScene(game);
        game.Tap("Canvas/ExitBtn");
        game.Step(5);
    }

    [ScreenState]
    public static void RoundTalkUI(LoggedInGame game)
    {
        game.HavingWon();
        UIMgr.Instance.Open<RoundTalkUI>();
        game.Step(0.5f);
    }

    [ScreenState]
    public static void RoundChestDialog(LoggedInGame game)
    {
        RoundTalkUI(game);
        game.Carrying(Goods.PistolRounds, 40).Carrying(Goods.Tin, 6).Carrying(Goods.Axe).Carrying(Goods.SewingMachine)
            .Carrying(Goods.FirstAidBox, 3).Carrying(Goods.Vest);
        game.Tap("RoundTalkUI/ContentPanel/ChestBtn");
        game.Step(0.5f);
        game.Tap(CellOf(Goods.SewingMachine, RoundSwitchItem.TYPE.OWN_LIST));
        game.Step(0.5f);
    }

    [ScreenState]
    public static void RoundChestSwitchUI(LoggedInGame game)
    {
        RoundChestDialog(game);
        game.Press(CellOf(Goods.Tin, RoundSwitchItem.TYPE.OWN_LIST));
        game.Step(1.5f);
        Input.ReleaseAll();
        game.Step();
    }

    [ScreenState]
    public static void MapUI(LoggedInGame game) => game.HavingWon(cities: 4).OpenChart();

    [ScreenState]
    public static void MapUI_flight(LoggedInGame game)
    {
        MapUI(game);
        game.Tap("MapUI/View/Chart/Cities/map17");
        game.Press(Key.Enter);
        game.WaitForServer().Step(2);
    }

    public static void OpenChart(this LoggedInGame game)
    {
        UIMgr.Instance.Open<MapUI>();
        game.Step(0.5f);
    }

    public static SceneObject CellOf(string item, RoundSwitchItem.TYPE side) =>
        SceneObject.FindAll<RoundSwitchItem>().First(cell => cell.type == side && cell.vo?.metaID == item).SceneObject;
}
