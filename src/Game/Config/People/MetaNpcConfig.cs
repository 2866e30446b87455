namespace KeepTheLamp;

/// <summary>The people in the buildings: what they sell, what they like and what they say.</summary>
public sealed class MetaNpcConfig : MetaTable<MetaNpcConfig>
{
    private Dictionary<string, MetaNpcInfo> npcs = [];

    public MetaNpcInfo[] npcList = [];

    public void Initialize(string json)
    {
        Read("NpcInfoConfig", json);
        npcs = npcList.ToDictionary(npc => npc.npcMetaID);
    }

    public MetaNpcInfo? GetNpcInfo(string npcMetaID)
    {
        if (npcs.TryGetValue(npcMetaID, out var npc)) return npc;

        Log.Error("Can't find meta npc info with id: " + npcMetaID);
        return null;
    }
}

public sealed class MetaNpcInfo
{
    public string npcMetaID = "";
    public MetaNpcTradeItemInfo[] tradeItemList = [];
    public MetaFavoriteItemInfo[] favoriteItemList = [];
    /// <summary>From how far the person attacks, sees and follows somebody; 0 keeps the usual range.</summary>
    public float ATK_range;
    public float Find_range;
    public float Get_range;
    public string dialogueID = "";
    public string missionItemID = "";

    /// <summary>The factor for the value of the player's goods in this trade.</summary>
    public float ratio;

    public int GetNeedRelationship(string metaID)
    {
        if (Array.Find(tradeItemList, item => item.metaID == metaID) is { } forSale) return forSale.relationship;

        Log.Error($"{npcMetaID} not sell item : {metaID} but call for find relationship value");
        return 0;
    }

    public int GetNPCExtraRelationshipAddNum(string metaID) =>
        Array.Find(favoriteItemList, item => item.metaID == metaID)?.extraAddNum ?? 0;
}

public sealed class MetaNpcTradeItemInfo
{
    public string metaID = "";
    public int num;

    /// <summary>The relationship to the trader that is needed to be offered this.</summary>
    public int relationship;
}

public sealed class MetaFavoriteItemInfo
{
    public string metaID = "";
    public int extraAddNum;
}
