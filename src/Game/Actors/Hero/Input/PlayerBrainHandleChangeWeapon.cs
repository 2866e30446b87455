namespace KeepTheLamp;

/// <summary>Makes the hero change to the chosen weapon, or to his fists when one breaks.</summary>
public sealed class PlayerBrainHandleChangeWeapon(PlayerBrainBD brain) : PlayerBrainHandler(brain)
{
    public override void Initialize()
    {
        Listen(Notify.On<int>(NotifyConfig.GAME_TAP_UI_WEAPON_ICON), OnTapUIWeaponIcon);
        Listen(Notify.On(NotifyConfig.PLAYER_VO_USE_WEAPON_CHANGE), PushChangeWeaponCommand);
        if (GlobalConfig.IsStoryMode) Listen(DelegateMgr.Instance.changeWeapon, PushChangeWeaponCommand);
    }

    private void OnTapUIWeaponIcon(int slot)
    {
        var player = Current.Player;
        if (slot == player.selectWeaponIndex) return;

        player.selectWeaponIndex = slot;
        PushChangeWeaponCommand();
        DelegateMgr.Instance.updateOldWeaponInfo.Send();
    }

    private void PushChangeWeaponCommand() => Brain.ChangeWeapon(resumesLater: true);
}
