namespace KeepTheLamp;

/// <summary>Shows below the hero how much power or ammunition his next attack takes from the suit.</summary>
public sealed class IronManInfoItem : HUDBase
{
    public IronManInfoView itemPower, itemBullet;

    public void Refresh()
    {
        var (suit, hero) = (IronmanMgr.Instance.GetCurMKInfo(), IronmanMgr.Instance.GetCurIronIndex());
        var (player, stores) = (Current.Player, VoManger.instance.ironManVo);
        var isArmed = player.selectWeaponIndex >= 0 && player.weaponList[player.selectWeaponIndex] != null;
        Show(itemPower, isArmed ? 0 : stores.GetPower(hero), suit?.power ?? 0);
        Show(itemBullet, isArmed ? stores.GetBullet(hero) : 0, suit?.store ?? 0);
    }

    protected override void OnActive()
    {
        Listen(DelegateMgr.Instance.onIronManPowerRefresh, Refresh);
        Listen(DelegateMgr.Instance.updateOldWeaponInfo, Refresh);
        Listen(DelegateMgr.Instance.playerUpdateEquipFinish, Refresh);
        Refresh();
    }

    private static void Show(IronManInfoView gauge, int left, int most)
    {
        gauge.SceneObject.SetActive(left > 0);
        gauge.SetInfo(left, most);
    }
}
