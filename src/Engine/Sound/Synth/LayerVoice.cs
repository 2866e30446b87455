namespace KeepTheLamp.Engine;

/// <summary>A playing layer of a patch.</summary>
internal sealed class LayerVoice
{
    private const int StepLength = 32;

    private readonly PatchLayer layer;
    private readonly Tone tone;
    private readonly float tuning;
    private readonly float left;
    private readonly float right;
    private readonly float[] block = new float[StepLength];

    private SoundFilter high, low, band;
    private Mouth mouth;
    private int age;
    private float letGo = 1f;
    private float fallPerStep = 1f;

    private int wait;

    /// <param name="start">Seconds until it begins.</param>
    /// <param name="tuning">1 leaves the pitch as it is written, 2 is an octave above.</param>
    /// <param name="force">1 is a blow of ordinary strength.</param>
    public LayerVoice(PatchLayer layer, float start, uint seed, float tuning, float force, float pan)
    {
        this.layer = layer;
        wait = (int)(start * Mixer.Rate);
        this.tuning = tuning;
        tone = Tone.Make(layer, seed, force);

        var angle = (Math.Clamp(layer.Pan + pan, -1f, 1f) + 1f) * (MathF.PI / 4f);
        (right, left) = MathF.SinCos(angle);
        left *= layer.Gain * force;
        right *= layer.Gain * force;
    }

    /// <summary>The seconds until the layer is over, if it ends by itself.</summary>
    public float End => (float)wait / Mixer.Rate + layer.Loud.Length;

    private float Time => (float)age / Mixer.Rate;

    /// <summary>Ends the note: from now on the layer fades out within the time that its patch gives.</summary>
    public void Release()
    {
        // After the time of "release", a share of e^-4.6 is left, which is one hundredth.
        if (fallPerStep == 1f) fallPerStep = MathF.Exp(-4.6f * StepLength / (MathF.Max(layer.Release, 0.01f) * Mixer.Rate));
    }

    /// <returns>False when the layer has ended.</returns>
    public bool AddTo(Span<float> stereo)
    {
        var skipped = Math.Min(wait, stereo.Length / 2);
        wait -= skipped;
        stereo = stereo[(2 * skipped)..];

        while (stereo.Length > 0)
        {
            var count = Math.Min(StepLength, stereo.Length / 2);
            var samples = block.AsSpan(0, count);
            Sing(samples);

            for (var i = 0; i < count; i++)
            {
                stereo[2 * i] += samples[i] * left;
                stereo[2 * i + 1] += samples[i] * right;
            }
            stereo = stereo[(2 * count)..];
            if (letGo < 0.0005f || (!layer.IsHeld && Time > layer.Loud.Length)) return false;
        }
        return true;
    }

    private void Sing(Span<float> samples)
    {
        var time = Time;
        var loudness = Loudness(time);
        var cycle = Cycle(time);
        age += samples.Length;
        var end = Time;
        tone.Fill(samples, time, cycle, (Cycle(end) - cycle) / samples.Length);

        if (layer.High != null) high.KeepHigh(samples, layer.High.PitchAt(time), layer.Q);
        if (layer.Low != null) low.KeepLow(samples, layer.Low.PitchAt(time), layer.Q);
        if (layer.Band != null) band.KeepBand(samples, layer.Band.PitchAt(time), layer.Q);
        if (layer.Say != null) mouth.Shape(samples, layer.Say, time, layer.Size);

        letGo *= fallPerStep;
        var change = (Loudness(end) - loudness) / samples.Length;
        foreach (ref var sample in samples)
        {
            sample *= loudness;
            loudness += change;
        }
        if (layer.Drive > 0f) Overdrive(samples, layer.Drive);
    }

    private float Cycle(float time) =>
        MathF.Min(layer.Pitch.PitchAt(time) * tuning * (1f + layer.Vibrato.At(time)) / Mixer.Rate, 0.45f);

    // Squared, so that a straight line in the patch sounds as if it got softer evenly.
    private float Loudness(float time)
    {
        var size = layer.Loud.At(time);
        return size * size * letGo * (1f - layer.Tremolo.Depth * 0.5f + 0.5f * layer.Tremolo.At(time));
    }

    private static void Overdrive(Span<float> samples, float drive)
    {
        foreach (ref var sample in samples)
        {
            var x = sample * (1f + drive);
            sample = x / (1f + MathF.Abs(x)) * (2f + drive) / (1f + drive);
        }
    }
}
