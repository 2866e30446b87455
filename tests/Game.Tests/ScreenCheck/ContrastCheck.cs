using SkiaSharp;

namespace KeepTheLamp.Tests.ScreenCheck;

/// <summary>
/// Compares letters with the ground that they stand on, in a picture of the screen. Signs such as "+" may be pale, and so may
/// what its group dims on purpose: a reward that was collected, the zoom while nobody needs it.
/// </summary>
public static class ContrastCheck
{
    /// <summary>The contrast that normal letters need, from 1 (the same colour) to 21 (black on white).</summary>
    private const float LeastContrast = 4.5f;

    /// <summary>The contrast that letters of the size <see cref="Large"/> or more need.</summary>
    private const float LeastForLarge = 3;
    private const float Large = 24;

    /// <param name="png">A picture of the screen as it is now.</param>
    public static IEnumerable<string> FindFaults(byte[] png)
    {
        using var picture = SKBitmap.Decode(png);
        var shown = ShownGraphic.All();
        for (var i = 0; i < shown.Count; i++)
        {
            // Letters with a dark outline can be read on any ground.
            if (shown[i].Graphic is not Text { outline: 0 } text) continue;
            if (!text.text.Any(char.IsLetterOrDigit) || shown[i].Opacity < text.Alpha) continue;

            // The visible part of a text that is half scrolled out of a list.
            var bounds = shown[i].OnScreen(text.Bounds);
            var hidden = bounds.Size - ShownGraphic.Shared(bounds, shown[i].Window).Size;
            if (MathF.Max(hidden.X, hidden.Y) > 1) continue;

            if (shown[(i + 1)..].Exists(above => above.Covers(bounds, bounds.Center))) continue;
            if (GroundOf(picture, bounds) is not { } ground) continue;

            var contrast = Contrast(Color.Lerp(ground, text.StateColor ?? text.color, shown[i].Opacity), ground);
            if (contrast < (text.size < Large ? LeastContrast : LeastForLarge))
                yield return FormattableString.Invariant($"{TextCheck.Name(text)} is pale: {contrast:0.0} to 1");
        }
    }

    /// <summary>The commonest colour along the upper and lower edge of a text, where letters hardly reach.</summary>
    private static Color? GroundOf(SKBitmap picture, Area box)
    {
        var counts = new Dictionary<SKColor, int>();
        foreach (var y in (int[])[(int)box.Min.Y, (int)box.Max.Y])
        {
            for (var x = (int)box.Min.X; x < Math.Min(box.Max.X, picture.Width) && y < picture.Height; x++)
            {
                // The screen counts from below, a picture from above.
                var pixel = picture.GetPixel(x, picture.Height - 1 - y);
                counts[pixel] = counts.GetValueOrDefault(pixel) + 1;
            }
        }
        if (counts.Count == 0) return null;

        var most = counts.MaxBy(count => count.Value).Key;
        return new Color(most.Red / 255f, most.Green / 255f, most.Blue / 255f);
    }

    private static float Contrast(Color a, Color b)
    {
        var (one, other) = (Luminance(a) + 0.05f, Luminance(b) + 0.05f);
        return MathF.Max(one, other) / MathF.Min(one, other);
    }

    private static float Luminance(Color color) => 0.2126f * Linear(color.R) + 0.7152f * Linear(color.G) + 0.0722f * Linear(color.B);

    private static float Linear(float part) => part <= 0.04045f ? part / 12.92f : MathF.Pow((part + 0.055f) / 1.055f, 2.4f);
}
