using SkiaSharp;

namespace KeepTheLamp.Engine;

/// <summary>
/// Letters as white pictures, for texts in a moving scene. Written as text, a number that grows would have its letters
/// drawn anew in every frame, and would break the stroke in which all around it is drawn.
/// </summary>
internal static class LetterPictures
{
    /// <summary>The size of the letters in their pictures.</summary>
    public const float Size = 32;

    private static readonly Dictionary<(Face, int, float), Shape?> shapes = [];

    /// <param name="Area">As seen from the letter's foot.</param>
    public sealed record Shape(Picture Picture, Area Area);

    /// <param name="outline">How much bolder it is on each side.</param>
    /// <returns>None for a space.</returns>
    public static Shape? Get(Face face, int letter, float outline)
    {
        var key = (face, letter, Outline: MathF.Round(outline * 4) / 4);
        return shapes.TryGetValue(key, out var known) ? known : shapes[key] = Make(face, letter, key.Outline);
    }

    private static Shape? Make(Face face, int letter, float outline)
    {
        var font = face.Sized(Size);
        ReadOnlySpan<ushort> glyph = [face[letter].Number];
        font.MeasureText(glyph, out var bounds);
        if (bounds.IsEmpty) return null;
        // The edge of a picture is hard, so it keeps away from the letter.
        bounds.Inflate(outline + 2, outline + 2);

        using var builder = new SKTextBlobBuilder();
        builder.AddRun(glyph, font);
        using var blob = builder.Build();
        using var paint = new SKPaint
        {
            Color = SKColors.White,
            IsAntialias = true,
            StrokeWidth = 2 * outline,
            StrokeJoin = SKStrokeJoin.Round,
        };
        if (outline > 0) paint.Style = SKPaintStyle.StrokeAndFill;
        using var recorder = new SKPictureRecorder();
        recorder.BeginRecording(SKRect.Create(bounds.Size)).DrawText(blob, -bounds.Left, -bounds.Top, paint);

        var size = new Vector2(bounds.Width, bounds.Height);
        return new Shape(new Picture(size, recorder.EndRecording()), new Area(new Vector2(bounds.Left, -bounds.Bottom), size));
    }
}
