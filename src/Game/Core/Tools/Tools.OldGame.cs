namespace KeepTheLamp;

// The ways into the survival game.
public sealed partial class Tools
{
    private const int ContinuedSurvivalGame = 2;

    public void EnterOldGame()
    {
        // The game may have been closed between a victory and bed, during the flight, or during the ending.
        DFGameMgr.Instance.SleepThroughTheDay();
        var (won, round) = (Current.Run.wonRound, RoundMgr.Instance.GetCurRoundID());
        if (GameVariable.FinishGame) EnterSafeHouse();
        else if (won > 0 && won < round) EnterNextRound();
        else if (won > 0 && won == round) SceneMgr.Instance.ChangeOldScene(GlobalConfig.SCENE_FINISH);
        else if (Current.Map.FirstHouse != null) EnterFirstHouse();
        else SceneMgr.Instance.ChangeOldScene(GlobalConfig.SCENE_MAP);
        GlobalConfig.GameMode = GlobalConfig.MODE_SURVIVAL;
        ServerDataMgr.Instance.OnRpgStatisticsRequest(ContinuedSurvivalGame, 1);
        ServerDataMgr.Instance.OnUploadPlayerDataRequest();
        VoManger.instance.UseBackUpSuccess = false;
    }

    /// <summary>Enters the first scene of a run: in the first city the building of the tutorial, in any other the safe house.</summary>
    public void EnterFirstHouse()
    {
        if (RoundMgr.Instance.GetCurRoundID() > 1 || Current.Map.FirstHouse is not { } house)
        {
            EnterSafeHouse();
            return;
        }
        Current.Map.CurrentEnterBuildVo = house;
        VoManger.instance.blackBoard.enterSceneType = BlackBoardVo.LOADING_ENTER_MAIN_SCENE.TUTORIAL;
        SceneMgr.Instance.ChangeOldScene(GlobalConfig.SCENE_LOADING);
    }

    public void EnterSafeHouse()
    {
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.GAME_SCENE_QUIT);
        Current.Map.PutPlayerAtHome();
        VoManger.instance.Save();
        VoManger.instance.blackBoard.enterSceneType = BlackBoardVo.LOADING_ENTER_MAIN_SCENE.GAME_NORMAL;
        SceneMgr.Instance.ChangeOldScene(GlobalConfig.SCENE_LOADING);
    }

    public void EnterNextRound()
    {
        GameVariable.FinishGame = false;
        VoManger.instance.EnterNextRound();
        Current.Run.isWelcomeDue = true;
        GetServerData();
        RoundChestMgr.Instance.MoveAllToPlayerChest();
        EnterSafeHouse();
    }

    /// <summary>Asks for the values that the server keeps for the survival game. They replace those of the save.</summary>
    public void GetServerData()
    {
        ServerDataMgr.Instance.OnRpgWarItemRequest();
        ServerDataMgr.Instance.OnRpgGetPrestigeItem(isAddToBag: false);
        SkillDataMgr.Instance.SyncSkillEffect();
        ServerDataMgr.Instance.OnSpecialItemSyncRequest();
        ServerDataMgr.Instance.OnDefendPassRequest();
    }
}
