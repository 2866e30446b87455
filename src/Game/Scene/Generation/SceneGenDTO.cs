namespace KeepTheLamp;

/// <summary>The building that is being made: a grid of tiles, and the rooms that are on it so far.</summary>
public sealed class SceneGenDTO(SceneObject sceneRoot, BuildingVo vo)
{
    public readonly SceneObject sceneRoot = sceneRoot;
    public readonly Transform roomRootTrans = sceneRoot.Find("BuildingStart")!.Transform;
    public readonly Transform actorRootTrans = sceneRoot.Find("ActorRoot")!.Transform;
    public readonly BuildingVo vo = vo;

    /// <summary>Only buildings of the survival game have one.</summary>
    public MetaSceneGenerateBuildingInfo? metaBuildingInfo;

    public bool[] tileBlockArray = [];

    /// <summary>The rooms, each at its leftmost tile.</summary>
    public SceneObject?[] tileRoomReferenceArray = [];

    public int tileXNum;

    /// <summary>The number of floors, with those of the basement.</summary>
    public int tileYNum;

    public int tileBasementNum;

    /// <summary>From the ground floor, which is 0, up to the top, and then from -1 down.</summary>
    public IEnumerable<int> Floors
    {
        get
        {
            for (var floor = 0; floor < tileYNum - tileBasementNum; floor++) yield return floor;
            for (var floor = -1; floor >= -tileBasementNum; floor--) yield return floor;
        }
    }

    /// <summary>The left end of a tile's floor line, as seen from the start of the building.</summary>
    public static Vector2 PlaceOf(int x, int floor) => new(x * GlobalConfig.SCENE_ROOM_WIDTH, floor * GlobalConfig.SCENE_ROOM_HEIGHT);

    /// <summary>In a list with one entry for each floor, the basement comes last: -1 is the very last.</summary>
    public int RowOf(int floor) => floor < 0 ? floor + tileYNum : floor;

    public int IndexOf(int x, int floor) => x + RowOf(floor) * tileXNum;

    public bool Contains(int x, int floor) => x >= 0 && x < tileXNum && floor >= -tileBasementNum && floor < tileYNum - tileBasementNum;
}
