namespace KeepTheLamp;

public sealed partial class DelegateMgr
{
    /// <summary>Somebody's saved game has been read, and with it his settings.</summary>
    public readonly Signal onGameLoaded = new();

    public readonly Signal heroAttributesChange = new();
    public readonly Signal changeWeapon = new();
    public readonly Signal onDayChange = new();
    public readonly Signal updateOldWeaponInfo = new();
    public readonly Signal updateOldItemInfo = new();
    public readonly Signal onSpeedMultipleChange = new();

    public readonly Signal<EquipType> changeHeroEquip = new();
}
