using SkiaSharp;

namespace KeepTheLamp.Engine;

/// <summary>Something that lies over the scene, such as a canvas of the UI.</summary>
public interface IOverlay
{
    /// <summary>Overlays with a greater order lie above.</summary>
    int Order { get; }

    /// <param name="painter">Its view leads from units with y up and (0, 0) in the lower left to pixels; set it as needed.</param>
    /// <param name="size">Of the screen, in pixels.</param>
    void Draw(Painter painter, Vector2 size);
}

/// <summary>Draws a whole frame, with scene and UI, for the window, for tests and for picture files.</summary>
public static class Screen
{
    /// <inheritdoc cref="Atlas.Budget"/>
    public const long AtlasBudget = Atlas.Budget;

    private static readonly List<IOverlay> overlays = [];
    private static Painter? painter;
    private static bool isSceneNew = true;

    static Screen() => Scenes.Loaded.Add(_ => isSceneNew = true);

    /// <summary>The draw calls of the last frame. A graphics card is slowed down by their number more than by their size.</summary>
    public static int DrawCalls => painter?.DrawCalls ?? 0;

    /// <summary>The memory for all art that is drawn as pixels, in bytes.</summary>
    public static long AtlasBytes => painter?.Atlas.Bytes ?? 0;

    /// <summary>Frees all art that is drawn as pixels. It is drawn anew when it is next shown. To be called between two frames.</summary>
    public static void EmptyAtlas() => painter?.Atlas.Empty();

    /// <summary>Adds an overlay. Of several with the same order, the one that was added last lies above.</summary>
    public static void Add(IOverlay overlay)
    {
        var place = overlays.FindLastIndex(other => other.Order <= overlay.Order);
        overlays.Insert(place + 1, overlay);
    }

    public static void Remove(IOverlay overlay) => overlays.Remove(overlay);

    /// <summary>Draws a still picture: sharp everywhere, and independent of what was drawn before.</summary>
    /// <param name="size">In pixels.</param>
    public static void Draw(SKCanvas canvas, Vector2 size) => Draw(canvas, size, isMoving: false);

    /// <summary>
    /// Draws one frame of many. Art that has just changed its size is shown stretched at first, so that the frame isn't late.
    /// </summary>
    /// <param name="size">In pixels.</param>
    public static void DrawMoving(SKCanvas canvas, Vector2 size) => Draw(canvas, size, isMoving: true);

    /// <summary>The present picture as a PNG file.</summary>
    public static byte[] Capture()
    {
        var size = App.ScreenSize;
        // On a surface of the same kind as that of the window, the art doesn't have to be drawn anew.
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
