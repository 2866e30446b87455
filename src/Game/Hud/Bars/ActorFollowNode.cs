namespace KeepTheLamp;

/// <summary>Carries an actor's bars and bubbles, which go where he goes but don't turn round with him.</summary>
public sealed class ActorFollowNode : Component
{
    public Transform? target;

    protected override void OnStart()
    {
        if (GlobalConfig.IsDefenceNight) Tools.Instance.ChangeLayer(SceneObject, GlobalConfig.LAYER_ACTORUI, cascade: true);
    }

    // Bodies are shown between two fixed steps, so following in those would judder.
    protected override void OnLateFrame()
    {
        if (target == null) SceneObject.Destroy();
        else Transform.Position = target.Position;
    }
}
