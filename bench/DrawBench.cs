/*
 * Times the drawing of a fixed scene: forty walls, fifty actors of twelve sprites each, and a
 * dialog of a hundred cells. Run builds the scene once and then calls Step in two passes of the
 * same length, of which only the second is kept. Step moves the actors, draws and returns the time
 * and garbage of that one frame. The actors list connects the two: MakeFight fills it, and Step
 * reads it.
 */
using System.Diagnostics;
using KeepTheLamp.Engine.Tests;
using SkiaSharp;

namespace KeepTheLamp.Bench;

/// <summary>
/// A crowded fight with a dialog open should take less than 3 ms to draw, and leave less than 1 KB of garbage a frame.
/// </summary>
internal static class DrawBench
{
    private const int Frames = 200;

    private static readonly string[] parts = ["shadow", "body2", "body1", "head", "hand1", "hand2", "hand1", "hand2"];
    private static readonly List<SceneObject> actors = [];

    public static void Run()
    {
        MakeFight();
        MakeDialog();
        using var surface = BenchSurface.Make();
        var canvas = surface.Canvas;
        // The first pass is thrown away, so the one-time work of early frames, such as compiling
        // methods, stays out of the figures.
        for (var i = 0; i < Frames; i++) Step(canvas);

        var frames = new (double Time, long Garbage)[Frames];
        for (var i = 0; i < Frames; i++) frames[i] = Step(canvas);
        // Times and garbage are sorted apart, so the two middle figures may come from different
        // frames. With 200 frames the middle is index 100.
        var times = frames.Select(frame => frame.Time).Order().ToList();
        var garbage = frames.Select(frame => frame.Garbage).Order().ToList();
        Console.WriteLine($"one frame: {times[Frames / 2]:0.00} ms and {garbage[Frames / 2]} bytes of garbage in the middle, "
            + $"{times[^1]:0.00} ms at worst");
    }

    private static (double, long) Step(SKCanvas canvas)
    {
        // Even actors drift right and odd ones left, so the picture differs from frame to frame.
        // The moving is done before the clock starts and is not counted.
        for (var i = 0; i < actors.Count; i++) actors[i].Transform.LocalPosition += new Vector2(i % 2 == 0 ? 0.01f : -0.01f, 0);
        var (start, garbage) = (Stopwatch.GetTimestamp(), GC.GetAllocatedBytesForCurrentThread());
        Screen.DrawMoving(canvas, App.ScreenSize);
        var frame = (Stopwatch.GetElapsedTime(start).TotalMilliseconds, GC.GetAllocatedBytesForCurrentThread() - garbage);
        // What the graphics card then does with the picture is not counted.
        BenchSurface.FinishDrawing();
        return frame;
    }

    private static void MakeFight()
    {
        new SceneObject("Camera").AddComponent<Camera>();
        for (var i = 0; i < 40; i++) MakeSprite("Room/wall_shop", null, new Vector2(i % 8 - 4, i / 8 - 2)).sortingLayer = SortingLayer.Wall;
        for (var i = 0; i < 50; i++)
        {
            var actor = new SceneObject("Walker");
            actor.AddComponent<SortingGroup>();
            actor.Transform.Position = new Vector2(i % 10 - 5, i / 10 - 2);
            actors.Add(actor);
            for (var part = 0; part < 12; part++)
            {
                // Twelve sprites share eight names, so the list starts again at part 8: parts 8 to
                // 11 are shadow, body2, body1 and head once more.
                var name = parts[part % parts.Length];
                MakeSprite(name == "shadow" ? "Actor/shadow" : "Actor/Walker/" + name, actor, new Vector2(0, part * 0.1f)).order = part;
            }
        }
    }

    private static Sprite MakeSprite(string picture, SceneObject? parent, Vector2 position)
    {
        var sprite = new SceneObject(picture, parent).AddComponent<Sprite>();
        sprite.image = Resources.Load<Picture>("Img/" + picture);
        sprite.Transform.LocalPosition = position;
        return sprite;
    }

    private static void MakeDialog()
    {
        var canvas = new SceneObject("Canvas", isUi: true);
        canvas.AddComponent<Canvas>();
        for (var i = 0; i < 100; i++)
        {
            var cell = MakeImage("Ui/cell", canvas, 60);
            // Ten cells to a row, 62 apart from -300 on. Cell 23 is in column 3 of row 2, at
            // (-114, -176).
            cell.Rect.AnchoredPosition = new Vector2(i % 10 * 62 - 300, i / 10 * 62 - 300);
            MakeImage("Item/Arms_3", cell, 50);
            var count = new SceneObject("Count", cell, isUi: true).AddComponent<Text>();
            (count.text, count.outline, count.align) = (i.ToString(), 2, TextAlign.Right);
            count.Rect.SizeDelta = new Vector2(50, 24);
        }
    }

    private static SceneObject MakeImage(string picture, SceneObject parent, float size)
    {
        var image = new SceneObject(picture, parent, isUi: true).AddComponent<Image>();
        image.picture = Resources.Load<Picture>("Img/" + picture);
        image.Rect.SizeDelta = new Vector2(size);
        return image.SceneObject;
    }
}
