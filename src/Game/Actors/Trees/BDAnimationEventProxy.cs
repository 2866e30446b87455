namespace KeepTheLamp;

/// <summary>Sends the events of an actor's animations to its behaviour tree.</summary>
public sealed class BDAnimationEventProxy : Component
{
    private BehaviorTree? mBT;

    public void OnReceiveAnimationEvent(AnimationConfig.EVENT happened)
    {
        if (mBT != null) mBT.SendEvent(Enum.GetName(happened)!);
    }

    /// <summary>For events that come earlier in the story mode. The other modes ignore them.</summary>
    public void OnReceiveAnimationEventNew(AnimationConfig.EVENT happened)
    {
        if (GlobalConfig.IsStoryMode) OnReceiveAnimationEvent(happened);
    }

    protected override void OnCreate() => mBT = GetComponent<BehaviorTree>();
}
