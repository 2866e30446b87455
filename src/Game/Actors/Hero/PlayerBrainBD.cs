using static KeepTheLamp.PlayerCommandArgBD;

namespace KeepTheLamp;

/// <summary>
/// Holds the hero's commands, and decides which new ones he accepts. As a condition of his tree, it succeeds once for each accepted
/// command.
/// </summary>
public sealed class PlayerBrainBD : TreeTask
{
    /// <summary>For how long a search ignores the joystick, which is often still pushed when the next key is pressed.</summary>
    private const float StickIgnoredSeconds = 0.25f;

    // The last command runs first.
    private readonly List<PlayerCommandArgBD> waitingCommands = [];
    private PlayerCommandArgBD? runningCommand;
    private double currentSince;
    private bool hasNewCommand;

    // Kept apart from the others, so that it is never dropped: the hero can't attack until it has run.
    private PlayerCommandArgBD? weaponChange;

    public PlayerObjectHolder bodyObjectHolder { get; private set; }

    /// <summary>The enemy that the player has tapped, while the hero fights it.</summary>
    public SceneObject? mLastClickObject { get; set; }

    public bool HasJustBegunToExplore => NextInStack is { commandType: COMMAND_TYPE.EXPLORE }
        || (runningCommand is { commandType: COMMAND_TYPE.EXPLORE } && Time.Now - currentSince < StickIgnoredSeconds);

    private PlayerCommandArgBD? NextInStack => waitingCommands.Count > 0 ? waitingCommands[^1] : null;

    /// <summary>Whether the hero is walking to this thing or searching it.</summary>
    public bool IsExploring(SceneObject thing) => NextInStack == null && runningCommand?.searchItemGo == thing;

    /// <summary>Gives the hero a new command and drops those that wait. A blow that has begun is finished first.</summary>
    /// <param name="resumesLater">Whether he goes on with the present command afterwards.</param>
    public void PushNewCommand(PlayerCommandArgBD newCommand, bool resumesLater)
    {
        if (!CheckCanExe(newCommand)) return;

        SetNewCommand();
        if (resumesLater && runningCommand != null) waitingCommands.Add(runningCommand);
        if (newCommand.commandType == COMMAND_TYPE.CHANGE_WEAPON)
        {
            weaponChange = newCommand;
            GameVariable.IsChangeWeaponFinish = false;
        }
        else
        {
            waitingCommands.Add(newCommand);
        }
    }

    /// <summary>
    /// Whether the hero accepts a command now. He finishes throwing, eating and reloading first, and doesn't flinch during a blow. A gun
    /// that fires automatically is stopped by any other command.
    /// </summary>
    public bool CheckCanExe(PlayerCommandArgBD newCommand)
    {
        if (newCommand.IsContinueHit && NextInStack is { IsContinueHit: false }) return false;
        if (NeedsFreeHands(newCommand)) return !FillsHands(runningCommand) && !FillsHands(NextInStack);
        return newCommand.commandType != COMMAND_TYPE.BEATEN || runningCommand?.commandType != COMMAND_TYPE.ATTACK;
    }

    /// <summary>Drops the commands that wait, and lets the tree look for a new one.</summary>
    public void SetNewCommand()
    {
        hasNewCommand = true;
        waitingCommands.Clear();
    }

    /// <summary>Makes the hero stop, also after something that he has to finish first.</summary>
    public void Stop()
    {
        waitingCommands.RemoveAll(waiting => waiting.commandType == COMMAND_TYPE.MOVE);
        PushNewCommand(Move(Transform.Position), resumesLater: false);
    }

    public void ChangeWeapon(bool resumesLater) =>
        PushNewCommand(new PlayerCommandArgBD { commandType = COMMAND_TYPE.CHANGE_WEAPON }, resumesLater);

    public PlayerCommandArgBD? PopAndRunNextCommand()
    {
        (runningCommand, currentSince) = (GetNextComand(), Time.Now);
        if (weaponChange == null && runningCommand != null) waitingCommands.RemoveAt(waitingCommands.Count - 1);
        weaponChange = null;
        if (runningCommand?.currentAttackTarget != mLastClickObject) mLastClickObject = null;
        return runningCommand;
    }

    public PlayerCommandArgBD? GetNextComand() => weaponChange ?? NextInStack;

    public int GetCommandStackCount() => waitingCommands.Count + (weaponChange == null ? 0 : 1);

    protected override void OnAwake()
    {
        bodyObjectHolder = GetComponent<PlayerObjectHolder>()!;
        bodyObjectHolder.Initialize();
        bodyObjectHolder.BrainBD = this;

        PlayerBrainHandler[] handlers =
        [
            new PlayerBrainHandleChangeWeapon(this), new PlayerBrainHandleEatOrThrowItem(this), new PlayerBrainHandleVoPropertyChange(this),
            new PlayerBrainHandleSimpleMove(this), new PlayerBrainHandleSearchItem(this), new PlayerBrainHandleAttackZombie(this),
        ];
        foreach (var handler in handlers) handler.Initialize();
        new PlayerBeatenHandler(this).Initialize();

        bodyObjectHolder.Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.IN_GAME_NOTIFY_PLAYER_DIED), OnReceivePlayerDiedNotify);
        ChangeWeapon(resumesLater: false);
    }

    protected override TreeStatus OnUpdate()
    {
        var hasNews = hasNewCommand;
        hasNewCommand = false;
        return SuccessIf(hasNews);
    }

    private static bool FillsHands(PlayerCommandArgBD? command) =>
        command?.commandType is COMMAND_TYPE.THROW_ITEM or COMMAND_TYPE.USE_ITEM or COMMAND_TYPE.RELOAD;

    private static bool NeedsFreeHands(PlayerCommandArgBD command) =>
        command.commandType is COMMAND_TYPE.ATTACK or COMMAND_TYPE.MOVE or COMMAND_TYPE.EXPLORE;

    private void OnReceivePlayerDiedNotify() => SceneObject.Destroy();
}
