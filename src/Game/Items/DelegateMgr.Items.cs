namespace KeepTheLamp;

// Signals for the use of items and weapons.
public sealed partial class DelegateMgr
{
    /// <summary>Story mode: the hero has found this in a fight, and it flies into the bag.</summary>
    public readonly Signal<CombatItemInfo> PlayItemEffectListener = new();

    /// <summary>Story mode: the player wants the hero to use an item of this id.</summary>
    public readonly Signal<int> userItem = new();

    /// <summary>Story mode: the weapon in the hero's hand has worn by one blow or shot.</summary>
    public readonly Signal<BagWeapon> useWeapon = new();

    // The values of upHeroAtrributesNotify
    public const int HealthChanged = 1, WearChanged = 2;

    /// <summary>Story mode: the hero was healed, or a weapon was repaired. The value is one of the numbers above.</summary>
    public readonly Signal<int> upHeroAtrributesNotify = new();

    /// <summary>Story mode: something was put on or taken off, and the red dots of the slots of this kind may have changed.</summary>
    public readonly Signal<EquipType> equipAddRedTipCall = new();

    /// <summary>
    /// Story mode: a piece is picked for the equipment room, if that is open: its id and kind, whether to take it apart, and whether
    /// the list has to move to it.
    /// </summary>
    public readonly Signal<int, BagItemType, bool, bool> changeEquipControlItem = new();
}
