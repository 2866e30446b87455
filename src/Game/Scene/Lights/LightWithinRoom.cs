namespace KeepTheLamp;

/// <summary>Narrows the cone of a lamp that hangs near a wall, so that no light falls into the next room or the street.</summary>
public sealed class LightWithinRoom : Component
{
    protected override void OnStart()
    {
        if (SceneObject.GetComponentAbove<RoomDressing>() is not { } room) return;

        var fromLeft = room.Transform.PointToLocal(Transform.Position).X;
        var space = MathF.Min(fromLeft, room.tiles * GlobalConfig.SCENE_ROOM_WIDTH - fromLeft);
        var cone = GetComponent<Sprite>()!;
        cone.size = cone.LocalArea.Size with { X = MathF.Min(cone.LocalArea.Size.X, 2 * space) };
    }
}
