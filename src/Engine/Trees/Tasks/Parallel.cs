namespace KeepTheLamp.Engine.Trees;

/// <summary>Lasts and answers as its first branch does. The others run beside it, each once, and are aborted when it ends.</summary>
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
