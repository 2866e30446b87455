namespace KeepTheLamp;

/// <summary>A cannon at level 1. Row n of the table holds the cannon of type n.</summary>
public sealed class AmmunitionInfo
{
    public string ID = "";
    public string name { get => Phrases.Say(field); set; } = "";
    public short Type;
    public string Bullet = "";
    public float AttackCD;

    public IdCount[] makeId = [];
    [Unread] public short make_cd;
    [Unread] public short cd_price;
    public IdCount[] repair_item = [];

    /// <summary>What it costs to put it back onto a platform where it stood before.</summary>
    public IdCount[] replace_item = [];

    [Unread] public int repair_price;

    public int ATK;
    public int HP;
    /// <summary><see cref="Range_Value"/> counts.</summary>
    [Unread] public int AttackRange;

    /// <summary>How many zombies can attack it at once.</summary>
    public short Aggro;

    public IdCount[] upgrade_item = [];
    /// <summary>How much more of each thing every second level costs.</summary>
    public int upgrade_Rate;

    /// <summary>The share by which attack, health and shells grow each level.</summary>
    public float upgrade_value;

    public short Max_Bullet;
    /// <summary>Of the machine gun: how many shots a burst has. Of the fist: how hard it pushes.</summary>
    public int Tybe_Value;

    public AmmuitionRange[] Range_Value = [];
    /// <summary>How many zombies a hit can hurt within <see cref="AmmuitionRange.harmRange"/>.</summary>
    public int Range_Target;

    /// <summary>The stage of the house that it needs; 0 keeps it out of the list.</summary>
    public short Lock;

    public short[] platformIds = [];

    public CannonKind Kind => (CannonKind)Type;

    /// <summary>The factor for attack, health and shells at a level.</summary>
    public float GrowthAt(int level) => upgrade_value * (level - 1) + 1;

    public int BulletsAt(int level) => (int)MathF.Round(Max_Bullet * GrowthAt(level), MidpointRounding.ToEven);

    public bool Fits(int platform) => Lock != 0 && platformIds.Contains((short)platform);

    /// <summary>
    /// The price of putting it on a platform. Where it has stood before it is cheaper, since some parts are needed only once.
    /// </summary>
    public IdCount[] PriceToPut(bool isPlatformTaken, bool hasStoodThere) =>
        !hasStoodThere ? makeId
        : isPlatformTaken ? replace_item
        : Array.FindAll(makeId, cost => MetaItemConfig.instance.GetMetaItemByID(cost.id)?.Frist_Deduct != 1);

    /// <summary>The price of the next level. It rises with every second level.</summary>
    public IdCount[] PriceToUpgrade(int fromLevel) =>
        [.. upgrade_item.Select(cost => new IdCount { id = cost.id, count = cost.count + upgrade_Rate * (fromLevel / 2) })];
}

public sealed class AmmuitionRange
{
    public short min;
    public short max;
    public short harmRange;
}
