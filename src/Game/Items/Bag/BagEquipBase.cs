namespace KeepTheLamp;

/// <summary>A piece of gear of the story mode: what the server knows about it, and what the tables make of that.</summary>
public abstract class BagEquipBase(Pb.BagEquip data)
{
    public readonly int id = data.Id;
    public readonly int count = data.Count;

    /// <summary>How often it was strengthened.</summary>
    public readonly int intensify = data.Intensify;

    public readonly int star = data.Star;

    /// <summary>Parts that were put in for the next star.</summary>
    public readonly int starExp = data.StarExp;

    /// <summary>How long it lasts when it is whole.</summary>
    public int lastring { get; protected init; }

    public int attack { get; protected init; }
    public int def { get; protected init; }
    public int hp { get; protected init; }

    /// <summary>What it counts for in the strength that a stage asks for.</summary>
    public int fight { get; protected init; }

    /// <summary>The share of every blow that it takes.</summary>
    public float ERA { get; protected init; }

    public abstract BagItemType Kind { get; }

    public EquipType Slot { get; protected init; }
    public int Quality { get; protected init; }

    /// <summary>What it is made from.</summary>
    public int ChipId { get; protected init; }

    public bool IsMaxStar { get; protected init; }
    public bool IsMaxIntensify { get; protected init; }

    /// <summary>The price of strengthening it once more.</summary>
    public StrengthenInfo NextStep => StrengthenConfig.Instance.GetRechargeStrengthenInfoByLevel(intensify);

    /// <summary>In chips, with those that are in it already.</summary>
    public int NextStarCost => StrengthenConfig.Instance.GetRechargeAlevelInfoByLevel(Quality).CostOf(IsMaxStar ? star : star + 1);
}
