namespace KeepTheLamp;

/// <summary>
/// Stands at the edge of the picture while the hero, or a building that matters to him, is out of sight or behind the controls. A tap
/// takes the camera there.
/// </summary>
public sealed class BigMapSignpost : Component
{
    public enum Goal { Hero, Home, FirstErrand }

    public Goal goal;
    public SceneObject sign;
    public Transform arrow;

    private BigMapLogicManger map;
    private Vector2 buildingPlace;

    private Vector2 Target => goal == Goal.Hero ? map.player.Transform.Position : buildingPlace;

    protected override void OnStart()
    {
        map = SceneObject.FindAll<BigMapLogicManger>()[0];
        if (goal == Goal.Hero) return;

        if ((goal == Goal.Home ? Current.Map.SafeHouse : FirstDaysHint.Errand) is { } found) buildingPlace = BigMapUtils.GetTileCenterPos(found.Tile);
        else SceneObject.SetActive(false);
    }

    protected override void OnLateFrame()
    {
        var frame = (RectTransform)Transform;
        var way = Canvases.SceneToLocal(frame, Target);
        sign.SetActive(!map.view.IsLocked && (!Camera.Main!.View.Contains(Target) || IsBehindControls(frame, way)));
        if (!sign.IsActive) return;

        var share = frame.LocalArea.Size / 2 / Vector2.Abs(way);
        sign.Transform.LocalPosition = way * MathF.Min(share.X, share.Y);
        arrow.LocalAngle = float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));
    }

    public void OnClickSign()
    {
        if (goal == Goal.Hero) map.view.Follow(map.player.Transform);
        else map.view.LookAt(buildingPlace);
    }

    private static bool IsBehindControls(RectTransform frame, Vector2 place)
    {
        var controls = frame.SceneObject.Parent!.Children;
        for (var i = 0; i < controls.Count; i++)
        {
            var control = controls[i];
            if (control.IsActive && control.GetComponent<BigMapSignpost>() == null && Canvases.AreaIn(frame, control.Rect).Contains(place))
                return true;
        }
        return false;
    }
}
