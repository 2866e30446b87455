namespace KeepTheLamp;

/// <summary>Keeps bars and speech bubbles over an actor. They follow the actor, but aren't mirrored when it turns round.</summary>
public sealed class ActorFollowNode : Component
{
    public Transform? target;

    protected override void OnStart()
    {
        if (GlobalConfig.IsDefenceNight) Tools.Instance.ChangeLayer(SceneObject, GlobalConfig.LAYER_ACTORUI, cascade: true);
    }

    // In the late frame, since actors are drawn between two fixed steps. In a fixed step, this would shake.
    protected override void OnLateFrame()
    {
        if (target == null) SceneObject.Destroy();
        else Transform.Position = target.Position;
    }
}
