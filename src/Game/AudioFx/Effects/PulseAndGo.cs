namespace KeepTheLamp;

/// <summary>Lights up a few times and is gone: a warning that nobody has to close.</summary>
public sealed class PulseAndGo : Component
{
    public int pulses = 3;

    /// <summary>For one of them.</summary>
    public float seconds = 0.8f;

    protected override void OnStart()
    {
        var group = GetComponent<CanvasGroup>()!;
        group.alpha = 0f;
        group.TweenAlpha(1f, seconds / 2f)
            .Ease(Ease.InOutSine)
            .Rounds(2 * pulses, swingBack: true)
            .Unscaled()
            .Then(SceneObject.Destroy);
    }
}
