namespace KeepTheLamp;

/// <summary>A weapon or garment of the story mode, with the values that follow from its level and stars.</summary>
public abstract class BagEquipBase(Pb.BagEquip data)
{
    public readonly int id = data.Id;
    public readonly int count = data.Count;

    /// <summary>How often it was strengthened.</summary>
    public readonly int intensify = data.Intensify;

    public readonly int star = data.Star;

    /// <summary>How many chips were put in for the next star.</summary>
    public readonly int starExp = data.StarExp;

    /// <summary>How many blows it lasts when it is new.</summary>
    public int lastring { get; protected init; }

    public int attack { get; protected init; }
    public int def { get; protected init; }
    public int hp { get; protected init; }

    /// <summary>How much it adds to the hero's power.</summary>
    public int fight { get; protected init; }

    /// <summary>The share of every blow that it takes.</summary>
    public float ERA { get; protected init; }

    public abstract BagItemType Kind { get; }

    public EquipType Slot { get; protected init; }
    public int Quality { get; protected init; }

    /// <summary>The chip from which it is made.</summary>
    public int ChipId { get; protected init; }

    public bool IsMaxStar { get; protected init; }
    public bool IsMaxIntensify { get; protected init; }

    /// <summary>The price of strengthening it once more.</summary>
    public StrengthenInfo NextStep =>
        StrengthenConfig.Instance.PriceFor(Kind, StrengthenConfig.Instance.GetRechargeStrengthenInfoByLevel(intensify));

    /// <summary>The price of the next star in chips, with those that are in it already.</summary>
    public int NextStarCost => StrengthenConfig.Instance.GetRechargeAlevelInfoByLevel(Quality).CostOf(IsMaxStar ? star : star + 1);
}
