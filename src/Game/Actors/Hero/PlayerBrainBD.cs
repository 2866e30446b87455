using static KeepTheLamp.PlayerCommandArgBD;

namespace KeepTheLamp;

/// <summary>Takes or refuses what the hero is asked to do. As a condition it succeeds once for each command that it took.</summary>
public sealed class PlayerBrainBD : TreeTask
{
    private readonly Stack<PlayerCommandArgBD> mPlayerCommandStack = [];
    private readonly List<PlayerBrainHandler> handlers = [];
    private PlayerCommandArgBD? mCurrentCommand;
    private bool mIsHaveNewCommand;

    // It waits apart from the others and is never forgotten: nobody can attack until it has run.
    private PlayerCommandArgBD? weaponChange;

    public PlayerObjectHolder bodyObjectHolder { get; private set; }

    /// <summary>The enemy that the player has clicked, for as long as the hero is after it.</summary>
    public SceneObject? mLastClickObject { get; set; }

    /// <summary>Whatever was waiting is forgotten. During an attack, most commands only end it.</summary>
    /// <param name="isCaheRuningCommand">Afterwards he goes on with what he is doing now.</param>
    public void PushNewCommand(PlayerCommandArgBD newCommand, bool isCaheRuningCommand)
    {
        if (!CheckCanExe(newCommand)) return;

        SetNewCommand();
        if (isCaheRuningCommand && mCurrentCommand != null) mPlayerCommandStack.Push(mCurrentCommand);

        if (newCommand.commandType == COMMAND_TYPE.CHANGE_WEAPON)
        {
            weaponChange = newCommand;
            GameVariable.IsChangeWeaponFinish = false;
        }
        else if (isCaheRuningCommand || newCommand.IsContinueHit || Tools.Instance.CheckIsAttackFinish(bodyObjectHolder))
        {
            mPlayerCommandStack.Push(newCommand);
        }
    }

    /// <summary>He finishes throwing, eating and reloading before he goes anywhere, and doesn't flinch while he strikes.</summary>
    public bool CheckCanExe(PlayerCommandArgBD newCommand) => mCurrentCommand?.commandType switch
    {
        COMMAND_TYPE.THROW_ITEM or COMMAND_TYPE.USE_ITEM or COMMAND_TYPE.RELOAD => !NeedsFreeHands(newCommand),
        COMMAND_TYPE.ATTACK => newCommand.commandType != COMMAND_TYPE.BEATEN,
        _ => true,
    };

    public void SetNewCommand()
    {
        mIsHaveNewCommand = true;
        mPlayerCommandStack.Clear();
    }

    /// <summary>He stays where he is, also after whatever he has to finish first.</summary>
    public void Stop()
    {
        if (mPlayerCommandStack.TryPeek(out var next) && next.commandType == COMMAND_TYPE.MOVE) mPlayerCommandStack.Pop();
        PushNewCommand(Move(Transform.Position), isCaheRuningCommand: false);
    }

    public void ChangeWeapon(bool isCaheRuningCommand) =>
        PushNewCommand(new PlayerCommandArgBD { commandType = COMMAND_TYPE.CHANGE_WEAPON }, isCaheRuningCommand);

    public PlayerCommandArgBD? PopAndRunNextCommand()
    {
        mCurrentCommand = weaponChange ?? (mPlayerCommandStack.TryPop(out var next) ? next : null);
        weaponChange = null;
        if (mCurrentCommand?.currentAttackTarget != mLastClickObject) mLastClickObject = null;
        return mCurrentCommand;
    }

    public PlayerCommandArgBD? GetNextComand() => weaponChange ?? (mPlayerCommandStack.TryPeek(out var next) ? next : null);

    public int GetCommandStackCount() => mPlayerCommandStack.Count + (weaponChange == null ? 0 : 1);

    /// <summary>From now on he hears no key and no tap.</summary>
    public void Dispose()
    {
        if (handlers.Count == 0) return;

        foreach (var handler in handlers) handler.Dispose();
        handlers.Clear();
        QuillBoxFacade.NOTIFY.RemoveListener(NotifyConfig.IN_GAME_NOTIFY_PLAYER_DIED, OnReceivePlayerDiedNotify);
    }

    protected override void OnAwake()
    {
        bodyObjectHolder = GetComponent<PlayerObjectHolder>()!;
        bodyObjectHolder.Initialize();
        bodyObjectHolder.BrainBD = this;

        handlers.AddRange(
            new PlayerBrainHandleChangeWeapon(this), new PlayerBrainHandleEatOrThrowItem(this), new PlayerBrainHandleVoPropertyChange(this),
            new PlayerBrainHandleSimpleMove(this), new PlayerBrainHandleSearchItem(this), new PlayerBrainHandleAttackZombie(this));
        foreach (var handler in handlers) handler.Initialize();
        new PlayerBeatenHandler(this).Initialize();

        QuillBoxFacade.NOTIFY.AddListener(NotifyConfig.IN_GAME_NOTIFY_PLAYER_DIED, OnReceivePlayerDiedNotify);
        ChangeWeapon(isCaheRuningCommand: false);
    }

    protected override TreeStatus OnUpdate()
    {
        var hasNews = mIsHaveNewCommand;
        mIsHaveNewCommand = false;
        return SuccessIf(hasNews);
    }

    private static bool NeedsFreeHands(PlayerCommandArgBD command) =>
        command.commandType is COMMAND_TYPE.ATTACK or COMMAND_TYPE.MOVE || command.searchItem is SceneChestBox;

    private void OnReceivePlayerDiedNotify()
    {
        Dispose();
        SceneObject.Destroy();
    }
}
