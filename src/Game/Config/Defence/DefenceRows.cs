namespace KeepTheLamp;

public sealed class DFPoolInfo
{
    public short ID;
    public int[] zombies = [];
}

/// <summary>A zombie of the defence nights.</summary>
public sealed class DFZombies : EntityAttribute
{
    [Unread] public IdCount[] prize = [];
    [Unread] public short level;

    /// <summary>How much health the house loses, and how often, while the zombie is inside.</summary>
    public MultiData2[] bleed = [];

    public float speed;
    public MetaCombineInfo[] award = [];
}

public sealed class MultiData2
{
    public short val;
    public short time;
}

/// <summary>What can be carried to the cannons: shells up to ID 99, with an entry a cannon type; spare parts from 101 on.</summary>
public sealed class DFSupplyInfo
{
    public short ID;
    public int level;
    public MultiData3[] count = [];
    [Unread] public float CD;
}

/// <summary>How many the hero takes at once, and how many he can carry.</summary>
public sealed class MultiData3
{
    public int once;
    public int max;
}

public sealed class WeaponPlatformInfo
{
    public short ID;
    public string name { get => Phrases.Say(field); set; } = "";
    /// <summary>The stage of the house at which it is built.</summary>
    public short houseLv;
}

public sealed class IdCount
{
    public string id = "";
    public int count;
}

public sealed class MoneyInfo
{
    /// <summary>A <see cref="MoneyType"/>.</summary>
    public int type;
    public int count;

    /// <summary>The same as a message that asks the server to pay it.</summary>
    public Pb.MoneyItemInfo AsGain() => new() { MoneyType = type, Value = (uint)count, AddType = GainOrLoss.Gained };
}
