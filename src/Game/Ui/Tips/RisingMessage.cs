namespace KeepTheLamp;

/// <summary>A short message that rises, vanishes and goes back to its pool. It goes on while the game is paused.</summary>
public abstract class RisingMessage : Component
{
    public float seconds = 1;

    /// <summary>Three units of the world, as the interface is seen through its camera.</summary>
    public float height = 144;

    protected void Rise(float delay)
    {
        SceneObject.SetActive(false);
        Transform.KillTweens();
        Transform.TweenLocalPosition(Transform.LocalPosition + new Vector2(0, height), seconds).Unscaled().Delay(delay)
            .Begins(() => SceneObject.SetActive(true))
            .Then(() => GeneralUtils.QBRecylseToPool(SceneObject));
    }
}
