using System.Runtime.Intrinsics;

namespace KeepTheLamp.Engine;

/// <summary>The raw wave of a layer, before filters and loudness: a sine, noise, a voice, a blow.</summary>
internal abstract class Tone
{
    private static readonly Dictionary<string, Func<PatchLayer, uint, float, Tone>> makers = new()
    {
        ["sine"] = (layer, _, _) => new SineTone(layer),
        ["triangle"] = (_, _, _) => new TriangleTone(),
        ["saw"] = (_, seed, _) => new SawTone(seed),
        ["square"] = (layer, _, _) => new SquareTone(layer.Width),
        ["noise"] = (_, seed, _) => new NoiseTone(seed),
        ["crackle"] = (_, seed, _) => new CrackleTone(seed),
        ["throat"] = (layer, seed, _) => new ThroatTone(layer, seed),
        ["strike"] = (layer, _, force) => new StrikeTone(layer, force),
    };

    public static bool Exists(string name) => makers.ContainsKey(name);

    /// <param name="force">A harder blow is brighter, not only louder.</param>
    public static Tone Make(PatchLayer layer, uint seed, float force) => makers[layer.Source](layer, seed, force);

    /// <param name="cycle">The pitch as a share of the sample rate.</param>
    /// <param name="step">How much that changes from sample to sample.</param>
    public abstract void Fill(Span<float> block, float time, float cycle, float step);

    /// <summary>A sine over one round of 0 to 1, near enough for the ear and much faster.</summary>
    protected static float Sine(float phase)
    {
        var x = 2f * (phase - MathF.Floor(phase)) - 1f;
        var arc = 4f * x * (MathF.Abs(x) - 1f);
        return arc * (0.775f + 0.225f * MathF.Abs(arc));
    }

    /// <summary>Smooths the jumps of a wave, which would else add wrong pitches.</summary>
    protected static float Round(float phase, float cycle)
    {
        if (phase < cycle)
        {
            var x = phase / cycle;
            return x + x - x * x - 1f;
        }
        if (phase > 1f - cycle)
        {
            var x = (phase - 1f) / cycle;
            return x * x + x + x + 1f;
        }
        return 0f;
    }
}

/// <summary>A sine. A second one can bend it ("fm"), which gives sounds from flutes to gongs.</summary>
internal sealed class SineTone(PatchLayer layer) : Tone
{
    private float phase;
    private float bender;

    public override void Fill(Span<float> block, float time, float cycle, float step)
    {
        var depth = layer.Fm?.At(time) ?? 0f;
        var (place, bend, ratio) = (phase, bender, layer.Ratio);
        foreach (ref var sample in block)
        {
            sample = Sine(place + depth * Sine(bend));
            place += cycle;
            bend += cycle * ratio;
            cycle += step;
        }
        (phase, bender) = (place - MathF.Floor(place), bend - MathF.Floor(bend));
    }
}

internal sealed class TriangleTone : Tone
{
    private float phase;

    public override void Fill(Span<float> block, float time, float cycle, float step)
    {
        var place = phase;
        foreach (ref var sample in block)
        {
            sample = 1f - 4f * MathF.Abs(place - 0.5f);
            place += cycle;
            if (place >= 1f) place -= 1f;
            cycle += step;
        }
        phase = place;
    }
}

internal sealed class SawTone(uint seed) : Tone
{
    // Each begins at a random place of its wave, since two that began together would partly cancel each other.
    private float phase = new SoundNoise(seed).Next();

    public override void Fill(Span<float> block, float time, float cycle, float step)
    {
        var place = phase;
        foreach (ref var sample in block)
        {
            sample = 2f * place - 1f - Round(place, cycle);
            place += cycle;
            if (place >= 1f) place -= 1f;
            cycle += step;
        }
        phase = place;
    }
}

internal sealed class SquareTone(float width) : Tone
{
    private float phase;

    public override void Fill(Span<float> block, float time, float cycle, float step)
    {
        var place = phase;
        foreach (ref var sample in block)
        {
            var fall = place + 1f - width;
            if (fall >= 1f) fall -= 1f;
            sample = (place < width ? 1f : -1f) + Round(place, cycle) - Round(fall, cycle);
            place += cycle;
            if (place >= 1f) place -= 1f;
            cycle += step;
        }
        phase = place;
    }
}

internal sealed class NoiseTone(uint seed) : Tone
{
    private SoundNoise noise = new(seed);

    public override void Fill(Span<float> block, float time, float cycle, float step)
    {
        var chance = noise;
        foreach (ref var sample in block) sample = chance.Swing();
        noise = chance;
    }
}

/// <summary>Small knocks at random moments, for fire and gravel. The pitch says how many a second.</summary>
internal sealed class CrackleTone(uint seed) : Tone
{
    private SoundNoise noise = new(seed);
    private float knock;

    public override void Fill(Span<float> block, float time, float cycle, float step)
    {
        foreach (ref var sample in block)
        {
            if (noise.Next() < cycle)
            {
                var force = noise.Swing();
                knock += 2f * force * MathF.Abs(force);
            }
            sample = knock;
            knock *= -0.8f;
        }
    }
}

/// <summary>Vocal cords, for voices. The rougher the voice, the more their beats differ.</summary>
internal sealed class ThroatTone(PatchLayer layer, uint seed) : Tone
{
    private const float Open = 0.62f;

    private SoundNoise noise = new(seed);
    private float phase;
    private float haste = 1f;
    private float force = 1f;
    private bool isWeakBeat;

    public override void Fill(Span<float> block, float time, float cycle, float step)
    {
        var rough = layer.Rough.At(time);
        var breath = layer.Breath.At(time);
        foreach (ref var sample in block)
        {
            phase += cycle * haste;
            cycle += step;
            if (phase >= 1f) NextBeat(rough);

            var isOpen = phase < Open;
            // How fast the flow of air changes: it swells while the cords open, and breaks off as they close.
            var push = isOpen ? (2f * Open * phase - 3f * phase * phase) * (1f / (Open * Open)) : 0f;
            sample = push * force + noise.Swing() * breath * (isOpen ? 1f : 0.35f);
        }
    }

    private void NextBeat(float rough)
    {
        phase -= 1f;
        isWeakBeat = !isWeakBeat;
        haste = 1f + 0.3f * rough * noise.Swing();
        force = 1f - 0.6f * rough * noise.Next();
        if (isWeakBeat) force *= 1f - 0.7f * rough;
    }
}

/// <summary>A blow on a <see cref="SoundBody"/>, which sounds in all its tones at once.</summary>
internal sealed class StrikeTone : Tone
{
    private const int Count = 8;

    private readonly float[] ratios = new float[Count];
    private readonly float[] fall = new float[Count];
    private readonly float[] turns = new float[2 * Count];
    private Vector256<float> across;
    private Vector256<float> along;
    private float lastCycle;

    public StrikeTone(PatchLayer layer, float force)
    {
        var body = layer.Body;
        var hard = Math.Clamp(layer.Hard + 0.5f * (force - 1f), 0.05f, 1f);
        var sizes = new float[Count];
        var sum = 0f;
        for (var i = 0; i < body.Ratios.Length; i++)
        {
            ratios[i] = body.Ratios[i];
            sizes[i] = body.Sizes[i] * MathF.Pow(ratios[i], 2f * (hard - 0.75f));
            sum += sizes[i];

            // "Ring" is the time until the lowest tone can no longer be heard.
            fall[i] = MathF.Exp(-6.9f / (layer.Ring * Mixer.Rate) * MathF.Pow(MathF.Max(ratios[i], 1f), body.Damping));
        }
        along = Vector256.Create(sizes) / sum;
    }

    public override void Fill(Span<float> block, float time, float cycle, float step)
    {
        if (cycle != lastCycle) Tune(cycle);

        var cos = Vector256.Create(turns);
        var sin = Vector256.Create(turns, Count);
        var (x, y) = (along, across);
        foreach (ref var sample in block)
        {
            (x, y) = (x * cos - y * sin, x * sin + y * cos);
            sample = Vector256.Sum(y);
        }
        (along, across) = (x, y);
    }

    private void Tune(float cycle)
    {
        lastCycle = cycle;
        for (var i = 0; i < Count; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * cycle * ratios[i]);

            // Higher tones can't be heard, and would come out as wrong lower ones.
            var isHeard = ratios[i] > 0f && cycle * ratios[i] < 0.42f;
            turns[i] = isHeard ? cos * fall[i] : 0f;
            turns[Count + i] = isHeard ? sin * fall[i] : 0f;
        }
    }
}
