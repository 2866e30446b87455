namespace KeepTheLamp;

/// <summary>An animation has reported something since this was first asked. After a yes it listens afresh.</summary>
public sealed class HasReceivedAnimationEvent : TreeTask
{
    public AnimationConfig.EVENT eventKey;

    private bool isListening;
    private bool eventReceived;

    protected override void OnAwake() => Tree.RegisterEvent(Enum.GetName(eventKey)!, () => eventReceived |= isListening);

    protected override void OnStart() => isListening = true;

    protected override TreeStatus OnUpdate() => SuccessIf(eventReceived);

    protected override void OnEnd()
    {
        if (eventReceived) OnBehaviorComplete();
    }

    protected override void OnBehaviorComplete() => isListening = eventReceived = false;
}
