namespace KeepTheLamp.Engine;

/// <summary>
/// Runs a tree file for its object, one tick a frame, after every <c>OnFrame</c>. Switching it off aborts what runs; switching it on
/// begins at the root again. Variables and event handlers outlast both.
/// </summary>
public sealed partial class BehaviorTree : Component
{
    public ExternalTree? tree;

    private TreeTask? root;
    private bool isTicking;
    private bool isUnderWay;
    private bool hasFinished;

    /// <summary>Switched off in the middle of its own tick.</summary>
    internal bool IsStopping { get; private set; }

    /// <summary>Sets the tasks up now, for whoever can't wait until the tree starts. Only the first call counts.</summary>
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
