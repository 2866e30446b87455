namespace KeepTheLamp;

/// <summary>Stands at the edge of the picture while the hero, or his home, is out of sight. A tap takes the camera there.</summary>
public sealed class BigMapSignpost : Component
{
    public bool pointsHome;
    public SceneObject sign;
    public Transform arrow;

    private BigMapLogicManger map;
    private Vector2 home;

    private Vector2 Target => pointsHome ? home : map.player.Transform.Position;

    protected override void OnStart()
    {
        map = SceneObject.FindAll<BigMapLogicManger>()[0];
        if (!pointsHome) return;

        if (Current.Map.SafeHouse is { } house) home = BigMapUtils.GetTileCenterPos(house.Tile);
        else SceneObject.SetActive(false);
    }

    protected override void OnLateFrame()
    {
        sign.SetActive(!map.view.IsLocked && !Camera.Main!.View.Contains(Target));
        if (!sign.IsActive) return;

        var frame = (RectTransform)Transform;
        var way = Canvases.SceneToLocal(frame, Target);
        var share = frame.LocalArea.Size / 2 / Vector2.Abs(way);
        sign.Transform.LocalPosition = way * MathF.Min(share.X, share.Y);
        arrow.LocalAngle = float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));
    }

    public void OnClickSign()
    {
        if (pointsHome) map.view.LookAt(home);
        else map.view.Follow(map.player.Transform);
    }
}
