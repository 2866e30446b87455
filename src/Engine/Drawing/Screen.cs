using SkiaSharp;

namespace KeepTheLamp.Engine;

/// <summary>Something that lies over the scene, such as a canvas of the UI.</summary>
public interface IOverlay
{
    /// <summary>Greater ones lie above.</summary>
    int Order { get; }

    /// <param name="painter">Its view leads from units with y up and (0, 0) in the lower left to pixels; set it as needed.</param>
    /// <param name="size">Of the screen, in pixels.</param>
    void Draw(Painter painter, Vector2 size);
}

/// <summary>The whole picture of a frame, wherever it is shown.</summary>
public static class Screen
{
    /// <inheritdoc cref="Atlas.Budget"/>
    public const long AtlasBudget = Atlas.Budget;

    private static readonly List<IOverlay> overlays = [];
    private static Painter? painter;
    private static bool isSceneNew = true;

    static Screen() => Scenes.Loaded.Add(_ => isSceneNew = true);

    /// <summary>How many strokes the last picture took. A card minds their number more than their size.</summary>
    public static int DrawCalls => painter?.DrawCalls ?? 0;

    /// <summary>The memory that the art takes as pixels.</summary>
    public static long AtlasBytes => painter?.Atlas.Bytes ?? 0;

    /// <summary>Between two frames. All art is then drawn anew when it is next shown.</summary>
    public static void EmptyAtlas() => painter?.Atlas.Empty();

    /// <summary>Among equal orders, the later one lies above.</summary>
    public static void Add(IOverlay overlay)
    {
        var place = overlays.FindLastIndex(other => other.Order <= overlay.Order);
        overlays.Insert(place + 1, overlay);
    }

    public static void Remove(IOverlay overlay) => overlays.Remove(overlay);

    /// <summary>A still picture: all of it sharp, and the same whatever was drawn before.</summary>
    /// <param name="size">In pixels.</param>
    public static void Draw(SKCanvas canvas, Vector2 size) => Draw(canvas, size, isMoving: false);

    /// <summary>One frame of many. Rather than wait, it shows art stretched that has just changed its size.</summary>
    /// <param name="size">In pixels.</param>
    public static void DrawMoving(SKCanvas canvas, Vector2 size) => Draw(canvas, size, isMoving: true);

    /// <summary>The present picture as a PNG file.</summary>
    public static byte[] Capture()
    {
        var size = App.ScreenSize;
        // A surface of the same kind as the window's has all the art ready.
        using var surface = painter?.OpenSurface(size) ?? SKSurface.Create(new SKImageInfo((int)size.X, (int)size.Y));
        Draw(surface.Canvas, size);
        using var drawn = surface.Snapshot();
        using var pixels = drawn.ToRasterImage();
        using var png = pixels.Encode(SKEncodedImageFormat.Png, 90);
        return png.ToArray();
    }

    private static void Draw(SKCanvas canvas, Vector2 size, bool isMoving)
    {
        if (painter?.Canvas != canvas) painter = new Painter(canvas);
        painter.BeginFrame(isMoving, isFirstOfScene: isSceneNew);
        isSceneNew = false;
        canvas.Clear(SKColors.Black);
        painter.SnapsToPixels = false;
        Camera.DrawAll(painter, size);

        painter.SnapsToPixels = true;
        painter.Zoom = null;
        for (var i = 0; i < overlays.Count; i++)
        {
            painter.View = new Matrix3x2(1, 0, 0, -1, 0, size.Y);
            overlays[i].Draw(painter, size);
        }
        painter.EndFrame();
    }
}
