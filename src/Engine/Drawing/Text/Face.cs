using SkiaSharp;

namespace KeepTheLamp.Engine;

/// <summary>One weight of a font, with the widths of its letters.</summary>
internal sealed class Face(SKTypeface typeface)
{
    private const float MeasureSize = 100;

    private readonly SKFont measure = Make(typeface, MeasureSize);
    private readonly Dictionary<int, Glyph> glyphs = [];
    private readonly Dictionary<float, SKFont> sizes = [];

    /// <param name="Width">For a size of 1.</param>
    public readonly record struct Glyph(ushort Number, float Width);

    public bool CanWrite(int letter) => this[letter].Number != 0;

    public Glyph this[int letter]
    {
        get
        {
            if (glyphs.TryGetValue(letter, out var glyph)) return glyph;
            var number = measure.GetGlyph(letter);
            return glyphs[letter] = new Glyph(number, measure.GetGlyphWidths([number])[0] / MeasureSize);
        }
    }

    public SKFont Sized(float size)
    {
        if (!sizes.TryGetValue(size, out var font)) sizes[size] = font = Make(typeface, size);
        return font;
    }

    // Without hinting and with subpixels, so that a text has the same proportions at every zoom.
    private static SKFont Make(SKTypeface typeface, float size) => new(typeface, size)
    {
        Hinting = SKFontHinting.None,
        Subpixel = true,
        LinearMetrics = true,
        Edging = SKFontEdging.Antialias,
    };
}
