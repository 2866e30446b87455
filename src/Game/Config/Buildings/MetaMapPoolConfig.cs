namespace KeepTheLamp;

/// <summary>Where buildings can stand: layouts for each block of the world map.</summary>
public sealed class MetaMapPoolConfig : MetaTable<MetaMapPoolConfig>
{
    /// <summary>For the block in which a new game starts.</summary>
    public MetaEachMapPoolInfo bornMapPool = new();

    public MetaEachMapPoolInfo normalMapPool = new();

    public void Initialize(string bornMapJson, string normalMapJson)
    {
        bornMapPool = Json.Read<MetaEachMapPoolInfo>("BornMapPool", bornMapJson);
        normalMapPool = Json.Read<MetaEachMapPoolInfo>("NormapMapPool", normalMapJson);
    }

    /// <summary>Shuffles the layouts, for each new city, so that no two look alike.</summary>
    public void Shuffle()
    {
        GeneralUtils.ShuffleArray(bornMapPool.allMapInfoList);
        GeneralUtils.ShuffleArray(normalMapPool.allMapInfoList);
    }
}

public sealed class MetaEachMapPoolInfo
{
    public MetaEachMapInfo[] allMapInfoList = [];
}

/// <summary>One layout of a block of 10 x 10 tiles.</summary>
public sealed class MetaEachMapInfo
{
    public MetaEachBuildingTiledInfo[] allTileInfoList = [];
}

public sealed class MetaEachBuildingTiledInfo
{
    public const string SPECIAL_KEY_FIXED_BUILDING = "StoryPlace";
    public const string SPECIAL_KEY_SAFE_HOUSE = "SafeRoom";
    public const string SPECIAL_KEY_NPC = "NPC";

    /// <summary>One of the special keys, or the id of a building.</summary>
    public string key = "";

    public int tileX;
    public int tileY;
}
