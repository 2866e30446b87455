using static KeepTheLamp.PlayerCommandArgBD;

namespace KeepTheLamp;

/// <summary>Takes or refuses what the hero is asked to do. As a condition it succeeds once for each command that it took.</summary>
public sealed class PlayerBrainBD : TreeTask
{
    private readonly Stack<PlayerCommandArgBD> mPlayerCommandStack = [];
    private PlayerCommandArgBD? mCurrentCommand;
    private bool mIsHaveNewCommand;

    public PlayerObjectHolder bodyObjectHolder { get; private set; }

    /// <summary>Whatever was waiting is forgotten.</summary>
    /// <param name="isCaheRuningCommand">Afterwards he goes on with what he is doing now.</param>
    public void PushNewCommand(PlayerCommandArgBD newCommand, bool isCaheRuningCommand)
    {
        if (!CheckCanExe(newCommand)) return;
        SetNewCommand();
        if (isCaheRuningCommand && mCurrentCommand != null) mPlayerCommandStack.Push(mCurrentCommand);
        else if (!Tools.Instance.CheckIsAttackFinish(bodyObjectHolder) && !newCommand.IsContinueHit) return;

        mPlayerCommandStack.Push(newCommand);
        if (newCommand.commandType == COMMAND_TYPE.CHANGE_WEAPON) GameVariable.IsChangeWeaponFinish = false;
    }

    /// <summary>He finishes throwing, eating and reloading before he walks on, and doesn't flinch while he strikes.</summary>
    public bool CheckCanExe(PlayerCommandArgBD newCommand) => (newCommand.commandType, bodyObjectHolder.CurrentCommand?.commandType) switch
    {
        (COMMAND_TYPE.ATTACK or COMMAND_TYPE.MOVE, COMMAND_TYPE.THROW_ITEM or COMMAND_TYPE.USE_ITEM or COMMAND_TYPE.RELOAD) => false,
        (COMMAND_TYPE.BEATEN, COMMAND_TYPE.ATTACK) => false,
        _ => true,
    };

    public void SetNewCommand()
    {
        mIsHaveNewCommand = true;
        mPlayerCommandStack.Clear();
    }

    public PlayerCommandArgBD? PopAndRunNextCommand() => mCurrentCommand = mPlayerCommandStack.TryPop(out var next) ? next : null;

    public PlayerCommandArgBD? GetNextComand() => mPlayerCommandStack.TryPeek(out var next) ? next : null;

    public int GetCommandStackCount() => mPlayerCommandStack.Count;

    protected override void OnAwake()
    {
        bodyObjectHolder = GetComponent<PlayerObjectHolder>()!;
        bodyObjectHolder.Initialize();
        bodyObjectHolder.BrainBD = this;
    }

    protected override TreeStatus OnUpdate()
    {
        var hasNews = mIsHaveNewCommand;
        mIsHaveNewCommand = false;
        return SuccessIf(hasNews);
    }
}
