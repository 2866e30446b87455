namespace KeepTheLamp.Engine;

/// <summary>
/// Turns all sounds down for a moment when together they would be too loud. It looks 5 ms ahead, so the wave keeps its shape;
/// cutting off its peaks would sound hoarse.
/// </summary>
internal sealed class Limiter
{
    /// <summary>
    /// The greatest sample that is let through: 1 dB below the greatest possible, since a wave may rise a little higher between two
    /// samples.
    /// </summary>
    public const float Ceiling = 0.891f;

    private const int Ahead = Mixer.Rate / 200;
    private const float Recovery = 1f / (0.1f * Mixer.Rate);

    private readonly float[] waiting = new float[2 * Ahead];
    private int place;

    private float gain = 1f;
    private float target = 1f;
    private float step;

    /// <summary>How many samples are left until the last one that was too loud has been played.</summary>
    private int hold;

    /// <summary>Replaces the samples by those of 5 ms ago, turned down where needed. Left and right in turn.</summary>
    public void Pass(Span<float> stereo)
    {
        for (var i = 0; i + 1 < stereo.Length; i += 2)
        {
            var peak = MathF.Max(MathF.Abs(stereo[i]), MathF.Abs(stereo[i + 1]));
            if (peak > Ceiling) TurnDown(Ceiling / peak);

            if (hold > 0)
            {
                hold--;
                gain = MathF.Max(target, gain + step);
            }
            else
            {
                (target, step) = (1f, 0f);
                gain += (1f - gain) * Recovery;
            }

            (stereo[i], waiting[place]) = (waiting[place] * gain, stereo[i]);
            (stereo[i + 1], waiting[place + 1]) = (waiting[place + 1] * gain, stereo[i + 1]);
            place = (place + 2) % waiting.Length;
        }
    }

    /// <summary>Begins to turn down evenly, so that the wanted gain is reached when the loud sample is played.</summary>
    private void TurnDown(float wanted)
    {
        hold = Ahead + 1;
        target = MathF.Min(target, wanted);
        step = MathF.Min(step, (wanted - gain) / Ahead);
    }
}
