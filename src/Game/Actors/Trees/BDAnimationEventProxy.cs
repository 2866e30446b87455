namespace KeepTheLamp;

/// <summary>Passes on to an actor's tree what his animations report.</summary>
public sealed class BDAnimationEventProxy : Component
{
    private BehaviorTree? mBT;

    public void OnReceiveAnimationEvent(AnimationConfig.EVENT happened)
    {
        if (mBT != null) mBT.SendEvent(Enum.GetName(happened)!);
    }

    /// <summary>For what happens sooner in the story mode. The other modes don't hear it.</summary>
    public void OnReceiveAnimationEventNew(AnimationConfig.EVENT happened)
    {
        if (GlobalConfig.IsStoryMode) OnReceiveAnimationEvent(happened);
    }

    protected override void OnCreate() => mBT = GetComponent<BehaviorTree>();
}
