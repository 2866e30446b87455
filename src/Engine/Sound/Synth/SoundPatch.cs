namespace KeepTheLamp.Engine;

/// <summary>
/// A sound that is written as text: its layers, the echo of its room and its loudness. Played once it is an effect,
/// played in many pitches an instrument.
/// </summary>
internal sealed class SoundPatch
{
    private readonly List<PatchLayer> layers = [];
    private readonly string file;
    private float level = SoundLevels.Named("thing");
    private float roomSeconds;
    private float roomWet;
    private float roomDark = 0.5f;
    private float loopSeconds;

    private SoundPatch(string file) => this.file = file;

    /// <summary>How many slightly different versions of the effect there are.</summary>
    public int Takes { get; private set; } = 1;

    /// <exception cref="FormatException">Names the file, the line and what is wrong with it.</exception>
    public static SoundPatch Parse(string file, string text)
    {
        var patch = new SoundPatch(file);
        SoundText.ReadLines(file, text, patch.Read);
        return patch.layers.Count > 0 ? patch : throw new FormatException($"{file}: no line makes a sound");
    }

    private void Read(string line)
    {
        var words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        switch (words)
        {
            case ["level", var kind]:
                level = SoundLevels.Named(kind);
                break;
            case ["takes", var count]:
                Takes = (int)FieldValue.Number(count);
                break;
            case ["room", var seconds, var wet, .. var dark]:
                roomSeconds = FieldValue.Number(seconds);
                roomWet = FieldValue.Number(wet);
                if (dark.Length > 0) roomDark = FieldValue.Number(dark[0]);
                break;
            case ["loop", var seconds]:
                loopSeconds = FieldValue.Number(seconds);
                break;
            default:
                layers.Add(PatchLayer.Parse(line));
                break;
        }
    }

    /// <summary>Starts a note or an effect: one voice for each time that a layer sounds.</summary>
    public IEnumerable<LayerVoice> Play(uint seed, float tuning = 1f, float force = 1f, float pan = 0f) =>
        layers.SelectMany((layer, i) => Play(layer, seed, (uint)i, tuning, force, pan));

    /// <exception cref="FormatException">A layer goes on for ever, which only instruments may do.</exception>
    public void CheckItEnds()
    {
        if (layers.Exists(layer => layer.IsHeld)) throw new FormatException($"{file}: a layer's loudness doesn't end at 0");
    }

    /// <summary>Plays the patch once, as an effect.</summary>
    /// <param name="take">0 plays it as it is written; each other one is a little higher or lower, louder or softer.</param>
    public float[] Render(int take = 0)
    {
        var seed = Seed + (uint)take;
        var chance = new SoundNoise(seed);
        var (tuning, force) = take == 0 ? (1f, 1f) : (1f + 0.05f * chance.Swing(), 1f + 0.12f * chance.Swing());
        var voices = Play(seed, tuning, force).ToList();
        var samples = new float[2 * (int)((voices.Max(voice => voice.End) + roomSeconds * 0.8f) * Mixer.Rate + 64f)];
        foreach (var voice in voices) voice.AddTo(samples);
        if (roomWet > 0f) new Reverb(roomSeconds, roomDark).Answer(samples, samples, roomWet);

        AdjustLevel(samples, force);
        return loopSeconds > 0f ? FoldIntoLoop(samples) : CutSilence(samples);
    }

    private uint Seed => file.Aggregate(17u, (seed, letter) => seed * 31u + char.ToLowerInvariant(letter));

    // All layers use the same random numbers, so that those of one blow still come at the same time.
    private static IEnumerable<LayerVoice> Play(PatchLayer layer, uint seed, uint number, float tuning, float force, float pan)
    {
        var chance = new SoundNoise(seed);
        var start = layer.At;
        var wait = layer.Every;
        for (var i = 0; i < layer.Times; i++)
        {
            yield return new LayerVoice(layer, start, number + (uint)(chance.Next() * 1e6f),
                tuning * (1f + layer.Chance * 0.5f * chance.Swing()),
                force * (1f - layer.Chance * 0.6f * chance.Next()),
                pan + layer.Spread * chance.Swing());
            start += wait * (1f + layer.Chance * 0.8f * chance.Swing());
            wait *= layer.Hurry;
            force *= layer.Fade;
        }
    }

    /// <summary>
    /// Brings the sound to its level. If its peaks would be too high then, it stays softer, since cut peaks sound hoarse.
    /// </summary>
    private void AdjustLevel(float[] samples, float force)
    {
        var peak = 1e-6f;
        foreach (var sample in samples) peak = MathF.Max(peak, MathF.Abs(sample));
        var gain = force * MathF.Pow(10f, (level - SoundMeasure.Loudness(samples)) / 20f);
        gain = MathF.Min(gain, Limiter.Ceiling / peak);
        foreach (ref var sample in samples.AsSpan()) sample *= gain;
    }

    private static float[] CutSilence(float[] samples)
    {
        // 5 ms, left and right in turn.
        const int Fade = 2 * 240;
        var end = Math.Max(Fade, (Array.FindLastIndex(samples, sample => MathF.Abs(sample) > 0.0007f) | 1) + 1);
        var heard = samples[..Math.Min(end, samples.Length)];
        for (var i = 1; i <= Fade; i++) heard[^i] *= (i - 1) / (float)Fade;
        return heard;
    }

    /// <summary>Makes a loop: what sounds on after its end is added to its beginning, so that nobody hears where it repeats.</summary>
    private float[] FoldIntoLoop(float[] samples)
    {
        var round = samples[..(2 * (int)(loopSeconds * Mixer.Rate))];
        for (var i = round.Length; i < samples.Length; i++) round[i % round.Length] += samples[i];
        return round;
    }
}
