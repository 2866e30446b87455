namespace KeepTheLamp;

/// <summary>Sets up a fight of the story mode: the hero, the building, the music.</summary>
public sealed class SceneInit : Component
{
    /// <summary>Just above the ground floor.</summary>
    private const float HeroHeight = -49.8f;

    public Transform sceneRootTrans;
    public Transform playerStartPos;

    protected override void OnCreate()
    {
        InitGameActor();
        Current.Map.CurrentEnterBuildVo = new BuildingVo();
        SceneGeneratorFacade.instance.Initialize(sceneRootTrans.SceneObject);
        SceneGeneratorFacade.instance.GenerateBuilding();
        SoundManger.instance.SwitchBgMusic(SoundManger.BG.InGameNormal);
    }

    private void InitGameActor()
    {
        var x = CombatMgr.Instance.GetCurrentCheckPointInfo()!.x_axis;
        var place = new Vector2(x != 0 ? x : playerStartPos.Position.X, HeroHeight);
        var hero = Tools.Instance.CreatePlayer(HeroMgr.Instance.HeroConfigId, place);
        sceneRootTrans.SceneObject.GetComponentBelow<CameraFollow>()!.BeginAt(hero.Transform);
    }
}
