using System.Runtime.Intrinsics;

namespace KeepTheLamp.Engine;

/// <summary>The room around a sound: eight echoes that feed each other and grow duller with every round.</summary>
internal sealed class Reverb
{
    private const int Count = 8;
    private const float Largest = 1f;

    // Without a common divisor, or the echoes would meet and ring.
    private static readonly int[] spans = [1433, 1601, 1867, 2053, 2251, 2399, 2617, 2797];

    private readonly float[][] echoes = new float[Count][];
    private readonly int[] places = new int[Count];
    private readonly float[] heard = new float[Count];
    private readonly Vector256<float> keep;
    private readonly float dullness;
    private readonly Smear first = new(241);
    private readonly Smear second = new(557);
    private Vector256<float> dulled;

    /// <param name="seconds">Until the room is silent again.</param>
    /// <param name="dark">0 for tiles, 1 for a room full of coats.</param>
    public Reverb(float seconds, float dark)
    {
        var size = Math.Clamp(0.25f + seconds * 0.35f, 0.25f, Largest);
        var losses = new float[Count];
        for (var i = 0; i < Count; i++)
        {
            echoes[i] = new float[(int)(spans[i] * size)];
            losses[i] = MathF.Pow(10f, -3f * echoes[i].Length / (seconds * Mixer.Rate));
        }
        keep = Vector256.Create(losses);
        dullness = 0.1f + 0.75f * dark;
    }

    /// <summary>Adds the room's answer to what stands in the buffer.</summary>
    public void AddTo(Span<float> stereo, float wet) => Answer(stereo, stereo, wet);

    /// <summary>Adds the room's answer to <paramref name="sent"/>.</summary>
    public void Answer(ReadOnlySpan<float> sent, Span<float> mix, float wet)
    {
        for (var i = 0; i < mix.Length; i += 2)
        {
            for (var line = 0; line < Count; line++) heard[line] = echoes[line][places[line]];

            var echo = Vector256.Create(heard);
            dulled = echo + (dulled - echo) * dullness;
            var shared = Vector256.Sum(dulled) * (2f / Count);
            var back = (dulled - Vector256.Create(shared)) * keep;

            var left = first.Pass(sent[i]);
            var right = second.Pass(sent[i + 1]);
            back += Vector256.Create(left, right, -left, right, left, -right, left, right) * 0.35f;
            back.CopyTo(heard);
            for (var line = 0; line < Count; line++)
            {
                echoes[line][places[line]] = heard[line];
                if (++places[line] == echoes[line].Length) places[line] = 0;
            }

            mix[i] += wet * (echo[0] + echo[2] - echo[4] + echo[6]);
            mix[i + 1] += wet * (echo[1] - echo[3] + echo[5] + echo[7]);
        }
    }

    /// <summary>Blurs a knock, so that the room doesn't rattle.</summary>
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
