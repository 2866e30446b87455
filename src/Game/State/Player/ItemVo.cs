namespace KeepTheLamp;

/// <summary>One entry of a bag or a chest: a stack, or a single piece with its own wear.</summary>
public sealed class ItemVo : IJsonSerializable
{
    // For fromScene
    public const int FromCity = 0;
    public const int FromAirport = 1;

    private static int SORT_INDEX;

    static ItemVo() => StartValues.Keep(typeof(ItemVo));

    private bool mIsWear;
    private MetaItem? mMeta;

    /// <summary>How many uses a weapon has left.</summary>
    public int durability;

    public int reformLv;

    /// <summary>For the round chest: 0 came from the bag, 1 from the storage box.</summary>
    public int sourceFrom;

    /// <summary>What is <see cref="FromAirport"/> was picked up in the final fight, and is gone after it.</summary>
    public int fromScene;

    /// <summary>It lies in a chest of the final fight, but the player put it there: it stays his. Not saved.</summary>
    public bool isBroughtAlong;

    public string metaID = "";
    public int num;

    /// <summary>Of two items that sort alike the older one comes first.</summary>
    public int sortIndex;

    public long uid = QBUUID.instance.GetIntUID();

    /// <summary>The server's id of a special item.</summary>
    public int onlyID;

    /// <summary>The slot in which it is worn.</summary>
    public int wearIndex;

    public MetaItem? meta
    {
        get => mMeta ??= MetaItemConfig.instance.GetMetaItemByID(metaID);
        set => mMeta = value;
    }

    public bool isWear
    {
        get => mIsWear;
        set
        {
            if (value == mIsWear) return;

            mIsWear = value;
            if (!value) wearIndex = -1;
            QuillBoxFacade.NOTIFY.LaterBroadcast(NotifyConfig.PLAYER_VO_WEAR_ITEM_LIST_CHANGE);
        }
    }

    public bool IsValid => num >= 1 && metaID.Length > 0 && durability >= 0;

    /// <summary>Wherever the player leaves it, the next login brings it back.</summary>
    public bool IsCountedByServer => meta is not { isPrestige: false } || PrestigeItemMgr.Instance.CheckIsSpecialItem(metaID);

    public int TotalWeight => Math.Abs((meta?.weight ?? 0) * num);

    /// <summary>An entry that still counts nothing.</summary>
    public static ItemVo GetNewOne(string metaID, int reformLv)
    {
        var item = new ItemVo { metaID = metaID, reformLv = reformLv, sortIndex = SORT_INDEX++ };

        // Skills are traded like items without being in their table.
        if (!metaID.StartsWith("Skill", StringComparison.Ordinal)) item.durability = item.meta?.GetDurabilityByReformLv(reformLv) ?? 0;
        return item;
    }

    /// <summary>How many pieces weigh no more than this. Below 0 where there is too much already.</summary>
    public int HowManyFit(int freeWeight) => meta is { weight: not 0 } row ? freeWeight / row.weight : int.MaxValue;

    /// <summary>It stays where it is: in the hand, in the bag or in a box.</summary>
    public void BecomeNew(int level)
    {
        reformLv = level;
        durability = meta?.GetDurabilityByReformLv(level) ?? 0;
        if (this == Current.Player.WeaponInHand) QuillBoxFacade.NOTIFY.LaterBroadcast(NotifyConfig.PLAYER_VO_USE_WEAPON_CHANGE);
    }

    public void Fields(JsonFields json)
    {
        json.Field("a", ref metaID);
        json.Field("b", ref num);
        json.Field("c", ref durability);
        json.Field("d", ref uid, missing: uid);
        json.Field("e", ref mIsWear);
        json.Field("f", ref reformLv);
        json.Field("g", ref onlyID);
        json.Field("wearIndex", ref wearIndex, missing: -1);
        json.Field("h", ref sourceFrom);
        json.Field("i", ref fromScene);
        if (json.IsReading) sortIndex = SORT_INDEX++;
    }
}
