namespace KeepTheLamp;

/// <summary>How the controls answer.</summary>
internal static class HudMotion
{
    /// <summary>Something is new here.</summary>
    public static void Pop(Transform place)
    {
        place.KillTweens();
        place.LocalScale = new Vector2(0.7f);
        place.TweenScale(1, seconds: 0.2f).Ease(Ease.OutBack).Unscaled();
    }
}
