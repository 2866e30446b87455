using System.Numerics;

namespace KeepTheLamp.Engine;

/// <summary>What an ear would say about a sound, in numbers.</summary>
public static class SoundMeasure
{
    // What is shorter than this seems softer than it is.
    private const int Moment = Mixer.Rate / 5;
    private const int Hop = Moment / 8;
    private const int WindowLength = 2048;

    /// <summary>The loudest moment in decibels; the lowest tones hardly count.</summary>
    public static float Loudness(ReadOnlySpan<float> stereo)
    {
        var hops = new double[stereo.Length / 2 / Hop + 1];
        SoundFilter left = default, right = default;
        var sides = new float[2 * Hop];
        for (var hop = 0; hop < hops.Length; hop++)
        {
            var part = stereo[(2 * hop * Hop)..Math.Min(stereo.Length, 2 * (hop + 1) * Hop)];
            var half = part.Length / 2;
            for (var i = 0; i < half; i++) (sides[i], sides[Hop + i]) = (part[2 * i], part[2 * i + 1]);
            left.KeepHigh(sides.AsSpan(0, half), 160f, 0.7f);
            right.KeepHigh(sides.AsSpan(Hop, half), 160f, 0.7f);
            for (var i = 0; i < half; i++) hops[hop] += sides[i] * sides[i] + sides[Hop + i] * sides[Hop + i];
        }

        var loudest = 1e-12;
        for (var hop = 0; hop < hops.Length; hop++)
            loudest = Math.Max(loudest, hops.Skip(hop).Take(8).Sum() / Moment);
        return (float)(10.0 * Math.Log10(loudest));
    }

    /// <summary>How strong each pitch is around one moment, in decibels, from 60 Hz up to 14 kHz by equal steps.</summary>
    /// <param name="start">Counted in pairs of samples.</param>
    public static float[] Pitches(ReadOnlySpan<float> stereo, int start, int bands)
    {
        var wave = new Complex[WindowLength];
        for (var i = 0; i < WindowLength; i++)
        {
            var place = 2 * (start + i - WindowLength / 2);
            if (place < 0 || place + 1 >= stereo.Length) continue;
            wave[i] = (stereo[place] + stereo[place + 1]) * (0.5 - 0.5 * Math.Cos(Math.Tau * i / WindowLength)) / WindowLength;
        }
        Split(wave);

        var strengths = new float[bands];
        for (var band = 0; band < bands; band++)
        {
            var from = (int)(Edge(band) * WindowLength / Mixer.Rate);
            var to = Math.Max(from + 1, (int)(Edge(band + 1) * WindowLength / Mixer.Rate));
            var sum = 1e-12;
            for (var i = from; i < to; i++) sum += wave[i].Real * wave[i].Real + wave[i].Imaginary * wave[i].Imaginary;
            strengths[band] = (float)(10.0 * Math.Log10(sum));
        }
        return strengths;

        double Edge(int band) => 60.0 * Math.Pow(14000.0 / 60.0, (double)band / bands);
    }

    /// <summary>From a wave to the pitches in it.</summary>
    private static void Split(Complex[] wave)
    {
        for (int i = 1, j = 0; i < wave.Length; i++)
        {
            var bit = wave.Length >> 1;
            for (; (j & bit) != 0; bit >>= 1) j ^= bit;
            j ^= bit;
            if (i < j) (wave[i], wave[j]) = (wave[j], wave[i]);
        }

        for (var length = 2; length <= wave.Length; length *= 2)
        {
            var turn = Complex.FromPolarCoordinates(1.0, -Math.Tau / length);
            for (var start = 0; start < wave.Length; start += length)
            {
                var angle = Complex.One;
                for (var i = start; i < start + length / 2; i++)
                {
                    var odd = wave[i + length / 2] * angle;
                    (wave[i], wave[i + length / 2]) = (wave[i] + odd, wave[i] - odd);
                    angle *= turn;
                }
            }
        }
    }
}
