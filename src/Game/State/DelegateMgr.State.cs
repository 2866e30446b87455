namespace KeepTheLamp;

// Signals for changes of the saved state: the day, the hero, the bag.
public sealed partial class DelegateMgr
{
    /// <summary>The saved game of a player has been read, with the settings in it.</summary>
    public readonly Signal onGameLoaded = new();

    /// <summary>Story mode: the hero's values were worked out anew, after a change of weapon, clothes or level.</summary>
    public readonly Signal heroAttributesChange = new();

    /// <summary>Story mode: the hero has another weapon in his hand. Both modes: a kind of weapon was rebuilt.</summary>
    public readonly Signal changeWeapon = new();

    /// <summary>Survival game: a day has begun.</summary>
    public readonly Signal onDayChange = new();

    /// <summary>
    /// Survival game: something about the hero's weapons has changed: another one is in his hand, or one was used, gained or lost.
    /// </summary>
    public readonly Signal updateOldWeaponInfo = new();

    /// <summary>Survival game: the bag has changed, or the things at hand to eat and throw.</summary>
    public readonly Signal updateOldItemInfo = new();

    /// <summary>Survival game: the hero walks faster or slower than before, because of his load or a pass.</summary>
    public readonly Signal onSpeedMultipleChange = new();

    /// <summary>Story mode: something was put into a slot of this kind, or taken out.</summary>
    public readonly Signal<EquipType> changeHeroEquip = new();
}
