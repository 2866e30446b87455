namespace KeepTheLamp;

/// <summary>One level of the safe house.</summary>
public sealed class SafeZoneInfo
{
    public string ID = "";
    public string name { get => Phrases.Say(field); set; } = "";

    /// <summary>In how many parts the walls can be beaten down.</summary>
    public short workShopCount;

    /// <summary>Which of the four houses it looks like.</summary>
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

    /// <summary>Of each part of the walls.</summary>
    public int HP;

    public short Door_HP;
    public float DEF;

    /// <summary>How far from the left and from the right end the dead arrive on foot.</summary>
    public short[] Spawn = [];

    /// <summary>The same for those with an umbrella.</summary>
    public short[] Spawn_A = [];

    /// <summary>How many of the dead can be at the house at once.</summary>
    public short limit;

    /// <summary>What is left to beat down once every wall is gone.</summary>
    public short Pool_HP;

    /// <summary>Width, floors, enemies, cellar.</summary>
    public int[] RoomData => roomdata ??= [1, 1, 0, 0];
}
