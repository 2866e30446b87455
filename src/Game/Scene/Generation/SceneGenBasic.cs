namespace KeepTheLamp;

/// <summary>Base of the steps in which a building is made.</summary>
public abstract class SceneGenBasic(SceneGenDTO dto)
{
    protected readonly SceneGenDTO plan = dto;

    /// <summary>Which of the four houses it is. A house that doesn't belong to the player is the first.</summary>
    protected static int HouseNumber => Home.Level.house;

    protected SceneObject RoomRoot => plan.roomRootTrans.SceneObject;

    /// <summary>The doors or lifts that are part of the safe house's template.</summary>
    protected IEnumerable<SceneObject> HouseFittings(string tag) =>
        RoomRoot.Find($"Safehouse_{HouseNumber}/CommonDeco")?.Children.Where(fitting => fitting.Tag == tag && fitting.IsActive).ToList()
            ?? [];

    protected void MarkTileBlock(int x, int y) => plan.tileBlockArray[plan.IndexOf(x, y)] = true;

    protected bool IsTileBlock(int x, int y) => plan.tileBlockArray[plan.IndexOf(x, y)];

    protected SceneObject? TryToGetRoomByTile(int x, int y) => plan.Contains(x, y) ? plan.tileRoomReferenceArray[plan.IndexOf(x, y)] : null;

    /// <summary>Puts a new room in its place, and into the records of the building.</summary>
    /// <param name="room">The room; null leaves the tiles empty for good.</param>
    /// <returns>Null if the room doesn't fit there.</returns>
    protected SceneObject? SetRoomAtTile(SceneObject? room, int x, int y, int roomSize)
    {
        var tiles = Enumerable.Range(x, roomSize);
        if (tiles.Any(tile => !plan.Contains(tile, y) || IsTileBlock(tile, y)))
        {
            Log.Error($"There is no space for a room of {roomSize} at tile {x} of floor {y}");
            if (room != null) room.Destroy();
            return null;
        }
        foreach (var tile in tiles) MarkTileBlock(tile, y);
        if (room == null) return null;

        room.SetParent(RoomRoot);
        room.Transform.LocalPosition = SceneGenDTO.PlaceOf(x, y);
        room.GetComponent<SceneActiveCreateStuffBasic>()!.FirstTimeCreate();
        return plan.tileRoomReferenceArray[plan.IndexOf(x, y)] = room;
    }

    /// <summary>Whether two places are the same. Saving rounds them a little.</summary>
    protected static bool IsSamePlace(Vector2 one, Vector2 other) => MathF.Abs(one.X - other.X) < 0.1f && MathF.Abs(one.Y - other.Y) < 0.1f;
}
