/*
 * Times a dialog through its whole life: reading its template, opening it five times, standing
 * still and being drawn. Run feeds the markup to Resources from memory and draws into a bitmap, so
 * no window is needed. One stopwatch serves all phases, and the last dialog opened is the one that
 * the steady figures are taken from.
 */
using System.Diagnostics;
using SkiaSharp;

namespace KeepTheLamp.Bench;

/// <summary>A dialog of a hundred objects: how long it takes to open, and what a frame costs once it stands there.</summary>
public static class UiBench
{
    private const string Dialog = """
        <Use template="Prefab/GUI/Parts/Window" size="980,620" TitleBar.Title.text="背包">
          <Use template="Prefab/GUI/Parts/ScrollGrid" name="Grid" size="900,480">
            <Object name="Viewport"><Object name="Content">{0}</Object></Object>
          </Use>
        </Use>
        """;

    private const string Cell =
        "<Use template=\"Prefab/GUI/Parts/Cell\" Num.text=\"7\"><Object name=\"Icon\"><Image picture=\"Img/Item/Arms_3\"/></Object></Use>";

    public static void Run()
    {
        // Fifteen cells replace the {0} of the dialog. Any other path gets null from this
        // delegate.
        Resources.Delivered = (path, extension) => path + extension == "Prefab/Bench.xml"
            ? System.Text.Encoding.UTF8.GetBytes(string.Format(null, Dialog, string.Concat(Enumerable.Repeat(Cell, 15)))) : null;
        using var bitmap = new SKBitmap(1280, 720);
        using var canvas = new SKCanvas(bitmap);
        var root = new SceneObject("Canvas", isUi: true);
        root.AddComponent<Canvas>();

        var watch = Stopwatch.StartNew();
        var template = Resources.Load<ObjectTemplate>("Prefab/Bench")!;
        Console.WriteLine($"read the template: {watch.Elapsed.TotalMilliseconds:0.0} ms");

        for (var i = 1; i <= 5; i++)
        {
            watch.Restart();
            var dialog = template.Copy(root);
            // The watch runs on through copying, stepping and drawing, so each later phase is a
            // difference: with readings of 2 and 5 ms, copying took 2 and stepping 3.
            var copied = watch.Elapsed.TotalMilliseconds;
            World.Step(1 / 60f);
            var stepped = watch.Elapsed.TotalMilliseconds;
            Screen.DrawMoving(canvas, App.ScreenSize);
            Console.WriteLine($"opening {i}: {Count(dialog)} objects, copied {copied:0.00} ms, "
                + $"stepped {stepped - copied:0.00} ms, drawn {watch.Elapsed.TotalMilliseconds - stepped:0.0} ms");
            // The fifth dialog is kept, since the steady frames and the drawing below need it in
            // the scene.
            if (i < 5) dialog.Destroy();
            World.Step(1 / 60f);
        }

        const int frames = 1000;
        // A hundred unmeasured frames come first, so that work left over from the opening doesn't
        // count as steady cost.
        for (var i = 0; i < 100; i++) World.Step(1 / 60f);
        var before = GC.GetAllocatedBytesForCurrentThread();
        watch.Restart();
        for (var i = 0; i < frames; i++) World.Step(1 / 60f);
        var effort = watch.Elapsed.TotalMilliseconds / frames;
        var garbage = GC.GetAllocatedBytesForCurrentThread() - before;
        Console.WriteLine($"a steady frame: {effort:0.000} ms, {garbage / frames} bytes");

        before = GC.GetAllocatedBytesForCurrentThread();
        watch.Restart();
        // The world isn't stepped between these pictures, so the figure holds drawing alone.
        for (var i = 0; i < 100; i++) Screen.DrawMoving(canvas, App.ScreenSize);
        Console.WriteLine(
            $"drawing it: {watch.Elapsed.TotalMilliseconds / 100:0.0} ms, {(GC.GetAllocatedBytesForCurrentThread() - before) / 100} bytes");
    }

    /// <summary>
    /// Counts the object itself and everything below it, so one without children gives 1.
    /// </summary>
    private static int Count(SceneObject root) => 1 + root.Children.Sum(Count);
}
