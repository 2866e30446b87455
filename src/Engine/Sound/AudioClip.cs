namespace KeepTheLamp.Engine;

/// <summary>One sound, ready to play: an effect with all its samples, or music that is worked out while it plays.</summary>
public sealed class AudioClip : Asset
{
    private readonly Lazy<float[]> samples = new([]);
    private readonly Func<bool, ISoundStream> open;
    private readonly float length;

    /// <param name="render">Gives left and right in turn, <see cref="Mixer.Rate"/> pairs a second. Asked once, on first use.</param>
    public AudioClip(Func<float[]> render)
    {
        samples = new Lazy<float[]>(render);
        open = loop => new SampleStream(samples.Value, loop);
    }

    /// <param name="length">One round in seconds.</param>
    /// <param name="open">Starts the music anew; told whether it goes round for ever.</param>
    public AudioClip(float length, Func<bool, ISoundStream> open)
    {
        this.length = length;
        this.open = open;
    }

    /// <summary>In seconds; of music, one round.</summary>
    public float Length => length > 0f ? length : samples.Value.Length / 2f / Mixer.Rate;

    /// <summary>Empty for music.</summary>
    public ReadOnlySpan<float> Samples => samples.Value;

    public ISoundStream Open(bool loop) => open(loop);

    /// <summary>Works the sound out in the background, so that nobody has to wait for it when it is needed.</summary>
    public void Prepare() => Task.Run(() => samples.Value);
}

/// <summary>A sound on its way through time.</summary>
public interface ISoundStream
{
    /// <summary>Writes the next samples, left and right in turn. Fewer than asked for means that the sound is over.</summary>
    int Read(Span<float> stereo);
}

internal sealed class SampleStream(float[] samples, bool loop) : ISoundStream
{
    private int next;

    public int Read(Span<float> stereo)
    {
        var written = 0;
        while (written < stereo.Length && samples.Length > 0)
        {
            if (next == samples.Length)
            {
                if (!loop) break;
                next = 0;
            }
            var count = Math.Min(stereo.Length - written, samples.Length - next);
            samples.AsSpan(next, count).CopyTo(stereo[written..]);
            next += count;
            written += count;
        }
        return written;
    }
}
