namespace KeepTheLamp.Engine;

/// <summary>One sound, ready to play: an effect with all its samples, or music that is worked out while it plays.</summary>
public sealed class AudioClip : Asset
{
    // As shorts, the samples take half the memory of floats, and sound the same.
    private readonly Lazy<short[]>[] takes = [];
    private readonly Func<bool, ISoundStream> open;
    private readonly float length;
    private SoundNoise chance = new(1);
    private bool hasPlayed;
    private int last;

    /// <param name="takes">
    /// The versions of an effect, each slightly different. The same one never plays twice in a row. Each is asked once, for left
    /// and right in turn, <see cref="Mixer.Rate"/> pairs a second.
    /// </param>
    public AudioClip(params Func<float[]>[] takes)
    {
        this.takes = [.. takes.Select(render => new Lazy<short[]>(() => Pack(render())))];
        open = loop => new SampleStream(NextTake(), loop);
    }

    /// <param name="length">One round in seconds.</param>
    /// <param name="open">Starts the music from its beginning. The argument says whether it repeats for ever.</param>
    public AudioClip(float length, Func<bool, ISoundStream> open)
    {
        this.length = length;
        this.open = open;
    }

    /// <summary>Music isn't kept in memory: its samples are worked out while it plays.</summary>
    public bool IsMusic => length > 0f;

    /// <summary>In seconds; of music, one round.</summary>
    public float Length => IsMusic ? length : takes[0].Value.Length / 2f / Mixer.Rate;

    /// <summary>The samples of the whole clip, left and right in turn: one round of music, or the first version of an effect.</summary>
    public float[] Listen()
    {
        var heard = new float[2 * (int)MathF.Round(Length * Mixer.Rate)];
        (IsMusic ? Open(loop: true) : new SampleStream(takes[0].Value, loop: false)).Read(heard);
        return heard;
    }

    public ISoundStream Open(bool loop) => open(loop);

    /// <summary>Works the sound out in the background, so that nobody has to wait for it when it is needed.</summary>
    public void Prepare() => Task.Run(() => takes.FirstOrDefault()?.Value);

    /// <summary>
    /// The samples of the next version. The others are worked out in the background when the first one plays, so that playing never waits.
    /// </summary>
    private short[] NextTake()
    {
        if (!hasPlayed && takes.Length > 1) Task.Run(() => Array.ForEach(takes, take => _ = take.Value));
        hasPlayed = true;

        last = (last + 1 + (int)(chance.Next() * (takes.Length - 1))) % takes.Length;
        return (takes[last].IsValueCreated ? takes[last] : takes[0]).Value;
    }

    private static short[] Pack(float[] sound)
    {
        // Pinned objects lie apart. Elsewhere the sound would lie between the large garbage of working it out, and keep that from being
        // freed.
        var packed = GC.AllocateUninitializedArray<short>(sound.Length, pinned: true);
        for (var i = 0; i < sound.Length; i++) packed[i] = (short)(sound[i] * short.MaxValue);
        return packed;
    }
}

/// <summary>Gives the samples of a playing sound, part by part.</summary>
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
