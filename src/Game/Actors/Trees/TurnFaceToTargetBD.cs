namespace KeepTheLamp;

/// <summary>Turns the actor to the target of its command.</summary>
public sealed class TurnFaceToTargetBD : ActorTask<ActorBTObjectHolderBasic>
{
    protected override TreeStatus OnUpdate()
    {
        var x = holder.actorCommand!.TargetPosV3.X;
        if (x != Transform.Position.X) holder.TurnTo(x);
        return TreeStatus.Success;
    }
}
