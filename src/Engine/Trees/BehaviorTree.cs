namespace KeepTheLamp.Engine;

/// <summary>
/// Runs a tree file for its object, one tick a frame, after every <c>OnFrame</c>. Switching it off aborts what runs; switching it on
/// begins at the root again. Variables and event handlers outlast both.
/// </summary>
public sealed partial class BehaviorTree : Component
{
    private static readonly StepList ticking = new(component => ((BehaviorTree)component).Tick());

    public ExternalTree? tree;

    private TreeTask? root;
    private bool isTicking;
    private bool isUnderWay;

    /// <summary>Switched off in the middle of its own tick.</summary>
    internal bool IsStopping { get; private set; }

    /// <summary>Sets the tasks up now, for whoever can't wait until the tree starts. Only the first call counts.</summary>
    public void Wake()
    {
        if (root != null || tree == null) return;
        root = tree.MakeTasks(this);
        root.Wake();
    }

    protected override void OnActive()
    {
        if (root != null) ticking.Add(this);
    }

    protected override void OnStart()
    {
        Wake();
        if (IsActive && root != null) ticking.Add(this);
    }

    protected override void OnInactive()
    {
        if (isTicking) IsStopping = true;
        else Stop();
    }

    internal static void TickAll() => ticking.Run();

    internal static void ForgetAll() => ticking.Clear();

    private void Tick()
    {
        isUnderWay = isTicking = true;
        var status = root!.Tick();
        isTicking = false;
        if (status == TreeStatus.Running && !IsStopping) return;

        var wasSwitchedOnAgain = IsStopping && IsActive;
        IsStopping = false;
        Stop();
        if (wasSwitchedOnAgain && IsActive) ticking.Add(this);
    }

    private void Stop()
    {
        ticking.Remove(this);
        if (!isUnderWay) return;
        isUnderWay = false;
        root!.Abort();
        root.Complete();
    }
}
