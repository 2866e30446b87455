namespace KeepTheLamp;

/// <summary>A warning that pulses a few times and then vanishes.</summary>
public sealed class PulseAndGo : Component
{
    public int pulses = 3;

    /// <summary>The length of one pulse.</summary>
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
