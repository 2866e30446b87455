using SkiaSharp;

namespace KeepTheLamp.Look;

/// <summary>
/// All effects on one sheet, to judge them by eye: the wave on top, below it which pitches sound when, and under the
/// name how long and how loud it is.
/// </summary>
internal static class SoundSheet
{
    private const int Columns = 12;
    private const int Width = 156;
    private const int Height = 128;
    private const int Bands = 64;

    /// <param name="words">The file to write, then the beginning of the paths to show.</param>
    public static void Draw(string[] words)
    {
        var file = words.ElementAtOrDefault(0) ?? "sounds.png";
        var begin = words.ElementAtOrDefault(1) ?? "Sound/Fx/";
        var content = new ContentFolder(ContentFolder.Locate());
        var library = new SoundLibrary(content);
        var clips = content.Files
            .Where(path => path.StartsWith(begin, StringComparison.OrdinalIgnoreCase) && path.EndsWith(".patch", StringComparison.Ordinal))
            .Order(StringComparer.OrdinalIgnoreCase)
            .Select(path => library.Load(Path.ChangeExtension(path, null)))
            .OfType<AudioClip>()
            .ToList();

        var columns = Math.Min(Columns, Math.Max(1, clips.Count));
        using var bitmap = new SKBitmap(columns * Width, (clips.Count + columns - 1) / columns * Height);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(new SKColor(18, 20, 26));
        for (var i = 0; i < clips.Count; i++)
        {
            canvas.Save();
            canvas.Translate(i % columns * Width, i / columns * Height);
            DrawClip(canvas, clips[i]);
            canvas.Restore();
        }

        using var png = bitmap.Encode(SKEncodedImageFormat.Png, 90);
        using var output = File.Create(file);
        png.SaveTo(output);
    }

    private static void DrawClip(SKCanvas canvas, AudioClip clip)
    {
        var samples = clip.Samples.Span;
        using var wave = new SKPaint { Color = new SKColor(255, 184, 77) };
        using var text = new SKPaint { Color = SKColors.White, IsAntialias = true };
        using var font = new SKFont(SKTypeface.Default, 10);

        var frames = samples.Length / 2;
        var pixels = Width - 6;
        var peak = 0f;
        for (var x = 0; x < pixels; x++)
        {
            var top = 0f;
            for (var i = frames * (long)x / pixels; i < frames * (long)(x + 1) / pixels; i++) top = MathF.Max(top, MathF.Abs(samples[(int)(2 * i)]));
            peak = MathF.Max(peak, top);
            canvas.DrawRect(x, 16 - 14 * top, 1, 28 * top + 0.5f, wave);
            DrawPitches(canvas, samples, (int)(frames * (long)x / pixels), x);
        }
        canvas.DrawText(clip.Name, 2, 110, SKTextAlign.Left, font, text);
        canvas.DrawText($"{clip.Length:0.00} s  {SoundMeasure.Loudness(samples):0} dB  {peak:0.00}", 2, 122, SKTextAlign.Left, font, text);
    }

    /// <summary>One column, from 60 Hz at the bottom to 14 kHz at the top.</summary>
    private static void DrawPitches(SKCanvas canvas, ReadOnlySpan<float> samples, int start, int x)
    {
        var strengths = SoundMeasure.Pitches(samples, start, Bands);
        using var paint = new SKPaint();
        for (var band = 0; band < Bands; band++)
        {
            var light = Math.Clamp((strengths[band] + 75f) / 65f, 0f, 1f);
            paint.Color = SKColor.FromHsv(260 - 220 * light, 80, 100 * light);
            canvas.DrawRect(x, 98 - band, 1, 1, paint);
        }
    }
}
