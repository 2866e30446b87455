namespace KeepTheLamp;

/// <summary>One level of the safe house.</summary>
public sealed class SafeZoneInfo
{
    public string ID = "";
    public string name { get => Phrases.Say(field); set; } = "";

    /// <summary>The number of wall parts, each of which can be destroyed.</summary>
    public short workShopCount;

    /// <summary>The stage of the house: which of the four buildings it is. Each lasts for several levels.</summary>
    public int house;

    /// <summary>The key of its description.</summary>
    public string house_Des = "";

    /// <summary>The talk that greets this level; empty for most.</summary>
    public string Dialogue = "";

    public int[]? roomdata;
    public short level;
    public IdCount[] makeId = [];
    [Unread] public short make_cd;
    [Unread] public short cd_price;
    [Unread] public IdCount[] repair_item = [];
    public int ATK;

    /// <summary>The health of each part of the walls.</summary>
    public int HP;

    public short Door_HP;
    public float DEF;

    /// <summary>How far from the left and the right end the zombies on foot appear.</summary>
    public short[] Spawn = [];

    /// <summary>The same for zombies with umbrellas.</summary>
    public short[] Spawn_A = [];

    /// <summary>How many zombies can be at the house at once.</summary>
    public short limit;

    /// <summary>The health that the house itself has once all walls are gone.</summary>
    public short Pool_HP;

    /// <summary>The health with which a house of so many wall parts begins a night.</summary>
    public int TotalHP(int parts) => Pool_HP + HP * parts;

    /// <summary>Four numbers: width, floors, enemies, cellar floors.</summary>
    public int[] RoomData => roomdata ??= [1, 1, 0, 0];
}
