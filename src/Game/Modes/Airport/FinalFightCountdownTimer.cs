namespace KeepTheLamp;

/// <summary>A panel that is there for as long as the fight lasts. The fight has no limit, so it shows no time.</summary>
public sealed class FinalFightCountdownTimer : FinalFightListener
{
    public SceneObject wrap;

    protected override void OnCreate() => wrap.SetActive(false);

    protected override void OnFightStart() => wrap.SetActive(true);

    protected override void OnFightEnd()
    {
        wrap.SetActive(false);
        SceneObject.Destroy();
    }
}
