namespace KeepTheLamp.Engine;

/// <summary>
/// One node of a behaviour tree: an action, or a condition, which answers at once. Tree files name it by its class and set its
/// public fields. It lives as long as its tree, so what it remembers carries over from one run to the next.
/// </summary>
public abstract class TreeTask
{
    private bool isRunning;

    public BehaviorTree Tree { get; internal set; }

    public SceneObject SceneObject => Tree.SceneObject;

    public Transform Transform => Tree.Transform;

    internal TreeTask? Parent { get; set; }

    internal TreeTask[] Children { get; set; } = [];

    /// <summary>
    /// True within the condition of a <see cref="Trees.Watch"/>: the task is asked again and again, and ends only together with the watch.
    /// </summary>
    internal bool IsWatched { get; set; }

    /// <summary>
    /// How many <see cref="Trees.Firm"/> tasks are running below this one. While there are any, it doesn't abort its branch.
    /// </summary>
    internal int FirmBelow { get; set; }

    public T? GetComponent<T>() where T : class => Tree.GetComponent<T>();

    protected static TreeStatus SuccessIf(bool isSo) => isSo ? TreeStatus.Success : TreeStatus.Failure;

    /// <summary>Called once, when the tree is set up, in the order of the file. All fields are set by now.</summary>
    protected virtual void OnAwake() { }

    /// <summary>Called each time the task begins to run, just before its first tick.</summary>
    protected virtual void OnStart() { }

    protected abstract TreeStatus OnUpdate();

    /// <summary>Called when the task has succeeded or failed, or is aborted.</summary>
    protected virtual void OnEnd() { }

    /// <summary>Called when the whole tree has finished or is switched off, whether this task ran or not.</summary>
    protected virtual void OnBehaviorComplete() { }

    private protected virtual void OnAbort() { }

    internal void Wake()
    {
        Guard.Run(this, static task => task.OnAwake());
        foreach (var child in Children) child.Wake();
    }

    internal TreeStatus Tick()
    {
        // A task has switched its own tree off: nothing further runs, and what is running is aborted after this tick.
        if (Tree.IsStopping) return TreeStatus.Running;

        var status = Answer();
        if (status != TreeStatus.Running && !IsWatched) End();
        return status;
    }

    /// <summary>The answer alone, without <see cref="OnStart"/> and <see cref="OnEnd"/>.</summary>
    internal TreeStatus Ask() => OnUpdate();

    /// <summary>Ends this task and all running tasks below it, the innermost first.</summary>
    internal void Abort()
    {
        foreach (var child in Children) child.Abort();
        if (!isRunning) return;
        Guard.Run(this, static task => task.OnAbort());
        End();
    }

    internal virtual void Complete()
    {
        foreach (var child in Children) child.Complete();
        Guard.Run(this, static task => task.OnBehaviorComplete());
    }

    // A faulty task fails, so that its actor goes on to something else.
    private TreeStatus Answer()
    {
        try
        {
            if (!isRunning)
            {
                isRunning = true;
                OnStart();
            }
            var status = OnUpdate();
            return status == TreeStatus.Inactive ? TreeStatus.Failure : status;
        }
        catch (Exception fault)
        {
            Log.Exception(fault);
            foreach (var child in Children) child.Abort();
            return TreeStatus.Failure;
        }
    }

    private void End()
    {
        isRunning = false;
        Guard.Run(this, static task => task.OnEnd());
    }
}
