namespace KeepTheLamp;

public sealed partial class DelegateMgr
{
    public readonly Signal<CombatItemInfo> PlayItemEffectListener = new();

    public readonly Signal<int> userItem = new();

    public readonly Signal<BagWeapon> useWeapon = new();

    // What has changed about the hero
    public const int HealthChanged = 1, WearChanged = 2;
    public readonly Signal<int> upHeroAtrributesNotify = new();

    public readonly Signal<EquipType> equipAddRedTipCall = new();

    /// <summary>A piece is picked for the equipment room, if that is open.</summary>
    public readonly Signal<int, BagItemType, bool, bool> changeEquipControlItem = new();
}
