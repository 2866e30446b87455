namespace KeepTheLamp;

public sealed partial class DelegateMgr
{
    public Action? heroAttributesChange;
    public Action? changeWeapon;
    public Action? onDayChange;
    public Action? updateOldWeaponInfo;
    public Action? updateOldItemInfo;
    public Action? onSpeedMultipleChange;

    public delegate void ChangeHeroEquip(EquipType equipType);
    public ChangeHeroEquip? changeHeroEquip;
}
