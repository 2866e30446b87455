using System.Globalization;

namespace KeepTheLamp;

public enum BUILDING_TYPE
{
    RANDOM_SHOW = 0,

    /// <summary>Every world map must contain it.</summary>
    FIX_BUILDING = 1,

    SAFE_HOUSE = 2,
    NPC_BUILDING = 3,
}

/// <summary>One kind of building: its zombies, its loot, and how its rooms are chosen.</summary>
public sealed class MetaSceneGenerateBuildingInfo
{
    private int totalTemplateWeight;
    private int totalStyleWeight;

    public MetaSceneGenerateBuildingTemplateInfo[] buildingTemplateList = [];
    public BUILDING_TYPE buildingType;

    /// <summary>The zombies that can be here, each equally likely. An id that stands here twice comes twice as often.</summary>
    public string[] enemyIDList = [];

    /// <summary>The loot that the map shows to the player. What really lies in the chests stands in the drop table.</summary>
    public string[] dropItemList = [];

    public string ID = "";
    public int level;
    public int openLightPrecent;
    public string prefab = "";
    public string bigIcon = "";
    public MetaSceneGenerateRoomStyleType[] roomStyleList = [];

    public void Initialize()
    {
        totalTemplateWeight = buildingTemplateList.Sum(template => template.weight);
        totalStyleWeight = roomStyleList.Sum(style => style.weight);
    }

    public string? GetRandomStyleKey()
    {
        var style = WeightedPick.FromOne(roomStyleList, totalStyleWeight, style => style.weight);
        if (style == null) Log.Error("Can't get random style key with building ID: " + ID);
        return style?.key;
    }

    public MetaSceneGenerateBuildingTemplateInfo? GetRandomBuildingTemplate()
    {
        var template = WeightedPick.FromOne(buildingTemplateList, totalTemplateWeight, template => template.weight);
        if (template == null) Log.Error("Can't get random building template with building ID: " + ID);
        return template;
    }
}

public sealed class MetaSceneGenerateRoomStyleType
{
    public string key = "";
    public int weight;
}

/// <summary>
/// One choice of layout: a fixed template by its name, or a size such as "R_5_3" or, if two of these floors are cellars,
/// "R_5_3_2".
/// </summary>
public sealed class MetaSceneGenerateBuildingTemplateInfo
{
    /// <summary>Added to the building's enemy budget.</summary>
    public int enemyValue;

    public string key = "";
    public int weight;

    public bool IsRandom() => key.StartsWith('R');

    public void GetRandomTypeBuildingSize(out int xNum, out int yNum, out int basements)
    {
        var parts = key.Split('_');
        basements = 0;
        if (parts.Length < 3 || !TryRead(parts[1], out xNum) || !TryRead(parts[2], out yNum))
        {
            (xNum, yNum) = (-1, -1);
            Log.Error("Can't get building size with key: " + key);
            return;
        }
        if (parts.Length > 3) TryRead(parts[3], out basements);
    }

    private static bool TryRead(string part, out int number) => int.TryParse(part, CultureInfo.InvariantCulture, out number);
}
