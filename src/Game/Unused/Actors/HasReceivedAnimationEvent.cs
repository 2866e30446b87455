namespace KeepTheLamp;

/// <summary>Succeeds once an animation has sent an event since this task was first asked. Then it waits for the next event.</summary>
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
