namespace KeepTheLamp;

/// <summary>
/// Succeeds if a confused zombie is too far behind the hero. The distance to start walking is greater than that to stop, so that it doesn't
/// stop and start all the time.
/// </summary>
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
