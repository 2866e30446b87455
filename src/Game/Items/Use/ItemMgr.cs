namespace KeepTheLamp;

/// <summary>Lets the hero use items in the fights of the story mode.</summary>
public sealed partial class ItemMgr : Singleton<ItemMgr>
{
    private const int WouldBeWastedTip = 3;
    private const int WrongWeaponTip = 4;
    private const int GunOil = 11, SpareMagazine = 12, CrateOfBullets = 13;

    public static bool CheckItemIsOnlyForGun(int id) => id is GunOil or SpareMagazine or CrateOfBullets;

    /// <summary>Whether an item that repairs weapons helps the one in the hero's hand. If not, the player is told why or asked.</summary>
    public bool CheckCanUseItem(int id)
    {
        if (HeroMgr.Instance.WeaponInHand is not { } weapon
            || (CheckItemIsOnlyForGun(id) && !EquipMgr.Instance.CheckCurWeaponIsGun()))
        {
            Ask(WrongWeaponTip, null);
            return false;
        }

        var mended = BagMgr.Instance.GetItemInfoById(id)?.config?.effect.FirstOrDefault()?.value ?? 0;
        if (mended * weapon.lastring <= weapon.lastring - weapon.LeftUseTime) return true;

        Ask(WouldBeWastedTip, () => DelegateMgr.Instance.userItem.Send(id));
        return false;
    }

    private static void Ask(int tip, Action? useAnyway) =>
        UIMgr.Instance.OpenTips(TipsConfig.Instance.GetTipsInfoById(tip)?.tips ?? "", useAnyway);
}
