namespace KeepTheLamp.Engine.Trees;

/// <summary>Asks a condition that stands elsewhere in the tree: for one that remembers something, and so can't stand twice.</summary>
internal sealed class Ask : TreeTask
{
    public TreeTask task;

    protected override TreeStatus OnUpdate() => task.Ask();
}
