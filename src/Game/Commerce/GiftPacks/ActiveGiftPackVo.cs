namespace KeepTheLamp;

/// <summary>The saved state of a gift pack that is, was or will be on offer. Times are in seconds since 1970.</summary>
public sealed class ActiveGiftPackVo : IJsonSerializable
{
    public int curTriggerID;
    public int curGiftPackID;

    /// <summary>Whether the player has seen it.</summary>
    public bool curTriggerShow;

    public long endTime;
    public long startTime;

    public int SecondsLeft => (int)Math.Max(0, endTime - Tools.Instance.GetTimeStamp(true));

    public GiftPackInfo Row => GiftPackConfig.Instance.GetGiftPackInfoById(curGiftPackID)!;

    public MetaShopItem Offer => MetaItemConfig.instance.GetMetaShopItemByID(Row.shopID)!;

    public static ActiveGiftPackVo GetNewVo(int triggerID, int giftPackID)
    {
        var pack = new ActiveGiftPackVo { curTriggerID = triggerID, curGiftPackID = giftPackID };
        pack.ResetTime();
        return pack;
    }

    /// <summary>Begins the time of the offer anew.</summary>
    public void ResetTime()
    {
        if (GiftPackConfig.Instance.GetGiftPackTrigger(curTriggerID) is not { } trigger) return;

        startTime = Tools.Instance.GetTimeStamp(true);
        endTime = startTime + trigger.closeTime;
    }

    public void Fields(JsonFields json)
    {
        json.Field("a", ref curTriggerID);
        json.Field("b", ref curGiftPackID);
        json.Field("c", ref curTriggerShow);
        json.Field("d", ref endTime);
        json.Field("f", ref startTime);
    }
}
