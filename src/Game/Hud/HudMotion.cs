namespace KeepTheLamp;

/// <summary>The small movements of the controls, such as when they are pressed.</summary>
internal static class HudMotion
{
    /// <summary>Lets a control grow for a moment, because something about it is new.</summary>
    public static void Pop(Transform place)
    {
        place.KillTweens();
        place.LocalScale = new Vector2(0.7f);
        place.TweenScale(1, seconds: 0.2f).Ease(Ease.OutBack).Unscaled();
    }
}
