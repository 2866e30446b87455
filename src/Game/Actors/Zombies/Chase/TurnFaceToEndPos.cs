namespace KeepTheLamp;

/// <summary>Turns the zombie to the end of its patrol.</summary>
public sealed class TurnFaceToEndPos : ActorTask<ZombieObjectHolder>
{
    protected override TreeStatus OnUpdate()
    {
        var patrol = holder.CurrentCommand!;
        holder.TurnTo(patrol.patrolRyange[patrol.patrolIndex].X);
        return TreeStatus.Success;
    }
}
