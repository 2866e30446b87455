using System.Runtime.Intrinsics;

namespace KeepTheLamp.Engine;

/// <summary>A filter whose pitch may move while it sounds.</summary>
internal struct SoundFilter
{
    private float first;
    private float second;

    public void KeepLow(Span<float> block, float pitch, float q)
    {
        var (a1, a2, a3, _) = Weights(pitch, q);
        foreach (ref var sample in block)
        {
            Step(sample, a1, a2, a3, out _, out var low);
            sample = low;
        }
    }

    public void KeepHigh(Span<float> block, float pitch, float q)
    {
        var (a1, a2, a3, k) = Weights(pitch, q);
        foreach (ref var sample in block)
        {
            Step(sample, a1, a2, a3, out var band, out var low);
            sample -= k * band + low;
        }
    }

    public void KeepBand(Span<float> block, float pitch, float q)
    {
        var (a1, a2, a3, k) = Weights(pitch, q);
        foreach (ref var sample in block)
        {
            Step(sample, a1, a2, a3, out var band, out _);
            sample = k * band;
        }
    }

    private static (float A1, float A2, float A3, float K) Weights(float pitch, float q)
    {
        var g = MathF.Tan(MathF.PI * Math.Clamp(pitch, 10f, Mixer.Rate * 0.45f) / Mixer.Rate);
        var k = 1f / q;
        var a1 = 1f / (1f + g * (g + k));
        return (a1, g * a1, g * g * a1, k);
    }

    private void Step(float sample, float a1, float a2, float a3, out float band, out float low)
    {
        var push = sample - second;
        band = a1 * first + a2 * push;
        low = second + a2 * first + a3 * push;
        first = 2f * band - first;
        second = 2f * low - second;
    }
}

/// <summary>The four resonances of a throat, side by side.</summary>
internal struct Mouth
{
    private Vector128<float> first;
    private Vector128<float> second;

    /// <param name="size">1 a grown man, less a child, more a giant.</param>
    public void Shape(Span<float> block, VowelCurve vowels, float time, float size)
    {
        var (pitches, sizes) = vowels.At(time);
        pitches = Vector128.Min(pitches / size, Vector128.Create(Mixer.Rate * 0.4f));

        // Each resonance is about 80 Hz wide, the high ones wider.
        var k = (Vector128.Create(70f) + pitches * 0.035f) / pitches;
        var angle = pitches * (MathF.PI / Mixer.Rate);
        var g = angle + angle * angle * angle * (1f / 3f);
        var a1 = Vector128<float>.One / (Vector128<float>.One + g * (g + k));
        var a2 = g * a1;
        var a3 = g * a2;
        var weights = k * sizes;

        foreach (ref var sample in block)
        {
            var push = Vector128.Create(sample) - second;
            var band = a1 * first + a2 * push;
            var low = second + a2 * first + a3 * push;
            first = band + band - first;
            second = low + low - second;
            sample = Vector128.Dot(band, weights);
        }
    }
}
