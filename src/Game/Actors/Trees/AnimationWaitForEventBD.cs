namespace KeepTheLamp;

/// <summary>Waits for an event of the present animation, such as the moment of a hit.</summary>
public sealed class AnimationWaitForEventBD : TreeTask
{
    public AnimationConfig.EVENT eventKey;

    /// <summary>After so many seconds it succeeds without the event; 0 waits for ever.</summary>
    public int maxWaitTime;

    private bool hasHappened;
    private double began;

    protected override void OnAwake() => Tree.RegisterEvent(eventKey.ToString(), () => hasHappened = true);

    protected override void OnStart() => (hasHappened, began) = (false, Time.Now);

    protected override TreeStatus OnUpdate() =>
        hasHappened || (maxWaitTime > 0 && Time.Now - began >= maxWaitTime) ? TreeStatus.Success : TreeStatus.Running;
}
