namespace KeepTheLamp;

/// <summary>The animation with which a reward appears: it jumps up in a burst of light, and then glows.</summary>
public sealed class RewardShine : Component
{
    public Image burst;
    public Image glow;

    public void Hide()
    {
        foreach (var part in (ReadOnlySpan<Component>)[Transform, burst, burst.Transform, glow]) part.KillTweens();
        Transform.LocalScale = Vector2.Zero;
        burst.Alpha = glow.Alpha = 0;
    }

    public void Pop()
    {
        Transform.TweenScale(1, seconds: 0.3f).Ease(Ease.OutBack).Unscaled();
        burst.Alpha = 1;
        burst.TweenAlpha(0, seconds: 0.45f).Ease(Ease.InQuad).Unscaled();
        burst.Transform.LocalScale = new Vector2(0.6f);
        burst.Transform.TweenScale(1.5f, seconds: 0.45f).Unscaled();
    }

    public void Glow() => glow.TweenAlpha(1, seconds: 0.4f).Unscaled();
}
