namespace KeepTheLamp;

/// <summary>Lets the actor walk towards the aim until the tree does something else.</summary>
public sealed class KeepMoveActor : TurnActorFaceToTarget
{
    protected override TreeStatus OnUpdate()
    {
        var body = Actor.GetComponent<Body>();
        if (body == null) Log.Warning("Rigidbody2D is null");
        if (body == null || base.OnUpdate() == TreeStatus.Failure) return TreeStatus.Failure;
        body.Velocity = Facing * vo.Value!.moveSpeedX;
        return TreeStatus.Running;
    }
}
