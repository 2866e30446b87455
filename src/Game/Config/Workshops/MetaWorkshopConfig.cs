namespace KeepTheLamp;

/// <summary>The workshops, garden and bed of the safe house: their prices, and what sleeping gives.</summary>
public sealed class MetaWorkshopConfig : MetaTable<MetaWorkshopConfig>
{
    public const string WORKSHOP_TYPE_TOOL = "Tool";
    public const string WORKSHOP_TYPE_BED = "Bed";
    public const string WORKSHOP_TYPE_FOOD = "Food";
    public const string WORKSHOP_TYPE_GARDEN = "Garden";

    private Dictionary<string, MetaWorkShopLevelInfo[]> levelsByType = [];

    public MetaWorkShopLevelInfo[] levelupInfoList = [];
    public MetaWorkshopSleepInfo[] sleepInfoList = [];

    public void Initialize(string json)
    {
        Read("WorkshopConfig", json);
        levelsByType = levelupInfoList.GroupBy(row => row.type).ToDictionary(rows => rows.Key, rows => rows.ToArray());
    }

    public MetaWorkshopSleepInfo? GetSleepInfoByLevelAndIndex(int level, int index)
    {
        var sleep = Array.Find(sleepInfoList, row => row.level == level && row.index == index);
        if (sleep == null) Log.Error($"Can't find meta with level: {level} index: {index}");
        return sleep;
    }

    public int GetWorkshopMaxLevel(string workshopType) => GetLevels(workshopType)?.Length ?? 0;

    public MetaWorkShopLevelInfo? GetWorkshopLevelInfo(string workshopType, int level)
    {
        if (GetLevels(workshopType) is not { } levels) return null;

        var info = Array.Find(levels, row => row.level == level);
        if (info == null) Log.Error($"Can't get workshop meta with type : {workshopType} level : {level}");
        return info;
    }

    private MetaWorkShopLevelInfo[]? GetLevels(string workshopType)
    {
        if (levelsByType.TryGetValue(workshopType, out var levels)) return levels;

        Log.Error("Can't get workshop with type: " + workshopType);
        return null;
    }
}

/// <summary>One level of a workshop, with its price.</summary>
public sealed class MetaWorkShopLevelInfo
{
    public MetaCombineInfo[] itemCost = [];

    /// <summary>Text key.</summary>
    public string name = "";

    public int level;

    /// <summary>Game seconds.</summary>
    public int timeCost;

    public int energyCost;
    public string type = "";

    /// <summary>The price of building. The first level of a workshop costs food, all others cost stamina.</summary>
    public WorkPrice BuildPrice() => level == 1 && type != MetaWorkshopConfig.WORKSHOP_TYPE_GARDEN
        ? new(itemCost, timeCost, Hunger: energyCost)
        : new(itemCost, timeCost, energyCost);

    /// <summary>The price of a repair: a share of the materials, but the whole time.</summary>
    public WorkPrice RepairPrice()
    {
        var ordinary = itemCost.Where(cost => !MetaItemConfig.instance.CheckIsPrestgeItem(cost.metaID));
        return new(WorkPrice.Share(ordinary, GameValueConfig.Instance.GetFixHouseCostPercentage()), timeCost, Hunger: energyCost);
    }
}

/// <summary>What a sleep of one length gives, in a bed of one level.</summary>
public sealed class MetaWorkshopSleepInfo
{
    public int gainBloodPercent;
    public int gainEnergyPercent;
    public int hungryCost;
    public int index;
    public int level;

    /// <summary>Game seconds.</summary>
    public int timeCost;

    /// <summary>Game seconds until one can sleep again.</summary>
    public int sleepBuffTime;

    public WorkPrice Price(GameVo run) => new([], timeCost, Hunger: WorkPrice.Share(hungryCost, run.hungryCostPercent));
}
