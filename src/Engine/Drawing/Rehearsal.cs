using SkiaSharp;

namespace KeepTheLamp.Engine;

/// <summary>
/// Draws one of each kind of thing before the game begins. A graphics card needs a moment to prepare each new way of drawing, and a
/// font to be found; the first blow of a fight is no time for that.
/// </summary>
public static class Rehearsal
{
    private static Area Square => new(Vector2.Zero, new Vector2(64));

    /// <summary>
    /// Only what any first picture needs: a page of the atlas and the plain way to draw from it. Touches nothing that the
    /// game uses, so that may load meanwhile.
    /// </summary>
    public static void RunShortly(SKCanvas canvas)
    {
        using var nothing = new SKPictureRecorder();
        nothing.BeginRecording(SKRect.Empty);
        var painter = new Painter(canvas);
        painter.Draw(new Picture(Square.Size, nothing.EndRecording()), Square, Matrix3x2.Identity, Color.White);
        painter.Flush();
        (canvas.Context as GRContext)?.Flush(submit: true, synchronous: true);
    }

    /// <summary>Draws one of everything onto the canvas, which has to be cleared afterwards.</summary>
    public static void Run(SKCanvas canvas)
    {
        DrawOneOfEach(canvas);
        // Twice: some drivers compile a shader again when it meets the state that the other shaders have left behind.
        DrawOneOfEach(canvas);
    }

    private static void DrawOneOfEach(SKCanvas canvas)
    {
        var (area, here) = (Square, Matrix3x2.Identity);
        var painter = new Painter(canvas);
        painter.BeginFrame(isMoving: true);

        var picture = LetterPictures.Get(Font.Standard.For('0', isBold: true), '0', outline: 1)!.Picture;
        foreach (var effect in Enum.GetValues<Effect>())
            painter.Draw(picture, area, here, Color.White, new Material { Effect = effect, Amount = 0.5f });
        // The library draws level and slanted lines in different ways, and also thin and thick ones.
        foreach (var width in (float[])[2, 8])
        {
            painter.DrawLine(area.Min, area.Max, width, here, Color.White);
            painter.DrawLine(area.Max with { X = 0 }, area.Max, width, here, Color.White);
        }

        using var text = new TextLayout("<color=red>0</color>守", new TextStyle { Outline = 2 }, area);
        painter.Draw(text, here, Color.White);
        painter.Zoom = 1;
        painter.Draw(text, here, Color.White);

        painter.Flush();
        (canvas.Context as GRContext)?.Flush(submit: true, synchronous: true);
    }
}
