namespace KeepTheLamp;

/// <summary>Sets up a fight of the story mode: the hero, the building, the music.</summary>
public sealed class SceneInit : Component
{
    /// <summary>The height at which the hero starts: just above the ground floor.</summary>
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
        var place = CombatMgr.Instance.GetCurrentCheckPointInfo()!;
        var hero = Tools.Instance.CreatePlayer(HeroMgr.Instance.HeroConfigId, new Vector2(StartOf(place), HeroHeight));
        if (place.IsFromRight) hero.GetComponent<PlayerObjectHolder>()!.TurnTo(playerStartPos.Position.X);
        sceneRootTrans.SceneObject.GetComponentBelow<CameraFollow>()!.BeginAt(hero.Transform);
    }

    private float StartOf(CheckPointInfo place)
    {
        var left = playerStartPos.Position.X;
        if (!place.IsFromRight) return place.x_axis != 0 ? place.x_axis : left;

        // The same distance from the right door as usually from the left one.
        return 2 * sceneRootTrans.Position.X + SceneGenDTO.PlaceOf(CombatMgr.Instance.GetRoomBuildWidth(), 0).X - left;
    }
}
