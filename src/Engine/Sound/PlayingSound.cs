/*
 * Adds one stream to the mix, block by block, at its place between left and right. Callers only
 * set the volume or ask for a stop; AddTo, called by Mixer, acts on both with its next block and
 * decides when the sound is over. The volatile fields carry these values between threads.
 */
namespace KeepTheLamp.Engine;

/// <summary>A clip that is playing, with its present volume.</summary>
public sealed class PlayingSound
{
    // Effects stop at once, music fades out.
    private const float MusicFadeSeconds = 0.3f;

    private readonly ISoundStream stream;
    private readonly bool isMusic;
    private readonly float left;
    private readonly float right;
    /// <summary>
    /// The volume at which the last block ended. The next one moves on evenly from there, since a
    /// jump would click.
    /// </summary>
    private float heardVolume;
    private volatile bool isStopped;
    private volatile bool isOver;
    private volatile float volume;
    private volatile int heard;

    internal PlayingSound(AudioClip clip, float volume, bool isLoop, float pan)
    {
        (left, right) = (MathF.Min(1f, 1f - pan), MathF.Min(1f, 1f + pan));
        IsLoop = isLoop;
        stream = clip.Open(isLoop);
        isMusic = clip.IsMusic;
        this.volume = heardVolume = volume;
    }

    public float Volume
    {
        get => volume;
        set => volume = value;
    }

    public bool IsPlaying => !isStopped && !isOver;

    /// <summary>The seconds of it that have gone to the loudspeakers.</summary>
    public float Heard => (float)heard / Mixer.Rate;

    internal bool IsLoop { get; }

    /// <summary>
    /// IsPlaying turns false at once, though music is still heard while AddTo fades it out.
    /// </summary>
    public void Stop() => isStopped = true;

    /// <returns>False when the sound has ended.</returns>
    internal bool AddTo(Span<float> mix, Span<float> scratch)
    {
        var count = stream.Read(scratch);
        var target = isStopped ? AfterStop(mix.Length / 2) : volume;
        var step = (target - heardVolume) / (mix.Length / 2);

        for (var i = 0; i + 1 < count; i += 2)
        {
            heardVolume += step;
            mix[i] += scratch[i] * heardVolume * left;
            mix[i + 1] += scratch[i + 1] * heardVolume * right;
        }
        heardVolume = target;
        heard += count / 2;

        // A volume of 0 alone doesn't end a sound, so it can be turned up again later.
        isOver = (isStopped && target == 0f) || count < mix.Length;
        return !isOver;
    }

    /// <summary>
    /// A block of 256 pairs takes off 256 / 14400, about 0.018, so music at volume 1 is silent
    /// after 57 blocks.
    /// </summary>
    private float AfterStop(int length) =>
        isMusic ? MathF.Max(0f, heardVolume - length / (MusicFadeSeconds * Mixer.Rate)) : 0f;
}
