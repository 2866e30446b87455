namespace KeepTheLamp;

/// <summary>Makes a patrol turn round a little before its end, each time at another place.</summary>
public sealed class ChangeEndPos : ActorTask<ZombieObjectHolder>
{
    private float turnDistance = 1;

    protected override TreeStatus OnUpdate()
    {
        var patrol = holder.CurrentCommand!;
        var ends = patrol.patrolRyange;
        if (Math.Abs(Transform.Position.X - ends[patrol.patrolIndex].X) < turnDistance)
        {
            patrol.patrolIndex = 1 - patrol.patrolIndex;
            turnDistance = Dice.Range(1f, Math.Abs(ends[1].X - ends[0].X) / 2);
        }
        return TreeStatus.Success;
    }
}
