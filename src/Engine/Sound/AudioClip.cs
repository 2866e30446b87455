namespace KeepTheLamp.Engine;

/// <summary>One sound, ready to play: an effect with all its samples, or music that is worked out while it plays.</summary>
public sealed class AudioClip : Asset
{
    private readonly Func<bool, ISoundStream> open;

    /// <param name="samples">Left and right in turn, <see cref="Mixer.Rate"/> pairs a second.</param>
    public AudioClip(string name, float[] samples)
        : this(name, samples.Length / 2f / Mixer.Rate, loop => new SampleStream(samples, loop)) => Samples = samples;

    /// <param name="open">Starts the sound anew; told whether it goes round for ever.</param>
    public AudioClip(string name, float length, Func<bool, ISoundStream> open)
    {
        Name = name;
        Length = length;
        this.open = open;
    }

    /// <summary>In seconds; of music, one round.</summary>
    public float Length { get; }

    /// <summary>Empty for music.</summary>
    public ReadOnlyMemory<float> Samples { get; }

    public ISoundStream Open(bool loop) => open(loop);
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
