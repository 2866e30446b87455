namespace KeepTheLamp;

/// <summary>Lets an actor flash in red when it is hit.</summary>
public sealed class RedFlash
{
    private const float BlinkSeconds = 0.1f;
    private const int Blinks = 3;

    /// <summary>The colour is multiplied with those of the actor. A pure red would make it too dark to be seen.</summary>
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
