namespace KeepTheLamp.Tests.Content;

/// <summary>Which pitches of a sound are strong in which moment. Two sounds with nearly the same print can't be told apart.</summary>
public sealed class SoundPrint
{
    private const int Bands = 20;
    private const int Moments = 30;
    private const int Hop = Mixer.Rate / 20;
    private const float Silence = -70f;

    private readonly float[] strengths = new float[Bands * Moments];

    public static SoundPrint Of(AudioClip clip)
    {
        var print = new SoundPrint();
        var samples = clip.Listen();
        Array.Fill(print.strengths, float.MinValue);
        for (var moment = 0; moment < Moments && moment * Hop < samples.Length / 2; moment++)
            SoundMeasure.Pitches(samples, moment * Hop, Bands).CopyTo(print.strengths, moment * Bands);

        // How loud it is doesn't matter here.
        var loudest = print.strengths.Max();
        for (var i = 0; i < print.strengths.Length; i++) print.strengths[i] = MathF.Max(Silence, print.strengths[i] - loudest);
        return print;
    }

    /// <summary>The mean difference in decibels, over the moments and pitches that can be heard in either sound.</summary>
    public float DistanceTo(SoundPrint other)
    {
        var sum = 0f;
        var heard = 0;
        for (var i = 0; i < strengths.Length; i++)
        {
            if (strengths[i] < -45f && other.strengths[i] < -45f) continue;
            sum += MathF.Abs(strengths[i] - other.strengths[i]);
            heard++;
        }
        return sum / Math.Max(heard, 1);
    }
}
