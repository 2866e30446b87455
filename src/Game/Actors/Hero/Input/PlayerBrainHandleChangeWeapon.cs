namespace KeepTheLamp;

/// <summary>Has the hero take up the weapon that was chosen, or his fists when it breaks.</summary>
public sealed class PlayerBrainHandleChangeWeapon(PlayerBrainBD brain) : PlayerBrainHandler(brain)
{
    public override void Initialize()
    {
        Notify.AddListener<int>(NotifyConfig.GAME_TAP_UI_WEAPON_ICON, OnTapUIWeaponIcon);
        Notify.AddListener(NotifyConfig.PLAYER_VO_USE_WEAPON_CHANGE, PushChangeWeaponCommand);
        if (GlobalConfig.IsStoryMode) DelegateMgr.Instance.changeWeapon += PushChangeWeaponCommand;
    }

    public override void Dispose()
    {
        Notify.RemoveListener<int>(NotifyConfig.GAME_TAP_UI_WEAPON_ICON, OnTapUIWeaponIcon);
        Notify.RemoveListener(NotifyConfig.PLAYER_VO_USE_WEAPON_CHANGE, PushChangeWeaponCommand);
        DelegateMgr.Instance.changeWeapon -= PushChangeWeaponCommand;
    }

    private void OnTapUIWeaponIcon(int slot)
    {
        var player = Current.Player;
        if (slot == player.selectWeaponIndex) return;

        player.selectWeaponIndex = slot;
        PushChangeWeaponCommand();
        DelegateMgr.Instance.updateOldWeaponInfo?.Invoke();
    }

    private void PushChangeWeaponCommand() => Brain.ChangeWeapon(isCaheRuningCommand: true);
}
