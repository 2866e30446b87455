namespace KeepTheLamp;

/// <summary>One entry of a bag or a chest: a stack, or a single piece with its own wear.</summary>
public sealed class ItemVo : IJsonSerializable
{
    // For fromScene
    public const int FromCity = 0;
    public const int FromAirport = 1;

    private static int nextSortIndex;

    static ItemVo() => StartValues.Keep(typeof(ItemVo));

    private bool isWorn;
    private MetaItem? row;

    /// <summary>How many uses a weapon has left.</summary>
    public int durability;

    public int reformLv;

    /// <summary>For the chest that goes along to the next city: 0 came from the bag, 1 from the storage box.</summary>
    public int sourceFrom;

    /// <summary>Where the item was found. Those with <see cref="FromAirport"/> are from the airport fight, and are lost after it.</summary>
    public int fromScene;

    /// <summary>
    /// True for an item in a chest of the airport that the player himself has put there. It isn't lost after the fight. Not saved.
    /// </summary>
    public bool isBroughtAlong;

    public string metaID = "";
    public int num;

    /// <summary>The order of items that are equal otherwise: the older one comes first.</summary>
    public int sortIndex;

    public long uid = QBUUID.instance.GetIntUID();

    /// <summary>The server's id of a special item.</summary>
    public int onlyID;

    /// <summary>The slot in which it is worn.</summary>
    public int wearIndex;

    public MetaItem? meta
    {
        get => row ??= MetaItemConfig.instance.GetMetaItemByID(metaID);
        set => row = value;
    }

    public bool isWear
    {
        get => isWorn;
        set
        {
            if (value == isWorn) return;

            isWorn = value;
            if (!value) wearIndex = -1;
            QuillBoxFacade.NOTIFY.LaterBroadcast(NotifyConfig.PLAYER_VO_WEAR_ITEM_LIST_CHANGE);
        }
    }

    public bool IsValid => num >= 1 && metaID.Length > 0 && durability >= 0;

    /// <summary>Whether the server counts this item, and gives it back at the next login wherever the player has left it.</summary>
    public bool IsCountedByServer => meta is not { isPrestige: false } || PrestigeItemMgr.Instance.CheckIsSpecialItem(metaID);

    public int TotalWeight => Math.Abs((meta?.weight ?? 0) * num);

    /// <summary>A new entry with a count of 0.</summary>
    public static ItemVo GetNewOne(string metaID, int reformLv)
    {
        var item = new ItemVo { metaID = metaID, reformLv = reformLv, sortIndex = nextSortIndex++ };

        // Skills can be traded like items, but aren't in the table of items.
        if (!metaID.StartsWith("Skill", StringComparison.Ordinal)) item.durability = item.meta?.GetDurabilityByReformLv(reformLv) ?? 0;
        return item;
    }

    /// <summary>How many pieces fit into a free weight; below 0 if there is too much weight already.</summary>
    public int HowManyFit(int freeWeight) => meta is { weight: not 0 } row ? freeWeight / row.weight : int.MaxValue;

    /// <summary>Turns the item into a new one of a rebuilt level, without moving it.</summary>
    public void BecomeNew(int level)
    {
        reformLv = level;
        durability = meta?.GetDurabilityByReformLv(level) ?? 0;
        if (this == Current.Player.WeaponInHand) QuillBoxFacade.NOTIFY.LaterBroadcast(NotifyConfig.PLAYER_VO_USE_WEAPON_CHANGE);
        DelegateMgr.Instance.updateOldWeaponInfo.Send();
    }

    public void Fields(JsonFields json)
    {
        json.Field("a", ref metaID);
        json.Field("b", ref num);
        json.Field("c", ref durability);
        json.Field("d", ref uid, missing: uid);
        json.Field("e", ref isWorn);
        json.Field("f", ref reformLv);
        json.Field("g", ref onlyID);
        json.Field("wearIndex", ref wearIndex, missing: -1);
        json.Field("h", ref sourceFrom);
        json.Field("i", ref fromScene);
        if (json.IsReading) sortIndex = nextSortIndex++;
    }
}
