namespace KeepTheLamp;

/// <summary>Keeps what a zombie is to do, the newest first. As a condition it succeeds once when something new has come.</summary>
public sealed class ZombieBrainBD : TreeTask
{
    // A null entry means "be idle again".
    private readonly Stack<ZombieCommandArgBD?> mAllCommandStack = [];
    private bool mIsHaveNewCommand;

    public ZombieObjectHolder objectHolder { get; private set; }

    /// <summary>None while it is idle.</summary>
    public ZombieCommandArgBD? CurrentCommand { get; set; }

    public void PushNewCommand(ZombieCommandArgBD.COMMAND_TYPE type, SceneObject? aimTarget = null) =>
        PushNewCommand(new ZombieCommandArgBD { commandType = type, aimTarget = aimTarget });

    public void PushNewCommand(ZombieCommandArgBD? newCommand)
    {
        // Nothing may come between a death and the body that it leaves.
        if (objectHolder.IsDead() && newCommand?.commandType != ZombieCommandArgBD.COMMAND_TYPE.DIDE_CHEST) return;
        mIsHaveNewCommand = true;
        mAllCommandStack.Push(newCommand);
    }

    public ZombieCommandArgBD? PopAndRunNextCommand() => CurrentCommand = mAllCommandStack.TryPop(out var next) ? next : null;

    public void CleanCommandStack() => mAllCommandStack.Clear();

    protected override void OnAwake()
    {
        objectHolder = GetComponent<ZombieObjectHolder>()!;
        objectHolder.Initialize();
        objectHolder.BrainBD = this;
        GetComponent<ZombieBeatenProxy>()!.Initialize(this);
        new ZombieIdelDetectHandler().Initialize(this);
    }

    protected override TreeStatus OnUpdate()
    {
        var hasNews = mIsHaveNewCommand;
        mIsHaveNewCommand = false;
        return SuccessIf(hasNews);
    }
}
