namespace KeepTheLamp;

/// <summary>Puts a lift on every floor, and connects them.</summary>
public sealed class SceneGenStairs(SceneGenDTO dto) : SceneGenBasic(dto)
{
    /// <summary>The tag of a lift's room, and the name of the lift in it.</summary>
    private const string Stair = "Stair";

    /// <summary>How far below a floor line a thing can stand and still belong to that floor, in units.</summary>
    private const float Sag = 0.2f;

    public void Generate()
    {
        var column = Dice.Range(0, plan.tileXNum);
        foreach (var floor in plan.Floors) SetRoomAtTile(MetaSceneGenerate.instance.GetNewRandomRoom("Lift", 1), column, floor, 1);
        FindAndInitStairs();
    }

    public void GenerateNew(CheckPointInfo stage)
    {
        var table = DungeonConfig.Instance;
        foreach (var floor in plan.Floors)
        {
            var row = table.GetRoomInfoById(stage.room_set[plan.RowOf(floor)])!;
            // A floor that names no part for its lift gets the first one.
            var room = table.GetRoomPrefabInfoById(Math.Max(row.stairs, 1))!;
            SetRoomAtTile(MetaSceneGenerate.instance.GameNewRoom(room.room_list), stage.stairs - 1, floor, 1);
        }
        FindAndInitStairs();
    }

    public void FindAndInitStairs() => Link(RoomRoot.Children.Where(room => room.Tag == Stair), room => room.Find(Stair)!);

    public void FindDefendBuild() => Link(HouseFittings(Stair), lift => lift);

    private void Link(IEnumerable<SceneObject> places, Func<SceneObject, SceneObject> liftAt)
    {
        var lifts = new SceneLift?[plan.tileYNum];
        foreach (var place in places)
        {
            var floor = (int)MathF.Floor((place.Transform.LocalPosition.Y + Sag) / GlobalConfig.SCENE_ROOM_HEIGHT);
            var lift = liftAt(place).GetComponent<SceneLift>()!;
            lift.Initialize(floor, lifts, plan.tileBasementNum);
            if (plan.RowOf(floor) is >= 0 and var row && row < lifts.Length) lifts[row] = lift;
        }
    }
}
