namespace KeepTheLamp.Engine;

/// <summary>All canvases of the running scene: what lies under a point of the screen, and where things are on it.</summary>
public static class Canvases
{
    // From the lowest to the topmost.
    private static readonly List<(int Order, ICanvas Canvas)> open = [];

    /// <summary>The topmost object under a point of the screen that a finger can touch.</summary>
    public static SceneObject? ObjectAt(Vector2 screen)
    {
        for (var i = open.Count - 1; i >= 0; i--)
        {
            var canvas = open[i].Canvas;
            if (CanvasTree.ObjectAt(canvas.SceneObject, canvas.ScreenToWorld(screen)) is { } found) return found;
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

    /// <summary>Where the main camera shows a point of the scene, as seen from the pivot of a rectangle.</summary>
    public static Vector2 SceneToLocal(RectTransform rect, Vector2 world) =>
        ScreenToLocal(rect, Camera.Main is { } camera ? camera.WorldToScreen(world) : world);

    /// <summary>
    /// The area that <paramref name="other"/> covers on the screen, as seen from the pivot of <paramref name="rect"/>. They may be on
    /// different canvases.
    /// </summary>
    public static Area AreaIn(RectTransform rect, RectTransform other) => AreaIn(rect, other, other.LocalArea);

    /// <param name="area">As seen from the pivot of <paramref name="other"/>.</param>
    public static Area AreaIn(RectTransform rect, RectTransform other, Area area)
    {
        var one = ScreenToLocal(rect, LocalToScreen(other, area.Min));
        var opposite = ScreenToLocal(rect, LocalToScreen(other, area.Max));
        return new Area(Vector2.Min(one, opposite), Vector2.Abs(opposite - one));
    }

    /// <summary>The outermost canvas above an object.</summary>
    public static ICanvas? Of(SceneObject sceneObject)
    {
        ICanvas? canvas = null;
        for (var at = sceneObject; at is not null; at = at.Parent) canvas = at.GetComponent<ICanvas>() ?? canvas;
        return canvas;
    }

    /// <summary>In the order in which they are drawn.</summary>
    internal static List<T> AllOn<T>() where T : class => [.. open.SelectMany(each => each.Canvas.SceneObject.GetComponentsBelow<T>())];

    internal static void Add(ICanvas canvas, int order) =>
        open.Insert(open.FindLastIndex(other => other.Order <= order) + 1, (order, canvas));

    internal static void Remove(ICanvas canvas) => open.RemoveAll(other => ReferenceEquals(other.Canvas, canvas));

    /// <summary>Brings all canvases to the size of the screen and their layouts up to date.</summary>
    internal static void Arrange()
    {
        foreach (var (_, canvas) in open) Guard.Run(canvas, static canvas =>
        {
            (canvas as Canvas)?.FitScreen();
            Layouts.Arrange(canvas.SceneObject);
        });
    }
}
