/*
 * Scales encoded pictures into a grid of three columns, fills it row by row with a caption above
 * each picture, and returns the sheet as PNG bytes.
 */
using SkiaSharp;

namespace KeepTheLamp.Look;

/// <summary>Pictures of one size side by side, each under its name. The name of a faulty one is red.</summary>
internal static class ContactSheet
{
    public const int Places = 9;

    private const int Columns = 3;
    private const int Width = 640;
    private const int Caption = 26;
    private const int Gap = 4;

    public readonly record struct Entry(string Name, byte[] Png, bool IsFaulty);

    /// <returns>A PNG file.</returns>
    public static byte[] Draw(Entry[] entries)
    {
        // The first picture sets the proportions for all, so there must be at least one entry;
        // 1280x720 gives a height of 640 * 720 / 1280 = 360.
        var size = SKBitmap.DecodeBounds(entries[0].Png);
        var height = Width * size.Height / size.Width;
        var rows = (entries.Length + Columns - 1) / Columns;
        using var sheet = new SKBitmap(Math.Min(Columns, entries.Length) * (Width + Gap), rows * (height + Caption));
        using var canvas = new SKCanvas(sheet);
        using var font = new SKFont(SKTypeface.Default, 17);
        using var ink = new SKPaint { IsAntialias = true };
        canvas.Clear(new SKColor(48, 48, 52));
        foreach (var (place, entry) in entries.Index())
        {
            // The top of the picture, below its caption: with a height of 360, place 4 lies at x =
            // 644 and y = 386 + 26 = 412.
            var (x, y) = (place % Columns * (Width + Gap), place / Columns * (height + Caption) + Caption);
            using var picture = SKImage.FromEncodedData(entry.Png);
            canvas.DrawImage(picture, SKRect.Create(x, y, Width, height), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
            ink.Color = entry.IsFaulty ? SKColors.Tomato : SKColors.White;
            canvas.DrawText(entry.Name, x + Gap, y - 7, SKTextAlign.Left, font, ink);
        }
        using var png = sheet.Encode(SKEncodedImageFormat.Png, 90);
        return png.ToArray();
    }
}
