using System.Globalization;

namespace KeepTheLamp;

/// <summary>Buildings whose rooms always lie in the same places.</summary>
public sealed class MetaBuildingTemplateConfig : MetaTable<MetaBuildingTemplateConfig>
{
    public MetaBuildingTemplate[] allMapInfoList = [];

    public void Initialize(string json)
    {
        Read("TemplatePool", json);
        foreach (var room in allMapInfoList.SelectMany(template => template.allTileInfoList)) room.AnyliseKey();
    }

    public MetaBuildingTemplate? GetBuildingTemplate(string name)
    {
        var template = Array.Find(allMapInfoList, template => template.name == name);
        if (template == null) Log.Error("Can't find building template with name : " + name);
        return template;
    }
}

public sealed class MetaBuildingTemplate
{
    public MetaBuildingTemplateRoomInfo[] allTileInfoList = [];

    /// <summary>The number of floors.</summary>
    public int height;

    public string name = "";

    /// <summary>The width of a floor in tiles.</summary>
    public int width;
}

public sealed class MetaBuildingTemplateRoomInfo
{
    /// <summary>Style and size, such as "Office_4".</summary>
    public string key = "";

    public int size;
    public string styleID = "";
    public int tileX;
    public int tileY;

    public void AnyliseKey()
    {
        var parts = key.Split('_');
        if (parts.Length < 2 || !int.TryParse(parts[1], CultureInfo.InvariantCulture, out size))
            throw new FormatException($"TemplatePool: the room \"{key}\" has no size, such as \"Office_4\"");

        styleID = parts[0];
    }
}
