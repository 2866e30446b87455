namespace KeepTheLamp.Engine;

/// <summary>
/// Plays one clip at a time. When its object becomes inactive, an effect is still heard to its end, but music and loops stop.
/// </summary>
public sealed class AudioSource : Component
{
    public AudioClip? clip;
    public bool loop;

    /// <summary>-1 is left, 1 is right. A change counts from the next <see cref="Play"/> on.</summary>
    public float pan;

    private PlayingSound? sound;
    private float loudness = 1f;

    [Field]
    public float volume
    {
        get => loudness;
        set
        {
            loudness = value;
            if (sound != null) sound.Volume = value;
        }
    }

    public bool IsPlaying => sound is { IsPlaying: true };

    /// <summary>The seconds that have gone to the loudspeakers since it began; 0 where there are none.</summary>
    public float Heard => sound?.Heard ?? 0;

    /// <summary>Plays the clip from its beginning.</summary>
    public void Play()
    {
        Stop();
        if (clip != null) sound = Mixer.Play(clip, volume, loop, pan);
    }

    public void Stop()
    {
        sound?.Stop();
        sound = null;
    }

    protected override void OnInactive()
    {
        if (loop || clip is { IsMusic: true }) Stop();
        sound = null;
    }
}
