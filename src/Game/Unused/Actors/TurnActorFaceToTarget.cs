namespace KeepTheLamp;

/// <summary>Turns the actor to the aim.</summary>
public class TurnActorFaceToTarget : AimedTask
{
    protected override TreeStatus OnUpdate()
    {
        if (Aim is not { } aim) return TreeStatus.Failure;
        BDUtils.Turn(Actor.Transform, Facing, aim.X);
        return TreeStatus.Success;
    }
}
