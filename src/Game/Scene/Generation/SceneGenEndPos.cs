namespace KeepTheLamp;

/// <summary>Fits the scene to the size of the building: its right end, the limits of the camera, the ground.</summary>
public sealed class SceneGenEndPos(SceneGenDTO dto) : SceneGenBasic(dto)
{
    private const float ViewPastTheEnd = 13;

    // At home there is a garden to the left.
    private static readonly Vector2 edgeAtHome = new(-10.5f, 0);
    private static readonly Vector2 blockerAtHome = new(-15.5f, 0);

    private bool hasGarden;

    public void Generate()
    {
        var (root, start) = (plan.sceneRoot, plan.roomRootTrans);
        var end = root.Find("BuildingEnd")!.Transform;
        if (!GlobalConfig.IsDefenceNight) end.LocalPosition = new Vector2(start.LocalPosition.X, 0) + SceneGenDTO.PlaceOf(plan.tileXNum, 0);
        (SceneMgr.Instance.StartPos, SceneMgr.Instance.EndPos) = (start.Position, end.Position);

        if (GlobalConfig.IsSurvival && plan.vo.metaBuildingType.Contains(SceneGeneratorFacade.SafeHouse)) MakeRoomForGarden();
        var camera = root.GetComponentBelow<CameraFollow>()!;
        camera.right = end.Position.X + ViewPastTheEnd;
        if ((hasGarden || GlobalConfig.IsDefenceNight) && root.Find("EnvironmentRoot/Edge") is { } edge)
            camera.left = edge.Transform.Position.X;

        // No rubble where it would hide a basement, and none at home.
        if (plan.tileBasementNum > 0 || hasGarden || GlobalConfig.IsDefenceNight)
            root.Find("EnvironmentRoot/Front/FrontView")?.SetActive(false);
        if (plan.tileBasementNum > 0) DigBasement();
        foreach (var part in root.GetComponentsBelow<IFitsBuilding>(inactiveToo: true)) part.FitTo(plan.vo);
    }

    // Only once, since a new level builds the house again in the same scene.
    private void MakeRoomForGarden()
    {
        if (hasGarden) return;
        hasGarden = true;
        if (plan.sceneRoot.Find("EnvironmentRoot/Edge") is { } edge) edge.Transform.LocalPosition += edgeAtHome;
        if (plan.sceneRoot.Find("InitPhysicBlocker") is { } blocker) blocker.Transform.LocalPosition += blockerAtHome;
    }

    private void DigBasement()
    {
        if (plan.sceneRoot.Find("EnvironmentRoot/Underground") is { } ground)
            ground.Transform.LocalPosition = SceneGenDTO.PlaceOf(0, -plan.tileBasementNum);
    }
}
