namespace KeepTheLamp.Engine;

/// <summary>Measures sounds for the checks of the content: loudness, what a laptop can play, and pitches.</summary>
public static class SoundMeasure
{
    private const int WindowLength = 2048;

    private static readonly float[] window =
        [.. Enumerable.Range(0, WindowLength).Select(i => (0.5f - 0.5f * MathF.Cos(MathF.Tau * i / WindowLength)) / WindowLength)];

    /// <summary>The loudest moment, in LUFS.</summary>
    public static float Loudness(ReadOnlySpan<float> stereo)
    {
        var meter = new LoudnessMeter();
        meter.Hear(stereo);
        return meter.Loudest;
    }

    /// <summary>How many decibels of the loudest moment are lost on the small loudspeakers of a laptop.</summary>
    public static float LossOnLaptop(ReadOnlySpan<float> stereo)
    {
        const float lowest = 180f;
        var sides = new float[stereo.Length / 2];
        var left = stereo.ToArray();
        for (var side = 0; side < 2; side++)
        {
            for (var i = 0; i < sides.Length; i++) sides[i] = stereo[2 * i + side];
            // With these two values of Q, the filters together cut off low tones steeply and leave all others as they are.
            SoundFilter first = default, second = default;
            first.KeepHigh(sides, lowest, 0.54f);
            second.KeepHigh(sides, lowest, 1.31f);
            for (var i = 0; i < sides.Length; i++) left[2 * i + side] = sides[i];
        }
        return Loudness(stereo) - Loudness(left);
    }

    /// <summary>How strong each pitch is around one moment, in decibels, from 60 Hz up to 14 kHz by equal steps.</summary>
    /// <param name="start">Counted in pairs of samples.</param>
    public static float[] Pitches(ReadOnlySpan<float> stereo, int start, int bands)
    {
        var real = new float[WindowLength];
        var imaginary = new float[WindowLength];
        for (var i = 0; i < WindowLength; i++)
        {
            var place = 2 * (start + i - WindowLength / 2);
            if (place >= 0 && place + 1 < stereo.Length) real[i] = (stereo[place] + stereo[place + 1]) * window[i];
        }
        Split(real, imaginary);

        var strengths = new float[bands];
        for (var band = 0; band < bands; band++)
        {
            var from = (int)(Edge(band) * WindowLength / Mixer.Rate);
            var to = Math.Max(from + 1, (int)(Edge(band + 1) * WindowLength / Mixer.Rate));
            var sum = 1e-12f;
            for (var i = from; i < to; i++) sum += real[i] * real[i] + imaginary[i] * imaginary[i];
            strengths[band] = 10f * MathF.Log10(sum);
        }
        return strengths;

        double Edge(int band) => 60.0 * Math.Pow(14000.0 / 60.0, (double)band / bands);
    }

    /// <summary>A fast Fourier transform: turns a wave into the strength of each pitch in it.</summary>
    private static void Split(float[] real, float[] imaginary)
    {
        for (int i = 1, j = 0; i < WindowLength; i++)
        {
            var bit = WindowLength >> 1;
            for (; (j & bit) != 0; bit >>= 1) j ^= bit;
            j ^= bit;
            if (i < j) (real[i], real[j]) = (real[j], real[i]);
        }

        for (var half = 1; half < WindowLength; half *= 2)
            for (var turn = 0; turn < half; turn++)
            {
                var (sin, cos) = MathF.SinCos(-MathF.PI * turn / half);
                for (var i = turn; i < WindowLength; i += 2 * half)
                {
                    var j = i + half;
                    var x = real[j] * cos - imaginary[j] * sin;
                    var y = real[j] * sin + imaginary[j] * cos;
                    (real[j], imaginary[j]) = (real[i] - x, imaginary[i] - y);
                    (real[i], imaginary[i]) = (real[i] + x, imaginary[i] + y);
                }
            }
    }
}
