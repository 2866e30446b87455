namespace KeepTheLamp;

/// <summary>Delays an attack for a moment if a neighbour has just begun one, so that zombies don't move in step.</summary>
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
