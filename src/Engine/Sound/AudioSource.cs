namespace KeepTheLamp.Engine;

/// <summary>
/// Plays one clip at a time. When its object goes, an effect is still heard to its end, but music stops, and so does what goes round.
/// </summary>
public sealed class AudioSource : Component
{
    public AudioClip? clip;
    public bool loop;

    /// <summary>-1 left, 1 right, from the next time that it plays.</summary>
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

    /// <summary>From the beginning.</summary>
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
