namespace KeepTheLamp;

/// <summary>The gift packs, which a trader offers for a short time, and the events that cause an offer.</summary>
public sealed class GiftPackConfig : TableReader<GiftPackConfig>
{
    public GiftPackInfo[] GiftPack = [];

    public GiftPackTriggerInfo[] trigger1 = [], trigger2 = [], trigger3 = [], trigger4 = [], trigger5 = [];
    public GiftPackTriggerInfo[] trigger6 = [], trigger7 = [], trigger8 = [], trigger9 = [], trigger10 = [];
    public GiftPackTriggerInfo[] trigger11 = [], trigger12 = [], trigger13 = [], trigger14 = [], trigger15 = [];

    private GiftPackTriggerInfo[] triggers = [];

    public void Initialize(string json)
    {
        Read("GiftPackConfig", json);
        triggers =
        [
            .. trigger1, .. trigger2, .. trigger3, .. trigger4, .. trigger5, .. trigger6, .. trigger7, .. trigger8,
            .. trigger9, .. trigger10, .. trigger11, .. trigger12, .. trigger13, .. trigger14, .. trigger15,
        ];
        triggers = [.. triggers.DistinctBy(trigger => trigger.ID)];
    }

    public GiftPackTriggerInfo? GetGiftPackTrigger(int ID) => Array.Find(triggers, trigger => trigger.ID == ID);

    public GiftPackInfo? GetGiftPackInfoById(int ID) => Array.Find(GiftPack, pack => pack.ID == ID);

    public GiftPackTriggerInfo[]? GetAllTriggersByType(GiftPackTriggerInfo.TriggerType type) =>
        Array.FindAll(triggers, trigger => trigger.type == type) is { Length: > 0 } ofItsType ? ofItsType : null;
}

public sealed class GiftPackInfo
{
    /// <summary>The first digit is the family. A new pack replaces an open one of the same family.</summary>
    public int ID;

    public string shopID = "";
    public short grade;
    public short discount;

    /// <summary>The last city in which it is offered; 0 for all.</summary>
    public int round;
}

public sealed class GiftPackTriggerInfo
{
    public enum TriggerType
    {
        GameDay = 1, DefendLose, DefendWin, ReviveAfterDay, RealDayOnline, HouseUpgrade, ReformLv1, DimondLess,
        UpgradeCannon, SearchHouse, KillBoss, CupLess, PrestigeLess, DayAfterUnlockCallBossItem, DieInAirPort,
    }

    public int ID;

    /// <summary>How many seconds the offer lasts.</summary>
    public int closeTime;

    /// <summary>How many seconds have to pass after the last offer of this type.</summary>
    public int coolTime;

    public TriggerType type;

    /// <summary>What the event has to bring along: a number or an item, depending on the type.</summary>
    public string param = "";

    public short[] pool = [];

    /// <summary>The key of what the trader says. {0} in that text stands for <see cref="param"/>.</summary>
    public string DEC = "";
}
