namespace KeepTheLamp;

/// <summary>Holds back a wind-up for a moment when a neighbour has just begun his, so that no two move as one.</summary>
public sealed class TakeTurnInCrowd : CrowdTask
{
    private const float SecondsApart = 0.08f;

    protected override TreeStatus OnUpdate()
    {
        foreach (var other in FindNeighbours())
        {
            if (Time.Now - other.TookTurnAt < SecondsApart) return TreeStatus.Running;
        }
        holder.TookTurnAt = Time.Now;
        return TreeStatus.Success;
    }
}
