namespace KeepTheLamp;

/// <summary>
/// Base of components that fit a panel to a screen with a camera in it (a "notch"). They move the edge on the side of the camera.
/// </summary>
public abstract class NotchFitter : Component
{
    private (Vector2, ScreenOrientation) fitted;

    private static (Vector2, ScreenOrientation) ScreenNow => (App.ScreenSize, App.Orientation);

    /// <summary>How far the edge moves inwards, in pixels.</summary>
    protected abstract float Inset(int notch);

    protected override void OnActive() => Apply();

    protected override void OnFrame()
    {
        if (fitted != ScreenNow) Apply();
    }

    private void Apply()
    {
        fitted = ScreenNow;
        var inset = new Vector2(Inset(NotchScreenTools.GetNotchHight())) / App.ScreenSize;
        var (min, max) = (Vector2.Zero, Vector2.One);
        switch (App.Orientation)
        {
            case ScreenOrientation.LandscapeLeft: min.X = inset.X; break;
            case ScreenOrientation.LandscapeRight: max.X -= inset.X; break;
            case ScreenOrientation.Portrait: max.Y -= inset.Y; break;
            case ScreenOrientation.PortraitUpsideDown: min.Y = inset.Y; break;
        }
        (SceneObject.Rect.AnchorMin, SceneObject.Rect.AnchorMax) = (min, max);
    }
}
