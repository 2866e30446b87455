namespace KeepTheLamp;

/// <summary>A short message that rises, vanishes and goes back to its pool. It goes on while the game is paused.</summary>
public abstract class RisingMessage : Component
{
    private const float Seconds = 1;

    // Three units of the world, as the interface is seen through its camera.
    private const float Height = 144;

    protected void Rise(float delay)
    {
        SceneObject.SetActive(false);
        Transform.KillTweens();
        Transform.TweenLocalPosition(Transform.LocalPosition + new Vector2(0, Height), Seconds).Unscaled().Delay(delay)
            .Begins(() => SceneObject.SetActive(true))
            .Then(() => GeneralUtils.QBRecylseToPool(SceneObject));
    }
}
