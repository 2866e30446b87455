namespace KeepTheLamp;

/// <summary>What the hero of the story mode may use in a fight.</summary>
public sealed partial class ItemMgr : Singleton<ItemMgr>
{
    private const int WouldBeWasted = 3;
    private const int WrongWeapon = 4;

    /// <summary>Oil and bullets.</summary>
    public static bool CheckItemIsOnlyForGun(int id) => id is 11 or 12 or 13;

    /// <summary>Whether something that mends weapons helps the one in his hand. If not, the player is told, or asked, why.</summary>
    public bool CheckCanUseItem(int id)
    {
        if (BagMgr.Instance.GetWeaponInfoById(HeroMgr.Instance.WeaponId) is not { } weapon
            || (CheckItemIsOnlyForGun(id) && !EquipMgr.Instance.CheckCurWeaponIsGun()))
        {
            Ask(WrongWeapon, null);
            return false;
        }

        var mended = BagMgr.Instance.GetItemInfoById(id)?.config?.effect.FirstOrDefault()?.value ?? 0;
        if (mended * weapon.lastring <= weapon.lastring - weapon.LeftUseTime) return true;

        Ask(WouldBeWasted, () => DelegateMgr.Instance.userItem?.Invoke(id));
        return false;
    }

    private static void Ask(int tip, Action? useAnyway) =>
        UIMgr.Instance.OpenTips(TipsConfig.Instance.GetTipsInfoById(tip)?.tips ?? "", useAnyway);
}
