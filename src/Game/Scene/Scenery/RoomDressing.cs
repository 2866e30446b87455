namespace KeepTheLamp;

/// <summary>
/// Makes rooms of the same template look different. The looks depend only on where the room is, so they are the same at every visit and
/// nothing has to be saved.
/// </summary>
public sealed class RoomDressing : Component
{
    /// <summary>In tiles. Larger buildings have enough chests without the spare ones.</summary>
    private const int LargestSmallBuilding = 20;

    public int tiles = 1;

    /// <summary>A chest that is removed in larger buildings.</summary>
    public SceneObject? spareChest;

    /// <summary>False for rooms in which somebody has a fixed place.</summary>
    public bool mayBeMirrored = true;

    // At this time the room is in its place, but its chests haven't looked for their records yet.
    protected override void OnStart()
    {
        var building = Current.Building ?? new BuildingVo();
        var column = (int)MathF.Round(Transform.LocalPosition.X / GlobalConfig.SCENE_ROOM_WIDTH);
        var floor = (int)MathF.Round(Transform.LocalPosition.Y / GlobalConfig.SCENE_ROOM_HEIGHT);

        // The seed is squared, since neighbouring seeds would give similar numbers, and the rooms would show a pattern.
        var place = ((building.x * 211 + building.y) * 31 + floor) * 17 + column;
        var chance = new Random(unchecked(place * place * 7919));
        foreach (var piece in SceneObject.GetComponentsBelow<OneOf>()) piece.Show(chance.Next());

        // Not at random, so that the same template next door or upstairs always has another wall and is mirrored.
        var turn = Math.Abs(column / tiles + 7 * floor + building.x);
        SceneObject.Find("Wall")!.GetComponent<OneOf>()!.Show(turn);
        if (mayBeMirrored && int.IsOddInteger(turn)) Mirror();

        if (floor < 0) ShutOutTheSky();
        OwnPictures.PutInto(SceneObject, building);
        if (spareChest != null && building.tileXNum * building.tileYNum > LargestSmallBuilding) spareChest.Destroy();
    }

    private void ShutOutTheSky()
    {
        foreach (var sprite in SceneObject.GetComponentsBelow<Sprite>())
        {
            if (sprite.SceneObject.Name == "Shaft") sprite.SceneObject.SetActive(false);
            else if (sprite.image?.Name.Contains("window") == true) sprite.image = Resources.Load<Picture>("Img/Prop/vent");
        }
    }

    private void Mirror()
    {
        var bothDoors = tiles * GlobalConfig.SCENE_ROOM_WIDTH + 2 * SceneGenDoors.Inset;
        foreach (var part in SceneObject.Children)
        {
            if (part.Name is "RoomBase" or "Wall") continue;

            part.Transform.LocalPosition = part.Transform.LocalPosition with { X = bothDoors - part.Transform.LocalPosition.X };
            if (part.Name == "Scenery") part.Transform.LocalScale = new Vector2(-1, 1);
        }
    }
}
