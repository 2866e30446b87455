namespace KeepTheLamp;

/// <summary>The small health bar over an actor. It appears when the health changes, and fades soon after.</summary>
public sealed class ActorBloodBar : Component
{
    private const float ShowSeconds = 0.8f;
    private const float FadeSeconds = 0.2f;

    public Sprite bg;

    /// <summary>The filled part. Its pivot is its left end.</summary>
    public Sprite progress;

    private float shownFor = ShowSeconds + FadeSeconds;

    public void Initialize(int now, int max)
    {
        if (max != 0) Fill(now, max);
    }

    public void Show(int now, int max)
    {
        progress.color = DurableProgress.ColorOf(Fill(now, max));
        shownFor = 0;
        Fade();
    }

    protected override void OnActive()
    {
        shownFor = ShowSeconds + FadeSeconds;
        Fade();
    }

    protected override void OnFrame()
    {
        if (!bg.SceneObject.IsActiveSelf) return;
        shownFor += Time.Delta;
        Fade();
    }

    private float Fill(int now, int max)
    {
        var share = max == 0 ? 0 : (float)Math.Max(now, 0) / max;
        progress.Transform.LocalScale = new Vector2(share, 1);
        return share;
    }

    private void Fade()
    {
        var alpha = Math.Clamp(1 - (shownFor - ShowSeconds) / FadeSeconds, 0, 1);
        bg.color = bg.color.WithAlpha(alpha);
        progress.color = progress.color.WithAlpha(alpha);
        bg.SceneObject.SetActive(alpha > 0);
        progress.SceneObject.SetActive(alpha > 0);
    }
}
