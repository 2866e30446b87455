namespace KeepTheLamp.Engine.Trees;

/// <summary>
/// Gives the answer of a condition that stands elsewhere in the tree. A condition that remembers something needs this, since two copies
/// would remember different things.
/// </summary>
internal sealed class Ask : TreeTask
{
    public TreeTask task;

    protected override TreeStatus OnUpdate() => task.Ask();
}
