namespace KeepTheLamp.Engine.Trees;

/// <summary>
/// Runs all its branches at the same time, each once. It ends with the first branch and gives its answer; the others are aborted then.
/// </summary>
internal sealed class Parallel : TreeTask
{
    private bool[] isOver;

    protected override void OnAwake() => isOver = new bool[Children.Length];

    protected override void OnStart() => Array.Clear(isOver);

    protected override TreeStatus OnUpdate()
    {
        var status = Children[0].Tick();
        for (var i = 1; i < Children.Length; i++)
        {
            if (status != TreeStatus.Running) Children[i].Abort();
            else if (!isOver[i]) isOver[i] = Children[i].Tick() != TreeStatus.Running;
        }
        return status;
    }
}
