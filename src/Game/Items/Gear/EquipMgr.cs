namespace KeepTheLamp;

/// <summary>The weapons that the hero of the story mode carries.</summary>
public sealed partial class EquipMgr : Singleton<EquipMgr>
{
    /// <summary>The action of weapons that the hero strikes with. All others are guns.</summary>
    private const int Blow = 1;

    /// <summary>The attack of the best weapon.</summary>
    public int attack { get; private set; }

    /// <summary>The highest power that the hero ever had.</summary>
    public int fightPower { get; private set; }

    private static Dictionary<int, BagWeapon>.ValueCollection Carried => HeroMgr.Instance.GetWeaponList().Values;

    public void ChangeWeapon()
    {
        attack = Carried.Select(weapon => weapon.attack).DefaultIfEmpty().Max();
        fightPower = Carried.Select(weapon => weapon.fight).Append(fightPower).Max();
    }

    public bool CheckCurWeaponIsGun() => HeroMgr.Instance.GetCurWeaponInfo() is { actionType: > Blow };

    public int GetCurWeaponLeftUseTime() => HeroMgr.Instance.WeaponInHand?.LeftUseTime ?? 0;

    /// <summary>Counts a blow or shot of the weapon in hand. After the last one the player is told.</summary>
    public void UseCurWeapon()
    {
        if (HeroMgr.Instance.WeaponInHand is not { LeftUseTime: > 0 } weapon) return;

        if (--weapon.LeftUseTime == 0) TipsMgr.Instance.OpenTips(QuillBoxFacade.I18N.GetText("GameSceneUI_WornOut"));
        DelegateMgr.Instance.useWeapon.Send(weapon);
    }

    public void ResetWeapon()
    {
        foreach (var weapon in Carried) BagMgr.Instance.GetWeaponInfoById(weapon.id)?.ResetData();
    }
}
