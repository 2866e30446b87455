namespace KeepTheLamp;

public sealed partial class DelegateMgr
{
    /// <summary>Somebody's saved game has been read, and with it his settings.</summary>
    public Action? onGameLoaded;

    public Action? heroAttributesChange;
    public Action? changeWeapon;
    public Action? onDayChange;
    public Action? updateOldWeaponInfo;
    public Action? updateOldItemInfo;
    public Action? onSpeedMultipleChange;

    public delegate void ChangeHeroEquip(EquipType equipType);
    public ChangeHeroEquip? changeHeroEquip;
}
