namespace KeepTheLamp;

/// <summary>Base of tasks that look at the other zombies at the same place.</summary>
public abstract class CrowdTask : ActorTask<ZombieObjectHolder>
{
    private static readonly List<Collider> around = Scenes.ScratchList<Collider>();
    private static readonly List<ZombieObjectHolder> neighbours = Scenes.ScratchList<ZombieObjectHolder>();

    /// <returns>The other zombies that stand there. The list is used again by the next call.</returns>
    protected List<ZombieObjectHolder> FindNeighbours()
    {
        neighbours.Clear();
        Physics.FindAt(Transform.Position, 1 << SceneObject.Layer, around);
        foreach (var body in around)
        {
            var other = body.GetComponent<ZombieObjectHolder>();
            if (other != null && other != holder && !other.IsMoveActorBySpeed) neighbours.Add(other);
        }
        return neighbours;
    }
}
