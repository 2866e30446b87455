namespace KeepTheLamp.Engine;

/// <summary>One sound, ready to play: an effect with all its samples, or music that is worked out while it plays.</summary>
public sealed class AudioClip : Asset
{
    // Takes half the memory of floats, and nobody hears the difference.
    private readonly Lazy<short[]> samples = new([]);
    private readonly Func<bool, ISoundStream> open;
    private readonly float length;

    /// <param name="render">Gives left and right in turn, <see cref="Mixer.Rate"/> pairs a second. Asked once, on first use.</param>
    public AudioClip(Func<float[]> render)
    {
        samples = new Lazy<short[]>(() => Pack(render()));
        open = loop => new SampleStream(samples.Value, loop);
    }

    /// <param name="length">One round in seconds.</param>
    /// <param name="open">Starts the music anew; told whether it goes round for ever.</param>
    public AudioClip(float length, Func<bool, ISoundStream> open)
    {
        this.length = length;
        this.open = open;
    }

    /// <summary>Worked out while it plays.</summary>
    public bool IsMusic => length > 0f;

    /// <summary>In seconds; of music, one round.</summary>
    public float Length => IsMusic ? length : samples.Value.Length / 2f / Mixer.Rate;

    /// <summary>A new array with one round of it, left and right in turn.</summary>
    public float[] Listen()
    {
        var heard = new float[2 * (int)MathF.Round(Length * Mixer.Rate)];
        Open(loop: true).Read(heard);
        return heard;
    }

    public ISoundStream Open(bool loop) => open(loop);

    /// <summary>Works the sound out in the background, so that nobody has to wait for it when it is needed.</summary>
    public void Prepare() => Task.Run(() => samples.Value);

    private static short[] Pack(float[] sound)
    {
        // Pinned, to lie apart from the large garbage of working it out: in between it would keep twice its size from being freed.
        var packed = GC.AllocateUninitializedArray<short>(sound.Length, pinned: true);
        for (var i = 0; i < sound.Length; i++) packed[i] = (short)(sound[i] * short.MaxValue);
        return packed;
    }
}

/// <summary>A sound on its way through time.</summary>
public interface ISoundStream
{
    /// <summary>Writes the next samples, left and right in turn. Fewer than asked for means that the sound is over.</summary>
    int Read(Span<float> stereo);
}

internal sealed class SampleStream(short[] samples, bool loop) : ISoundStream
{
    private int next;

    public int Read(Span<float> stereo)
    {
        for (var i = 0; i < stereo.Length; i++)
        {
            if (next == samples.Length)
            {
                if (!loop || samples.Length == 0) return i;
                next = 0;
            }
            stereo[i] = samples[next++] * (1f / short.MaxValue);
        }
        return stereo.Length;
    }
}
