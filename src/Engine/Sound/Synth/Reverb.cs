using System.Runtime.Intrinsics;

namespace KeepTheLamp.Engine;

/// <summary>The echo of a room around a sound. It is made of eight echoes that feed each other and get duller with every round.</summary>
internal sealed class Reverb
{
    private const int Count = 8;
    private const int Memory = 4096;

    // Lengths in samples. They have no common divisor: else the echoes would fall together and ring.
    private static readonly int[] spans = [1433, 1601, 1867, 2053, 2251, 2399, 2617, 2797];

    private static readonly Vector256<float> toLeft = Vector256.Create(1f, 0f, 1f, 0f, -1f, 0f, 1f, 0f);
    private static readonly Vector256<float> toRight = Vector256.Create(0f, 1f, 0f, -1f, 0f, 1f, 0f, 1f);
    private static readonly Vector256<float> fromLeft = Vector256.Create(1f, 0f, -1f, 0f, 1f, 0f, 1f, 0f) * 0.35f;
    private static readonly Vector256<float> fromRight = Vector256.Create(0f, 1f, 0f, 1f, 0f, -1f, 0f, 1f) * 0.35f;

    // All echoes side by side, so that a moment is written at once.
    private readonly float[] past = new float[Count * Memory];
    private readonly int[] ages = new int[Count];
    private readonly Vector256<float> keep;
    private readonly float dullness;
    private readonly Smear first = new(241);
    private readonly Smear second = new(557);
    private Vector256<float> dulled;
    private int now;

    /// <param name="seconds">Until the room is silent again.</param>
    /// <param name="dark">How fast high tones fade: 0 as in a bathroom, 1 as in a wardrobe.</param>
    public Reverb(float seconds, float dark)
    {
        var size = Math.Clamp(0.25f + seconds * 0.35f, 0.25f, 1f);
        var losses = new float[Count];
        for (var i = 0; i < Count; i++)
        {
            ages[i] = (int)(spans[i] * size);
            losses[i] = MathF.Pow(10f, -3f * ages[i] / (seconds * Mixer.Rate));
        }
        keep = Vector256.Create(losses);
        dullness = 0.1f + 0.75f * dark;
    }

    /// <summary>Adds the echo of <paramref name="sent"/> to the mix. Both may be the same buffer.</summary>
    public void Answer(ReadOnlySpan<float> sent, Span<float> mix, float wet)
    {
        for (var i = 0; i < mix.Length; i += 2)
        {
            var echo = Vector256.Create(Past(0), Past(1), Past(2), Past(3), Past(4), Past(5), Past(6), Past(7));
            dulled = echo + (dulled - echo) * dullness;

            var shared = Vector256.Create(Vector256.Sum(dulled) * (2f / Count));
            var next = (dulled - shared) * keep + fromLeft * first.Pass(sent[i]) + fromRight * second.Pass(sent[i + 1]);
            next.CopyTo(past, now * Count);
            now = (now + 1) & (Memory - 1);

            mix[i] += wet * Vector256.Dot(echo, toLeft);
            mix[i + 1] += wet * Vector256.Dot(echo, toRight);
        }
    }

    private float Past(int line) => past[((now - ages[line]) & (Memory - 1)) * Count + line];

    /// <summary>Spreads a short knock over a moment, since its echoes would else rattle.</summary>
    private sealed class Smear(int length)
    {
        private readonly float[] past = new float[length];
        private int place;

        public float Pass(float sample)
        {
            var old = past[place];
            var kept = sample + 0.6f * old;
            past[place] = kept;
            if (++place == past.Length) place = 0;
            return old - 0.6f * kept;
        }
    }
}
