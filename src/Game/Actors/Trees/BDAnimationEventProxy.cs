namespace KeepTheLamp;

/// <summary>Sends the events of an actor's animations to its behaviour tree.</summary>
public sealed class BDAnimationEventProxy : Component
{
    private BehaviorTree? tree;

    public void OnReceiveAnimationEvent(AnimationConfig.EVENT happened)
    {
        if (tree != null) tree.SendEvent(Enum.GetName(happened)!);
    }

    /// <summary>For events that come earlier in the story mode. The other modes ignore them.</summary>
    public void OnReceiveAnimationEventNew(AnimationConfig.EVENT happened)
    {
        if (GlobalConfig.IsStoryMode) OnReceiveAnimationEvent(happened);
    }

    protected override void OnCreate() => tree = GetComponent<BehaviorTree>();
}
