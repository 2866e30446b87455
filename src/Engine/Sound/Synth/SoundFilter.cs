using System.Runtime.Intrinsics;

namespace KeepTheLamp.Engine;

/// <summary>Keeps the high, low or middle tones of a sound. The limit may change while it plays.</summary>
internal struct SoundFilter
{
    private float first;
    private float second;

    public void KeepLow(Span<float> block, float pitch, float q) => Pass(block, pitch, q, own: 0f, band: 0f, low: 1f);

    public void KeepHigh(Span<float> block, float pitch, float q) => Pass(block, pitch, q, own: 1f, band: -1f / q, low: -1f);

    public void KeepBand(Span<float> block, float pitch, float q) => Pass(block, pitch, q, own: 0f, band: 1f / q, low: 0f);

    /// <summary>
    /// Splits each sample into the band around the pitch and what lies below, and mixes them anew. The formula is that of a state variable
    /// filter.
    /// </summary>
    private void Pass(Span<float> block, float pitch, float q, float own, float band, float low)
    {
        var g = MathF.Tan(MathF.PI * Math.Clamp(pitch, 10f, Mixer.Rate * 0.45f) / Mixer.Rate);
        var a1 = 1f / (1f + g * (g + 1f / q));
        var a2 = g * a1;
        var a3 = g * a2;

        var (one, two) = (first, second);
        foreach (ref var sample in block)
        {
            var push = sample - two;
            var middle = a1 * one + a2 * push;
            var below = two + a2 * one + a3 * push;
            one = 2f * middle - one;
            two = 2f * below - two;
            sample = own * sample + band * middle + low * below;
        }
        (first, second) = (one, two);
    }
}

/// <summary>Turns a sound into a vowel, by four filters that imitate a human throat.</summary>
internal struct Mouth
{
    private Vector128<float> first;
    private Vector128<float> second;

    /// <param name="size">1 is an adult, less a child, more a giant.</param>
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

        var (one, two) = (first, second);
        foreach (ref var sample in block)
        {
            var push = Vector128.Create(sample) - two;
            var band = a1 * one + a2 * push;
            var low = two + a2 * one + a3 * push;
            one = band + band - one;
            two = low + low - two;
            sample = Vector128.Dot(band, weights);
        }
        (first, second) = (one, two);
    }
}
