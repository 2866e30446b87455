namespace KeepTheLamp;

/// <summary>Shows how long one of the dead stays confused by the hero's smell.</summary>
public sealed class ConfusedBar : Component
{
    public Transform progressBar;
    public SelfDestoryable selfDestoryable;

    private Transform? followActor;

    public void SetFloowActor(Transform actorTransform) => followActor = actorTransform;

    public void SetProgress(float fillAmount) => progressBar.LocalScale = new Vector2(Math.Clamp(fillAmount, 0, 1), 1);

    public void CallToDestory() => selfDestoryable.CallToDestory();

    protected override void OnActive() => SetProgress(0);

    // The bar is mirrored with its actor. Taking over his scale mirrors it back, so it always fills the same way.
    protected override void OnLateFrame()
    {
        if (followActor != null) Transform.LocalScale = followActor.LocalScale;
    }
}
