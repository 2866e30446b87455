namespace KeepTheLamp;

/// <summary>Lets an actor blink red.</summary>
public sealed class RedFlash
{
    private const float BlinkSeconds = 0.1f;
    private const int Blinks = 3;

    /// <summary>It multiplies the actor's colours: a pure red would sink him into a dark wall.</summary>
    private static readonly Color red = new(1, 0.42f, 0.34f);

    private Tween? flash;

    public void Play(SceneObject actor)
    {
        if (actor.GetComponentBelow<SortingGroup>() is not { } body) return;

        flash?.Kill();
        body.tint = red;
        flash = new Tween(body, BlinkSeconds, share => body.tint = Color.Lerp(red, Color.White, share))
            .Ease(Ease.InCubic).Rounds(Blinks, swingBack: true);
    }
}
