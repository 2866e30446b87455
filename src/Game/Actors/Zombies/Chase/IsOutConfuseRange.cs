namespace KeepTheLamp;

/// <summary>A confused zombie has fallen behind. It sets off later than it stops, so that it doesn't stutter along.</summary>
public sealed class IsOutConfuseRange : ActorTask<ZombieObjectHolder>
{
    private const float StopsAt = 4.5f;
    private const float SetsOffAt = 6;

    protected override TreeStatus OnUpdate()
    {
        if (holder.CurrentCommand is not { } command) return TreeStatus.Failure;
        var target = command.currentAttackTarget;
        var range = holder.IsMoveActorBySpeed ? StopsAt : SetsOffAt;
        return SuccessIf(target == null || Vector2.Distance(Transform.Position, target.Transform.Position) > range);
    }
}
