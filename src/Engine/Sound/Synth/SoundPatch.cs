namespace KeepTheLamp.Engine;

/// <summary>
/// A sound as text: its layers, the room it stands in and how loud it should seem. Played once it is an effect,
/// played in many pitches an instrument.
/// </summary>
internal sealed class SoundPatch
{
    private readonly List<PatchLayer> layers = [];
    private float level = -20f;
    private float roomSeconds;
    private float roomWet;
    private float roomDark = 0.5f;

    private SoundPatch(string name) => Name = name;

    public string Name { get; }

    /// <exception cref="FormatException">Names the sound, the line and what is wrong with it.</exception>
    public static SoundPatch Parse(string name, string text)
    {
        var patch = new SoundPatch(name);
        var lines = text.Split('\n');
        for (var i = 0; i < lines.Length; i++)
        {
            var line = lines[i].Split('#')[0].Trim();
            if (line.Length == 0) continue;

            try
            {
                patch.Read(line);
            }
            catch (FormatException fault)
            {
                throw new FormatException($"{name}, line {i + 1}: {fault.Message}", fault);
            }
        }
        return patch.layers.Count > 0 ? patch : throw new FormatException($"{name}: no line makes a sound");
    }

    private void Read(string line)
    {
        var words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        switch (words)
        {
            case ["level", var decibels]:
                level = SoundCurve.Number(decibels);
                break;
            case ["room", var seconds, var wet, .. var dark]:
                roomSeconds = SoundCurve.Number(seconds);
                roomWet = SoundCurve.Number(wet);
                if (dark.Length > 0) roomDark = SoundCurve.Number(dark[0]);
                break;
            default:
                layers.Add(PatchLayer.Parse(line));
                break;
        }
    }

    /// <summary>The voices of one note.</summary>
    public IEnumerable<LayerVoice> Sing(uint seed, float tuning, float force, float pan) =>
        layers.Select((layer, i) => new LayerVoice(layer, seed + (uint)i * 77u, tuning, force, pan));

    /// <summary>Plays the patch once, as an effect.</summary>
    /// <exception cref="FormatException">A layer never ends.</exception>
    public AudioClip Render()
    {
        if (layers.Exists(layer => layer.IsHeld)) throw new FormatException($"{Name}: a layer's loudness doesn't end at 0");

        var chance = new SoundNoise(Seed);
        var blows = layers.SelectMany((layer, i) => Blows(layer, chance, (uint)i)).ToList();
        var length = blows.Max(blow => blow.Start + blow.Layer.Loud.Length) + roomSeconds * 0.8f;
        var samples = new float[2 * (int)(length * Mixer.Rate + 64f)];
        foreach (var blow in blows)
            blow.Sing().AddTo(samples.AsSpan(2 * (int)(blow.Start * Mixer.Rate)));

        if (roomWet > 0f) new Reverb(roomSeconds, roomDark).AddTo(samples, roomWet);
        return new AudioClip(Name, Finish(samples));
    }

    private uint Seed => Name.Aggregate(17u, (seed, letter) => seed * 31u + char.ToLowerInvariant(letter));

    // Each layer draws the same chances, so that those which belong together stay together.
    private static IEnumerable<Blow> Blows(PatchLayer layer, SoundNoise chance, uint seed)
    {
        var start = layer.At;
        var wait = layer.Every;
        var force = 1f;
        for (var i = 0; i < layer.Times; i++)
        {
            yield return new Blow(layer, start, seed + (uint)(chance.Next() * 1e6f), 1f + layer.Chance * 0.5f * chance.Swing(),
                force * (1f - layer.Chance * 0.6f * chance.Next()), layer.Spread * chance.Swing());
            start += wait * (1f + layer.Chance * 0.8f * chance.Swing());
            wait *= layer.Hurry;
            force *= layer.Fade;
        }
    }

    /// <summary>Brings the sound to its level, with no peak above the top, and cuts off what nobody hears.</summary>
    private float[] Finish(float[] samples)
    {
        var gain = MathF.Pow(10f, (level - SoundMeasure.Loudness(samples)) / 20f);
        var end = 0;
        for (var i = 0; i < samples.Length; i++)
        {
            samples[i] = Mixer.Soften(samples[i] * gain);
            if (MathF.Abs(samples[i]) > 0.0003f) end = i;
        }

        var cut = samples[..Math.Min(samples.Length, (end | 1) + 1)];
        var fade = Math.Min(cut.Length, 2 * 240);
        for (var i = 0; i < fade; i++) cut[^(i + 1)] *= i / 2 / (fade / 2f);
        return cut;
    }

    /// <summary>One of the times that a layer sounds.</summary>
    private readonly record struct Blow(PatchLayer Layer, float Start, uint Seed, float Tuning, float Force, float Pan)
    {
        public LayerVoice Sing() => new(Layer, Seed, Tuning, Force, Pan);
    }
}
