namespace KeepTheLamp;

public sealed class MetaItemEffect
{
    public ITEM_EFFECT_TYPE type;
    public float value;
}

/// <summary>What using or wearing an item does. Seven values have two names, since scripts may use the unreadable one.</summary>
public enum ITEM_EFFECT_TYPE
{
    NONE = -1,

    RECKSKD_XSFIXXX = 1,
    HEALTH = RECKSKD_XSFIXXX,

    RECLDL_XLVJHHH = 2,
    FOOD = RECLDL_XLVJHHH,

    REFDKF_DFKLDEEE = 3,
    STAMINA = REFDKF_DFKLDEEE,

    // Raises the hero's maximum of something while he wears the item
    ZBSS_JAI_DA_XXX = 4,
    MOST_HEALTH = ZBSS_JAI_DA_XXX,

    ZBSS_JIA_DA_DFJHH = 5,
    MOST_FOOD = ZBSS_JIA_DA_DFJHH,

    ZBFKD_JIA_DA_DFJLKEEE = 6,
    MOST_STAMINA = ZBFKD_JIA_DA_DFJLKEEE,

    ZBSFD_JIA_DA_FDKZZZZ = 7,
    MOST_WEIGHT = ZBSFD_JIA_DA_FDKZZZZ,

    /// <summary>By how many seconds it shortens the growing in a garden bed.</summary>
    ACCELERATED_GROWTH = 8,

    ADD_ATTACK = 9,
    SUB_HP = 10,

    // The values of all others are in percent.
    ADD_SPEED = 11,
    ADD_ENENGY_PERCENTAGE = 12,
    ADD_HP_PERCENTAGE = 13,
    ADD_HUNGER_PERCENTAGE = 14,
    THROW_SAFE_SCENE_OUT_HOUSE = 15,
}
