/*
 * Finds mission items by scanning the list that Initialize reads, so before that call every lookup
 * misses.
 */
namespace KeepTheLamp;

/// <summary>The mission items: finds that somebody in the city wants to have.</summary>
public sealed class MetaMissionItemConfig : MetaTable<MetaMissionItemConfig>
{
    public MetaMissionItem[] itemList = [];

    public void Initialize(string json) => Read("MissionItemConfig", json);

    /// <summary>
    /// The first row with the ID wins. An unknown ID is logged and gives null, which the caller has
    /// to handle.
    /// </summary>
    public MetaMissionItem? GetMissionItem(string id)
    {
        var item = Array.Find(itemList, item => item.ID == id);
        if (item == null) Log.Error("Can't get mission meta with ID: " + id);
        return item;
    }
}

public sealed class MetaMissionItem
{
    public string ID = "";
    public int isRandomPlaceInMap;
    public string tradeItemID = "";
    public int tradeItemNum;
    public string triggerDialougeID = "";
}
