using System.Runtime.Intrinsics;

namespace KeepTheLamp.Engine;

/// <summary>
/// How loud a sound seems, in LUFS, as ITU-R BS.1770 measures it: what shrill and high tones have counts more than what deep
/// ones have. 3 more can be heard clearly, 10 more seem twice as loud.
/// </summary>
public sealed class LoudnessMeter
{
    private const int Hop = Mixer.Rate / 10;
    private const int HopsOfMoment = 4;
    private const float Silence = -70f;

    // The two filters of the standard: the first imitates the listener's head, the second makes low tones count less.
    private Filter head = new(1.53512485958697, -2.69169618940638, 1.19839281085285, -1.69065929318241, 0.73248077421585);
    private Filter low = new(1, -2, 1, -1.99004745483398, 0.99007225036621);

    private readonly List<double> hops = [0];

    /// <summary>How many pairs of samples of the last hop have been heard.</summary>
    private int heard;

    /// <summary>The loudness of the loudest 0.4 seconds.</summary>
    public float Loudest => Level(Moments(padded: true).Max());

    /// <summary>The loudness of the whole sound without its pauses.</summary>
    public float Whole
    {
        get
        {
            var audible = Moments(padded: false).Where(moment => Level(moment) > Silence).ToList();
            if (audible.Count == 0) return Silence;

            const float quieter = 10;
            var threshold = Level(audible.Average()) - quieter;
            return Level(audible.Where(moment => Level(moment) > threshold).Average());
        }
    }

    /// <param name="stereo">What comes next, left and right in turn.</param>
    public void Hear(ReadOnlySpan<float> stereo)
    {
        while (stereo.Length > 1)
        {
            var part = stereo[..Math.Min(stereo.Length & ~1, 2 * (Hop - heard))];
            stereo = stereo[part.Length..];
            hops[^1] += Energy(part);
            heard = (heard + part.Length / 2) % Hop;
            if (heard == 0) hops.Add(0);
        }
    }

    private double Energy(ReadOnlySpan<float> stereo)
    {
        var (one, two, sum) = (head, low, Vector128<double>.Zero);
        for (var i = 0; i + 1 < stereo.Length; i += 2)
        {
            var sample = two.Pass(one.Pass(Vector128.Create((double)stereo[i], stereo[i + 1])));
            sum += sample * sample;
        }
        (head, low) = (one, two);
        return Vector128.Sum(sum);
    }

    /// <summary>The mean energy of each 0.4 seconds, one every 0.1 seconds.</summary>
    /// <param name="padded">With silence around the sound, as an effect has it.</param>
    private IEnumerable<double> Moments(bool padded)
    {
        var first = padded ? 1 - HopsOfMoment : 0;
        var last = padded ? hops.Count - 1 : hops.Count - 1 - HopsOfMoment;
        for (var start = first; start <= last; start++)
        {
            var sum = 0.0;
            for (var hop = Math.Max(0, start); hop < Math.Min(hops.Count, start + HopsOfMoment); hop++) sum += hops[hop];
            yield return sum / (HopsOfMoment * Hop);
        }
    }

    private static float Level(double energy) => (float)(-0.691 + 10 * Math.Log10(energy + 1e-12));

    /// <summary>Filters left and right at once.</summary>
    private struct Filter(double b0, double b1, double b2, double a1, double a2)
    {
        private Vector128<double> first;
        private Vector128<double> second;

        public Vector128<double> Pass(Vector128<double> sample)
        {
            var passed = sample * b0 + first;
            first = sample * b1 - passed * a1 + second;
            second = sample * b2 - passed * a2;
            return passed;
        }
    }
}
