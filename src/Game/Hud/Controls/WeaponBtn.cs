namespace KeepTheLamp;

/// <summary>The button that puts one of the hero's weapons into his hand, or changes to his fists.</summary>
public sealed class WeaponBtn : Component
{
    /// <summary>The slot; <see cref="PlayerVo.BareHands"/> for the fists.</summary>
    public int weaponIndex;

    public ItemIcon cell;
    public SceneObject wear;
    public Image durableCover;
    public SceneObject selectFrame;

    public void OnClickWeaponBtn()
    {
        if (weaponIndex != PlayerVo.BareHands && Current.Player.weaponList[weaponIndex] == null) return;
        if (weaponIndex == PlayerVo.BareHands) DFGameMgr.Instance.PutDownSupplies();
        else if (DFGameMgr.Instance.RefusesWeapon()) return;
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
        HudMotion.Pop(cell.icon.Transform);
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.GAME_TAP_UI_WEAPON_ICON, weaponIndex);
    }

    protected override void OnActive()
    {
        Listen(DelegateMgr.Instance.updateOldWeaponInfo, UpdateView);
        Listen(DelegateMgr.Instance.onIronManPowerRefresh, UpdateView);
        Listen(DelegateMgr.Instance.playerUpdateEquipFinish, UpdateView);
    }

    protected override void OnStart() => UpdateView();

    protected override void OnFrame() => selectFrame.SetActive(Current.Player.selectWeaponIndex == weaponIndex);

    private void UpdateView()
    {
        if (weaponIndex == PlayerVo.BareHands)
        {
            cell.SetIconByPath(IronmanMgr.Instance.CheckCanPlayIronAtt() ? "itemViewUI/icon_handGun" : "Img/Symbol/fist");
            return;
        }
        var weapon = Current.Player.weaponList[weaponIndex];
        cell.SceneObject.SetActive(weapon?.meta != null);
        if (weapon?.meta == null) return;

        cell.DisplayAsWeaponIcon(weapon.metaID, weapon.reformLv);
        wear.SetActive(true);
        durableCover.fillAmount = 1 - (float)weapon.durability / Math.Max(1, weapon.meta.GetDurabilityByReformLv(weapon.reformLv));
    }
}
