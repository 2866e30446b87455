namespace KeepTheLamp.Engine;

/// <summary>
/// The root of a part of the UI. It is laid out for one size and grows with the screen; what hangs on it is drawn in the
/// order of the tree.
/// </summary>
public sealed class Canvas : Component, IOverlay, IOnCanvas
{
    private static readonly List<Canvas> open = [];

    public Vector2 designSize = new(1280, 720);

    /// <summary>0 keeps the designed width, 1 the designed height. Without it nothing of the design is ever cut off.</summary>
    public float? match;

    /// <summary>Canvases with a greater one lie above.</summary>
    public int order;

    public int Order => order;

    /// <summary>The object under a point of the screen that stops fingers.</summary>
    public static SceneObject? ObjectAt(Vector2 screen)
    {
        for (var i = open.Count - 1; i >= 0; i--)
        {
            if (CanvasTree.ObjectAt(open[i].SceneObject, open[i].ScreenToWorld(screen)) is { } found) return found;
        }
        return null;
    }

    /// <summary>A point of the screen as seen from the pivot of a rectangle.</summary>
    public static Vector2 ScreenToLocal(RectTransform rect, Vector2 screen) =>
        rect.PointToLocal(Of(rect.SceneObject) is { } canvas ? canvas.ScreenToWorld(screen) : screen);

    public static Vector2 LocalToScreen(RectTransform rect, Vector2 point)
    {
        var world = rect.PointToWorld(point);
        return Of(rect.SceneObject) is { } canvas ? canvas.WorldToScreen(world) : world;
    }

    /// <summary>The outermost canvas that an object hangs on.</summary>
    public static Canvas? Of(SceneObject sceneObject)
    {
        Canvas? canvas = null;
        for (var at = sceneObject; at is not null; at = at.Parent) canvas = at.GetComponent<Canvas>() ?? canvas;
        return canvas;
    }

    public Vector2 ScreenToWorld(Vector2 screen) => screen;

    public Vector2 WorldToScreen(Vector2 world) => world;

    void IOverlay.Draw(Painter painter, Vector2 size)
    {
        painter.SnapsToPixels = true;
        CanvasTree.Draw(SceneObject, painter);
        painter.SnapsToPixels = false;
    }

    /// <summary>Brings all canvases to the size of the screen and their layouts up to date.</summary>
    internal static void ArrangeAll()
    {
        foreach (var canvas in open)
        {
            canvas.FitScreen();
            Layouts.Arrange(canvas.SceneObject);
        }
    }

    protected override void OnActive()
    {
        // One within another is only a part of it.
        if (Of(SceneObject) != this) return;
        FitScreen();
        Screen.Add(this);
        open.Insert(open.FindLastIndex(other => other.order <= order) + 1, this);
    }

    protected override void OnInactive()
    {
        Screen.Remove(this);
        open.Remove(this);
    }

    private void FitScreen()
    {
        var (lower, upper) = (ScreenToWorld(Vector2.Zero), ScreenToWorld(App.ScreenSize));
        var grown = App.ScreenSize / designSize;
        var scale = match is { } share ? MathF.Pow(grown.X, 1 - share) * MathF.Pow(grown.Y, share) : MathF.Min(grown.X, grown.Y);

        var rect = SceneObject.Rect;
        rect.SizeDelta = App.ScreenSize / scale;
        rect.LocalScale = new Vector2((upper.Y - lower.Y) / rect.SizeDelta.Y);
        rect.LocalPosition = Vector2.Lerp(lower, upper, 0.5f);
    }
}
