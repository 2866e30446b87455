using static KeepTheLamp.PlayerCommandArgBD;

namespace KeepTheLamp;

/// <summary>Begins the hero's next command. Without one he stands still.</summary>
public sealed class PlayerPopNextCommandBD : HeroTask
{
    public PlayerBrainBD brain;

    /// <summary>Gets the pose of the hero's arms: for empty hands, for a blow, for a pistol or for a rifle.</summary>
    public Shared<int> weaponType;

    private readonly PlayerCommandArgBD idle = new() { commandType = COMMAND_TYPE.IDEL };

    // Remembered, so that the weapon is looked up only when it has changed: the joystick gives a command in every frame.
    private ItemVo? weaponVo;
    private MetaWeaponInfo? weaponMeta;

    public static MetaWeaponInfo? GetCurrentWeaponMeta() => Current.Player.WeaponInHand is { } weapon
        ? MetaWeaponInfo.Of(weapon.metaID)
        : MetaWeaponInfo.Of(GlobalConfig.WEAPON_HAND_META)?.WithFistFactors(MetaDifficultyConfig.instance.CurDiffInfo);

    public static int GetWeaponReformLv() => Current.Player.WeaponInHand?.reformLv ?? 0;

    protected override TreeStatus OnUpdate()
    {
        var command = holder.CurrentCommand = brain.PopAndRunNextCommand() ?? idle;
        Arm(command);
        weaponType.Value = GlobalConfig.IsStoryMode ? HeroMgr.Instance.GetCurWeaponInfo()!.actionType : (int)command.weaponMeta!.weaponType;
        if (DFGameMgr.Instance.havePickUpItem) weaponType.Value = PlayerObjectHolder.CarryingPose;
        if (command.commandType != COMMAND_TYPE.ATTACK) GameVariable.IsAttackFinish = true;
        return TreeStatus.Success;
    }

    private void Arm(PlayerCommandArgBD command)
    {
        var held = Current.Player.WeaponInHand;
        if (weaponMeta == null || held != weaponVo) (weaponVo, weaponMeta) = (held, GetCurrentWeaponMeta());

        var (id, level, reforms) = (weaponMeta!.Name, GetWeaponReformLv(), ReformConfig.Instance);
        (command.weaponVo, command.weaponMeta, command.weaponReformLv) = (held, weaponMeta, level);
        command.weaponATKMultiple = reforms.GetWeaponAttackMultiple(id, level);
        command.weaponRangeMultiple = reforms.GetWeaponRangeMultiple(id, level);
        command.weaponCriticalMultiple = reforms.GetWeaponCriticalMultiple(id, level);
    }
}
