namespace KeepTheLamp;

/// <summary>Which item pays for a parcel, and how many of it pay for one and for ten.</summary>
public sealed class DrawInfo
{
    public const int InARow = 10;

    public int tickets;
    public int price;
    public int T_price;

    /// <summary>How many vouchers pay for one parcel, or for ten.</summary>
    public int PriceOf(int count) => count == 1 ? price : T_price;
}

public sealed class DropShop
{
    [Unread] public int type;
    public int ID;
    [Unread] public int price;
    [Unread] public int price_2;
    [Unread] public int weight;
    [Unread] public int count;
}

public sealed class DropShop2
{
    public int ID;
    [Unread] public int[] HeroLevel = [];
    [Unread] public int[] type = [];
    [Unread] public int[] weight = [];
}

/// <summary>The odd shelf, whose offers change every few hours.</summary>
public sealed class DropShop3
{
    public int time;
    /// <summary>How often a day the player can change the offers for free.</summary>
    public int presented;
    [Unread] public int CD;
    public int[] pay = [];
}

/// <summary>A box of things that is sold for diamonds.</summary>
public sealed class DropShop4
{
    public int ID;
    public int item;
    /// <summary>A second thing that comes with it; 0 for none.</summary>
    public int item_2;
    public int numble;
    public int price;
    public ShopItemCount[] item_count = [];
    public string name { get => Phrases.Say(field); set; } = "";
    public string Dec { get => Phrases.Say(field); set; } = "";
}

public sealed class ShopItemCount
{
    public int id;
    public int count;
}

/// <summary>Diamonds that are sold for (pretend) money.</summary>
public sealed class DropDShop
{
    /// <summary>The row of the offline shop that it sells.</summary>
    public string ID = "";
    public string name { get => Phrases.Say(field); set; } = "";
    [Unread] public string item = "";
    public int price;
}

public sealed class ExpenseInfo
{
    public short ID;
    public short[] price = [];
}

/// <summary>Something that is sold for prestige.</summary>
public sealed class PrestigeInfo
{
    public string ID = "";
    public string name { get => Phrases.Say(field); set; } = "";
    public int P_price;
    /// <summary>How many one purchase gives.</summary>
    public short count;
    public int D_price;
    /// <summary>If it is sold for money instead: its row in the offline shop.</summary>
    public string RMB = "";
    /// <summary>How often a day it can be bought.</summary>
    public int time;
}

/// <summary>One entry of the chances that the player can read, in percent.</summary>
public sealed class ProbabilityInfo
{
    public int id;
    public float prob;
    /// <summary>How many come in one parcel; weapons and clothes come alone.</summary>
    public int count = 1;
}
