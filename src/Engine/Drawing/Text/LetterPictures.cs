using SkiaSharp;

namespace KeepTheLamp.Engine;

/// <summary>
/// Letters as white pictures, for texts in a moving scene. Drawn as ordinary text, a number that grows would have its letters
/// drawn anew in every frame, and would need a draw call of its own.
/// </summary>
internal static class LetterPictures
{
    /// <summary>The size of the letters in their pictures.</summary>
    public const float Size = 32;

    private static readonly Dictionary<(Face, int, float), Shape?> shapes = [];

    /// <param name="Area">The area of the picture, as seen from the lower left end of the letter.</param>
    public sealed record Shape(Picture Picture, Area Area);

    /// <param name="outline">How much bolder it is on each side.</param>
    /// <returns>Null for a space.</returns>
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
        // With some room around the letter, since a picture has hard edges.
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
