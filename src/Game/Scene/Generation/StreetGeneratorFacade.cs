namespace KeepTheLamp;

/// <summary>Puts random zombies into the street of an ambush, which has no rooms.</summary>
public static class StreetGeneratorFacade
{
    public const string Street = "Street";

    public static void Generate(SceneObject sceneRoot)
    {
        var range = DropRange.Of(sceneRoot.Find("ZombieDropArea")!.GetComponent<Collider>()!);
        var street = MetaSceneGenerate.instance.GetBuildingInfoByID(Street);
        var budget = street.GetRandomBuildingTemplate()?.enemyValue ?? 0;
        SceneGenZombieAndMissionItem.CreateZombie(street, budget, sceneRoot.Find("ActorRoot")!.Transform, range.GetRandomPos);

        SceneMgr.Instance.StartPos = sceneRoot.Find("BuildingStart")!.Transform.Position;
        SceneMgr.Instance.EndPos = sceneRoot.Find("BuildingEnd")!.Transform.Position;

        var tiles = (int)MathF.Round((SceneMgr.Instance.EndPos.X - SceneMgr.Instance.StartPos.X) / GlobalConfig.SCENE_ROOM_WIDTH);
        var noHouse = new BuildingVo { metaBuildingType = Street, tileXNum = tiles };
        foreach (var part in sceneRoot.GetComponentsBelow<IFitsBuilding>(inactiveToo: true)) part.FitTo(noHouse);
    }
}
