namespace KeepTheLamp.Engine;

/// <summary>Plays a film, as wide as its rectangle.</summary>
public sealed class FilmPlayer : Component, IOnCanvas
{
    // In seconds. Smaller differences between picture and sound are left alone: correcting them would make the picture tremble.
    private const float Noticeable = 0.1f;

    /// <summary>As a share of the rectangle. In a wide window the upper and lower edge of the film are cut off, but no more.</summary>
    private const float MostHeight = 1.35f;

    /// <summary>A template with a <see cref="Film"/>.</summary>
    public ObjectTemplate? clip;

    /// <summary>The sound of the film. The pictures follow it, and a slow machine leaves some of them out.</summary>
    public AudioSource? sound;

    private readonly List<IFilmed> parts = [];
    private ObjectTemplate? loaded;
    private SceneObject? screen;
    private float length;
    private float now;

    /// <summary>Sent when a film has run to its end. Its last picture stays.</summary>
    public readonly Signal Ended = new();

    public bool IsPlaying { get; private set; }

    /// <summary>In seconds.</summary>
    public float Time
    {
        get => now;
        set
        {
            now = value;
            foreach (var part in parts) part.Show(now, Next);
        }
    }

    /// <summary>The time to which it will be set before long, so that the picture is ready by then.</summary>
    public float? Next { get; set; }

    /// <summary>Where it stands still until it is set to another time.</summary>
    public float WaitsAt { get; set; } = float.PositiveInfinity;

    /// <summary>Plays on from the present time. A new <see cref="clip"/> starts from its beginning.</summary>
    public void Play()
    {
        if (clip == null) return;
        if (loaded != clip) Load(clip);
        IsPlaying = true;
    }

    /// <summary>Takes the picture away.</summary>
    public void Stop()
    {
        IsPlaying = false;
        if (screen != null) screen.Destroy();
        (screen, loaded, Next, WaitsAt) = (null, null, null, float.PositiveInfinity);
        parts.Clear();
    }

    protected override void OnFrame()
    {
        if (screen != null) Fit(screen.Rect);
        if (!IsPlaying) return;
        var next = now + Engine.Time.Delta;
        if (sound != null && sound.Heard > next + Noticeable) next = sound.Heard;
        Time = MathF.Min(next, MathF.Min(WaitsAt, length));
        if (now < length) return;
        IsPlaying = false;
        Ended.Send();
    }

    protected override void OnDestroy() => Stop();

    private void Load(ObjectTemplate film)
    {
        Stop();
        loaded = film;
        screen = film.Copy(SceneObject);
        screen.AddComponent<Mask>();
        Fit(screen.Rect);
        length = screen.GetComponent<Film>()?.length ?? 0;
        parts.AddRange(screen.GetComponentsBelow<IFilmed>(inactiveToo: true));
        Time = 0;
    }

    private void Fit(RectTransform film)
    {
        var room = SceneObject.Rect.Size / film.Size;
        film.LocalScale = new Vector2(MathF.Min(room.X, room.Y * MostHeight));
    }
}
