namespace KeepTheLamp;

/// <summary>Makes a patrol turn round a little before its end, each time at another place.</summary>
public sealed class ChangeEndPos : ActorTask<ZombieObjectHolder>
{
    /// <summary>How far before the end the patrol turns round.</summary>
    private float delta = 1;

    protected override TreeStatus OnUpdate()
    {
        var patrol = holder.CurrentCommand!;
        var ends = patrol.patrolRyange;
        if (Math.Abs(Transform.Position.X - ends[patrol.patrolIndex].X) < delta)
        {
            patrol.patrolIndex = 1 - patrol.patrolIndex;
            delta = Dice.Range(1f, Math.Abs(ends[1].X - ends[0].X) / 2);
        }
        return TreeStatus.Success;
    }
}
