namespace KeepTheLamp.Engine;

/// <summary>
/// Decides what an actor does: runs a tree file, one tick a frame, after every <c>OnFrame</c>. Switching it off aborts what runs;
/// switching it on begins at the root again. Variables and event handlers outlast both.
/// </summary>
public sealed partial class BehaviorTree : Component
{
    public ExternalTree? tree;

    private TreeTask? root;
    private bool isTicking;
    private bool isUnderWay;
    private bool hasFinished;

    /// <summary>True when one of the tree's own tasks has switched the tree off, until the tick is over.</summary>
    internal bool IsStopping { get; private set; }

    /// <summary>Makes the tasks now instead of when the tree starts. Only the first call does anything.</summary>
    public void Wake()
    {
        if (root != null || tree == null) return;
        root = tree.MakeTasks(this);
        root.Wake();
    }

    protected override void OnActive() => hasFinished = false;

    protected override void OnStart() => Wake();

    protected override void OnInactive()
    {
        if (isTicking) IsStopping = true;
        else Stop();
    }

    internal void Tick()
    {
        if (root == null || hasFinished) return;

        isUnderWay = isTicking = true;
        var status = root.Tick();
        isTicking = false;
        if (status == TreeStatus.Running && !IsStopping) return;

        hasFinished = !IsStopping;
        IsStopping = false;
        Stop();
    }

    private void Stop()
    {
        if (!isUnderWay) return;
        isUnderWay = false;
        root!.Abort();
        root.Complete();
    }
}
