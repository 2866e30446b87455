namespace KeepTheLamp;

/// <summary>The bar over a zombie that shows for how long the hero's smell still confuses it.</summary>
public sealed class ConfusedBar : Component
{
    public Transform progressBar;
    public SelfDestoryable selfDestoryable;

    private Transform? followActor;

    public void SetFloowActor(Transform actorTransform) => followActor = actorTransform;

    public void SetProgress(float fillAmount) => progressBar.LocalScale = new Vector2(Math.Clamp(fillAmount, 0, 1), 1);

    public void CallToDestory() => selfDestoryable.CallToDestory();

    protected override void OnActive() => SetProgress(0);

    // The bar is mirrored together with the zombie. Mirroring it again makes it always fill in the same direction.
    protected override void OnLateFrame()
    {
        if (followActor != null) Transform.LocalScale = followActor.LocalScale;
    }
}
