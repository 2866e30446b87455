namespace KeepTheLamp;

/// <summary>Plays one piece of music at a time, again and again, and fades from one piece to the next.</summary>
public sealed class MusicPlayer
{
    public const float FullVolume = 0.6f;

    private const float FadeSeconds = 1f;

    private readonly AudioSource source;
    private Tween? fade;

    /// <summary>The piece that begins when the present one has faded out.</summary>
    private AudioClip? next;

    public MusicPlayer(AudioSource source)
    {
        this.source = source;
        source.loop = true;
    }

    /// <summary>The volume after a fade.</summary>
    public float UsualVolume { get; set; } = FullVolume;

    public AudioClip? Playing => source.clip;

    /// <param name="piece">The new piece; null for silence.</param>
    public void ChangeTo(AudioClip? piece)
    {
        if (piece == (next ?? Playing)) return;

        next = null;
        if (piece == null) Stop();
        else if (Playing == null) Begin(piece);
        else if (Playing == piece) FadeTo(UsualVolume);
        else
        {
            next = piece;
            FadeTo(0f).Then(() =>
            {
                next = null;
                Begin(piece);
                FadeTo(UsualVolume);
            });
        }
    }

    /// <summary>Changes the volume at once. If a piece is fading out, the next one begins at the usual volume.</summary>
    public void SetVolume(float shareOfUsual)
    {
        if (next != null) return;

        fade?.Kill();
        source.volume = shareOfUsual * UsualVolume;
    }

    public void Stop()
    {
        // Set again, since a fade that was broken off may have left the volume at nearly 0.
        if (fade is { IsOver: false }) source.volume = UsualVolume;
        fade?.Kill();
        next = null;
        source.Stop();
        source.clip = null;
    }

    private void Begin(AudioClip piece)
    {
        source.clip = piece;
        source.Play();
    }

    private Tween FadeTo(float volume)
    {
        fade?.Kill();
        return fade = source.TweenValue(() => source.volume, value => source.volume = value, volume, FadeSeconds)
            .Ease(Ease.Linear)
            .Unscaled();
    }
}
