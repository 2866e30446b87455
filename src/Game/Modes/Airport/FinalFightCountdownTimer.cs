namespace KeepTheLamp;

/// <summary>The panel over the airport fight. The fight has no time limit, so it shows no time.</summary>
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
