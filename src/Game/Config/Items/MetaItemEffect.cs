namespace KeepTheLamp;

public sealed class MetaItemEffect
{
    public ITEM_EFFECT_TYPE type;
    public float value;
}

/// <summary>What using or wearing an item does.</summary>
public enum ITEM_EFFECT_TYPE
{
    NONE = -1,

    /// <summary>Health.</summary>
    RECKSKD_XSFIXXX = 1,

    /// <summary>Food.</summary>
    RECLDL_XLVJHHH = 2,

    /// <summary>Stamina.</summary>
    REFDKF_DFKLDEEE = 3,

    /// <summary>Most health, while worn.</summary>
    ZBSS_JAI_DA_XXX = 4,

    /// <summary>Most food, while worn.</summary>
    ZBSS_JIA_DA_DFJHH = 5,

    /// <summary>Most stamina, while worn.</summary>
    ZBFKD_JIA_DA_DFJLKEEE = 6,

    /// <summary>Carrying limit, while worn.</summary>
    ZBSFD_JIA_DA_FDKZZZZ = 7,

    /// <summary>Seconds that a garden bed is ahead.</summary>
    ACCELERATED_GROWTH = 8,

    ADD_ATTACK = 9,
    SUB_HP = 10,
    ADD_SPEED = 11,
    ADD_ENENGY_PERCENTAGE = 12,
    ADD_HP_PERCENTAGE = 13,
    ADD_HUNGER_PERCENTAGE = 14,
    THROW_SAFE_SCENE_OUT_HOUSE = 15,
}
