namespace KeepTheLamp;

/// <summary>A burst of light over a thing that has just become better.</summary>
public sealed class Sparkle : Component
{
    private const float BurstSeconds = 0.5f;

    public CanvasGroup light;

    /// <summary>The object that jumps with each burst.</summary>
    public Transform thing;

    /// <summary>Plays bursts for so many seconds, but at least one.</summary>
    public void Play(float seconds = 0)
    {
        Stop();
        for (var delay = 0f; delay == 0 || delay < seconds; delay += BurstSeconds) After(delay, Burst);
    }

    public void Stop()
    {
        StopRoutines();
        foreach (var part in (ReadOnlySpan<Component>)[light, light.Transform, thing]) part.KillTweens();
        (light.alpha, thing.LocalScale) = (0, Vector2.One);
    }

    protected override void OnActive() => Stop();

    private void Burst()
    {
        light.alpha = 1;
        light.Transform.LocalScale = new Vector2(0.5f);
        thing.LocalScale = new Vector2(1.2f);
        light.TweenAlpha(0, BurstSeconds * 0.9f).Ease(Ease.InQuad);
        light.Transform.TweenScale(1.4f, BurstSeconds * 0.9f);
        thing.TweenScale(1, BurstSeconds * 0.6f).Ease(Ease.OutBack);
    }
}
