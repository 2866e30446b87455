namespace KeepTheLamp;

public enum SCENE_TYPE { SCENE, STREET, TUTORIAL, FINAL_FIGHT }

/// <summary>Sets up a scene of the survival game: the hero, the building or street, the music.</summary>
public sealed class SceneInitLogic : Component
{
    public Transform sceneRootTrans;
    public Transform playerStartPos;
    public SCENE_TYPE sceneType;

    /// <summary>Plays the music of the scene. A boss has its own.</summary>
    public static void PlayMusic() => SoundManger.instance.SwitchBgMusic(
        !Current.Map.IsInSafeHouse ? SoundManger.BG.InGameNormal
        : GameVariable.FinishGame ? SoundManger.BG.SafeHouseFinishGame
        : SoundManger.BG.InGameSafeHouse);

    protected override void OnCreate()
    {
        SkillEffectMgr.Instance.GenerateCombatSkillEffects();
        InitGameActor();
        InitBuilding();
        PlayMusic();
    }

    protected override void OnStart()
    {
        if (sceneType == SCENE_TYPE.SCENE && !Current.Map.IsInSafeHouse) QBDialogManger.Instance.Prepare(DialogConfig.SearchChestDialog);
    }

    private void InitGameActor()
    {
        var player = Current.Player;
        var hero = Tools.Instance.CreatePlayer(Current.Run.playerCharacterType, playerStartPos.Position);
        // In the tutorial, the camera shows something else first.
        if (sceneType != SCENE_TYPE.TUTORIAL) sceneRootTrans.SceneObject.GetComponentBelow<CameraFollow>()!.BeginAt(hero.Transform);
        if (!Current.Map.IsInSafeHouse || !player.JustReborn) return;

        player.JustReborn = false;
        Resources.Load<ObjectTemplate>(GlobalConfig.InvincibleEffectPath)?.Copy(hero, Vector2.Zero);
        SoundManger.instance.PlayFX(SoundManger.FX.Revive, loop: false);
    }

    private void InitBuilding()
    {
        if (sceneType == SCENE_TYPE.STREET) StreetGeneratorFacade.Generate(sceneRootTrans.SceneObject);
        else if (sceneType == SCENE_TYPE.FINAL_FIGHT) Current.Map.CurrentEnterBuildVo = new BuildingVo { metaBuildingType = "Airport" };
        else Build(Current.Building!);
    }

    private void Build(BuildingVo building)
    {
        var generator = SceneGeneratorFacade.instance;
        generator.Initialize(sceneRootTrans.SceneObject);
        if (building.isAlreadyGenerate)
        {
            generator.GenerateBuildingFromVo();
            return;
        }
        building.isAlreadyGenerate = true;
        building.allActiveCreateStuffList.Clear();
        building.allPassiveCreateStuffList.Clear();
        generator.GenerateBuildingFromMeta(MetaSceneGenerate.instance.GetBuildingInfoByID(building.metaBuildingType));
    }
}
