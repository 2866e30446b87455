using System.Diagnostics;
using SkiaSharp;

namespace KeepTheLamp.Look;

/// <summary>
/// All effects, or all music, on one sheet, to judge them by eye: the wave on top, below it which pitches sound when,
/// then how long it is, how loud, its highest peak and how long it took to work out.
/// </summary>
internal sealed class SoundSheet(int columns, int width)
{
    private const int Height = 128;
    private const int Bands = 64;

    /// <param name="words">The file to write, then the beginning of the paths to show.</param>
    public static void DrawEffects(string[] words) => new SoundSheet(12, 156).Draw(words, "Sound/Fx/", ".patch");

    /// <param name="words">The file to write, then the beginning of the paths to show.</param>
    public static void DrawMusic(string[] words) => new SoundSheet(1, 1500).Draw(words, "Sound/Music/", ".score");

    private void Draw(string[] words, string begin, string extension)
    {
        var paths = Resources.Folder.Files
            .Where(path => path.StartsWith(words.ElementAtOrDefault(1) ?? begin, StringComparison.OrdinalIgnoreCase)
                && path.EndsWith(extension, StringComparison.Ordinal))
            .Order(StringComparer.OrdinalIgnoreCase)
            .Select(path => Path.ChangeExtension(path, null))
            .ToList();

        using var bitmap = new SKBitmap(Math.Min(columns, paths.Count) * width, (paths.Count + columns - 1) / columns * Height);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(new SKColor(18, 20, 26));
        for (var i = 0; i < paths.Count; i++)
        {
            canvas.Save();
            canvas.Translate(i % columns * width, i / columns * Height);
            DrawClip(canvas, paths[i]);
            canvas.Restore();
        }

        using var png = bitmap.Encode(SKEncodedImageFormat.Png, 90);
        using var output = File.Create(words.ElementAtOrDefault(0) ?? "sounds.png");
        png.SaveTo(output);
    }

    private void DrawClip(SKCanvas canvas, string path)
    {
        var watch = Stopwatch.StartNew();
        if (Resources.Load<AudioClip>(path) is not { } clip) return;

        var samples = clip.Listen();
        var effort = watch.Elapsed.TotalMilliseconds;

        using var wave = new SKPaint { Color = new SKColor(255, 184, 77) };
        using var text = new SKPaint { Color = SKColors.White, IsAntialias = true };
        using var font = new SKFont(SKTypeface.Default, 10);
        var frames = samples.Length / 2;
        var pixels = width - 6;
        var peak = 0f;
        for (var x = 0; x < pixels; x++)
        {
            var top = 0f;
            for (var i = frames * (long)x / pixels; i < frames * (long)(x + 1) / pixels; i++)
                top = MathF.Max(top, MathF.Abs(samples[2 * i]));
            peak = MathF.Max(peak, top);
            canvas.DrawRect(x, 16 - 14 * top, 1, 28 * top + 0.5f, wave);
            DrawPitches(canvas, samples, (int)(frames * (long)x / pixels), x);
        }
        canvas.DrawText(clip.Name, 2, 110, SKTextAlign.Left, font, text);
        canvas.DrawText(
            $"{clip.Length:0.00}s {SoundMeasure.Loudness(samples):0} LUFS {peak:0.00} {effort:0.0}ms", 2, 122, SKTextAlign.Left, font, text);
    }

    /// <summary>One column of the picture of pitches, from 60 Hz at the bottom to 14 kHz at the top.</summary>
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
