namespace KeepTheLamp.Engine;

/// <summary>Shows films, as large as they fit into its rectangle.</summary>
public sealed class FilmPlayer : Component, IOnCanvas
{
    // Sound goes out in small portions, and following each of them would make the picture tremble.
    private const float Noticeable = 0.1f;

    /// <summary>A template with a <see cref="Film"/>.</summary>
    public ObjectTemplate? clip;

    /// <summary>What sounds with it. A machine that is too slow leaves out pictures, but they don't fall behind the sound.</summary>
    public AudioSource? sound;

    private readonly List<IFilmed> parts = [];
    private ObjectTemplate? loaded;
    private SceneObject? screen;
    private float length;
    private float now;

    /// <summary>Once for each time that a film has run to its end; its last picture stays.</summary>
    public readonly Signal Ended = new();

    public bool IsPlaying { get; private set; }

    /// <summary>In seconds.</summary>
    public float Time
    {
        get => now;
        set
        {
            now = value;
            foreach (var part in parts) part.Show(now);
        }
    }

    /// <summary>Goes on from its time; another film begins anew.</summary>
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
        (screen, loaded) = (null, null);
        parts.Clear();
    }

    protected override void OnFrame()
    {
        if (screen != null) Fit(screen.Rect);
        if (!IsPlaying) return;
        var next = now + Engine.Time.Delta;
        if (sound != null && sound.Heard > next + Noticeable) next = sound.Heard;
        Time = MathF.Min(next, length);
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
        film.LocalScale = new Vector2(MathF.Min(room.X, room.Y));
    }
}
