namespace KeepTheLamp;

public sealed partial class DelegateMgr
{
    /// <summary>Somebody's saved game has been read, and with it his settings.</summary>
    public readonly Signal onGameLoaded = new();

    /// <summary>Story mode: the hero's values were worked out anew, after a change of weapon, clothes or level.</summary>
    public readonly Signal heroAttributesChange = new();

    /// <summary>Story mode: the hero has taken another weapon into his hand. Both modes: a kind of weapon was rebuilt.</summary>
    public readonly Signal changeWeapon = new();

    /// <summary>Survival game: a day has begun.</summary>
    public readonly Signal onDayChange = new();

    /// <summary>Survival game: the hero's weapons have changed: another in his hand, one worn, gained or lost.</summary>
    public readonly Signal updateOldWeaponInfo = new();

    /// <summary>Survival game: the bag, or what is at hand to eat and throw, has changed.</summary>
    public readonly Signal updateOldItemInfo = new();

    /// <summary>Survival game: the hero walks faster or slower, by his load or by a card.</summary>
    public readonly Signal onSpeedMultipleChange = new();

    /// <summary>Story mode: something was put into a slot of this kind, or taken out.</summary>
    public readonly Signal<EquipType> changeHeroEquip = new();
}
