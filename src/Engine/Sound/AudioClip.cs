namespace KeepTheLamp.Engine;

/// <summary>One sound, ready to play: an effect with all its samples, or music that is worked out while it plays.</summary>
public sealed class AudioClip : Asset
{
    // Half the memory of floats, and nobody hears the difference.
    private readonly Lazy<short[]>[] takes = [];
    private readonly Func<bool, ISoundStream> open;
    private readonly float length;
    private SoundNoise chance = new(1);
    private bool hasPlayed;
    private int last;

    /// <param name="takes">
    /// The ways in which it can sound; it never sounds the same twice running, if there are several. Each is asked once, for left
    /// and right in turn, <see cref="Mixer.Rate"/> pairs a second.
    /// </param>
    public AudioClip(params Func<float[]>[] takes)
    {
        this.takes = [.. takes.Select(render => new Lazy<short[]>(() => Pack(render())))];
        open = loop => new SampleStream(NextTake(), loop);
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
    public float Length => IsMusic ? length : takes[0].Value.Length / 2f / Mixer.Rate;

    /// <summary>A new array with one round of it, left and right in turn. Of several takes it is the first.</summary>
    public float[] Listen()
    {
        var heard = new float[2 * (int)MathF.Round(Length * Mixer.Rate)];
        (IsMusic ? Open(loop: true) : new SampleStream(takes[0].Value, loop: false)).Read(heard);
        return heard;
    }

    public ISoundStream Open(bool loop) => open(loop);

    /// <summary>Works the sound out in the background, so that nobody has to wait for it when it is needed.</summary>
    public void Prepare() => Task.Run(() => takes.FirstOrDefault()?.Value);

    /// <summary>The others are worked out when the first one plays, so that they cost nothing before, and nobody waits for them.</summary>
    private short[] NextTake()
    {
        if (!hasPlayed && takes.Length > 1) Task.Run(() => Array.ForEach(takes, take => _ = take.Value));
        hasPlayed = true;

        last = (last + 1 + (int)(chance.Next() * (takes.Length - 1))) % takes.Length;
        return (takes[last].IsValueCreated ? takes[last] : takes[0]).Value;
    }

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
