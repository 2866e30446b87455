namespace KeepTheLamp;

/// <summary>Holds a zombie's commands, the newest first. As a condition of its tree, it succeeds once for each new command.</summary>
public sealed class ZombieBrainBD : TreeTask
{
    // A null entry means "be idle again".
    private readonly Stack<ZombieCommandArgBD?> waitingCommands = [];
    private bool hasNewCommand;

    public ZombieObjectHolder objectHolder { get; private set; }

    /// <summary>The present command; null while the zombie is idle.</summary>
    public ZombieCommandArgBD? CurrentCommand { get; set; }

    public void PushNewCommand(ZombieCommandArgBD.COMMAND_TYPE type, SceneObject? aimTarget = null) =>
        PushNewCommand(new ZombieCommandArgBD { commandType = type, aimTarget = aimTarget });

    public void PushNewCommand(ZombieCommandArgBD? newCommand)
    {
        // After the death, only the command that leaves the body is accepted.
        if (objectHolder.IsDead() && newCommand?.commandType != ZombieCommandArgBD.COMMAND_TYPE.DIDE_CHEST) return;
        hasNewCommand = true;
        waitingCommands.Push(newCommand);
    }

    public ZombieCommandArgBD? PopAndRunNextCommand() => CurrentCommand = waitingCommands.TryPop(out var next) ? next : null;

    public void CleanCommandStack() => waitingCommands.Clear();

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
        var hasNews = hasNewCommand;
        hasNewCommand = false;
        return SuccessIf(hasNews);
    }
}
