namespace KeepTheLamp;

/// <summary>
/// Sets up a defence night: the rested hero, the house, the music. If it isn't won, the hero gets his health, stamina and food from
/// before the night back.
/// </summary>
public sealed class DFSceneInit : Component
{
    private static readonly Vector2 intoTheHouse = new(10, 0);

    public Transform sceneRootTrans;
    public Transform playerStartPos;

    protected override void OnCreate()
    {
        GlobalConfig.GameMode = GlobalConfig.MODE_DEFENCE;
        GameVariable.SelectOutDfGame = false;
        ResetPlayerData();
        InitGameActor();
        InitRoomBuild();
        InitMusic();
        DFGameMgr.Instance.OnDefendSceneAwake();
    }

    protected override void OnStart() =>
        DefendGuideMgr.Instance.TryActiveGuide(DefendGuideEntryType.EntryDefendGame, DFGameMgr.Instance.CheckPointIndex);

    protected override void OnDestroy()
    {
        GlobalConfig.GameMode = GlobalConfig.MODE_SURVIVAL;
        if (!DFGameMgr.IsCreate) return;

        DFGameMgr.Instance.PutDownSupplies();
        // After a victory the hero sleeps, and so stays rested.
        if (DFGameMgr.Instance.IsWin) DFGameMgr.Instance.SleepThroughTheDay();
        else RedoData();
    }

    private static void InitMusic() => SoundManger.instance.SwitchBgMusic(SoundManger.BG.InDefendGame);

    /// <summary>Keeps the hero's values for later, and lets him begin rested.</summary>
    private static void ResetPlayerData()
    {
        GameVariable.LiveAttributes = [Current.Vitals.currentBlood, Current.Vitals.currentHungry, Current.Vitals.currentEnergy];
        Current.Vitals.Refill();
    }

    /// <summary>Gives the hero the values back that he came with.</summary>
    private static void RedoData()
    {
        var before = GameVariable.LiveAttributes;
        (Current.Vitals.currentBlood, Current.Vitals.currentHungry, Current.Vitals.currentEnergy) = (before[0], before[1], before[2]);
    }

    private void InitGameActor()
    {
        var hero = Tools.Instance.CreatePlayer(Current.Run.playerCharacterType, playerStartPos.Position + intoTheHouse);
        sceneRootTrans.SceneObject.GetComponentBelow<CameraFollow>()!.BeginAt(hero.Transform);
    }

    private void InitRoomBuild()
    {
        // An empty record, so that the night changes nothing in that of the safe house.
        Current.Map.CurrentEnterBuildVo = new BuildingVo();
        SceneGeneratorFacade.instance.Initialize(sceneRootTrans.SceneObject);
        SceneGeneratorFacade.instance.GenerateDFBuilding();
    }
}
