namespace KeepTheLamp.Engine;

/// <summary>A clip while it sounds.</summary>
public sealed class PlayingSound
{
    private readonly ISoundStream stream;
    private float heardVolume;
    private volatile bool isStopped;
    private volatile bool isOver;
    private volatile float volume;

    internal PlayingSound(ISoundStream stream, float volume, bool isLoop)
    {
        IsLoop = isLoop;
        this.stream = stream;
        this.volume = heardVolume = volume;
    }

    public float Volume
    {
        get => volume;
        set => volume = value;
    }

    public bool IsPlaying => !isStopped && !isOver;

    internal bool IsLoop { get; }

    public void Stop() => isStopped = true;

    /// <returns>False when the sound has ended.</returns>
    internal bool AddTo(Span<float> mix, Span<float> scratch)
    {
        var count = stream.Read(scratch);
        var target = isStopped ? 0f : volume;
        var step = (target - heardVolume) / (mix.Length / 2);

        for (var i = 0; i + 1 < count; i += 2)
        {
            heardVolume += step;
            mix[i] += scratch[i] * heardVolume;
            mix[i + 1] += scratch[i + 1] * heardVolume;
        }
        heardVolume = target;

        isOver = isStopped || count < mix.Length;
        return !isOver;
    }
}
