using System.Text.Json;

namespace KeepTheLamp;

/// <summary>Boxes that a trader offers for a short time, and what makes him think of it.</summary>
public sealed class GiftPackConfig : Singleton<GiftPackConfig>
{
    private const int TriggerTables = 15;

    private readonly Dictionary<int, GiftPackTriggerInfo> triggerDic = [];
    private readonly Dictionary<GiftPackTriggerInfo.TriggerType, List<GiftPackTriggerInfo>> triggerTypeDic = [];

    public GiftPackInfo[] GiftPack { get; private set; } = [];

    private protected override bool OutlivesReset => true;

    public void Initialize(string json)
    {
        var tables = Json.Read<Dictionary<string, JsonElement>>("GiftPackConfig", json);
        GiftPack = Rows<GiftPackInfo>(tables, "GiftPack");

        for (var n = 1; n <= TriggerTables; n++)
            foreach (var trigger in Rows<GiftPackTriggerInfo>(tables, $"trigger{n}"))
                Add(trigger);
    }

    public GiftPackTriggerInfo? GetGiftPackTrigger(int ID) => triggerDic.GetValueOrDefault(ID);

    public GiftPackInfo? GetGiftPackInfoById(int ID) => Array.Find(GiftPack, pack => pack.ID == ID);

    public GiftPackTriggerInfo[]? GetAllTriggersByType(GiftPackTriggerInfo.TriggerType type) =>
        triggerTypeDic.GetValueOrDefault(type)?.ToArray();

    private void Add(GiftPackTriggerInfo trigger)
    {
        if (!triggerDic.TryAdd(trigger.ID, trigger)) return;

        if (!triggerTypeDic.TryGetValue(trigger.type, out var ofItsType)) triggerTypeDic[trigger.type] = ofItsType = [];
        ofItsType.Add(trigger);
    }

    private static Row[] Rows<Row>(Dictionary<string, JsonElement> tables, string name) =>
        tables.TryGetValue(name, out var rows) ? Json.Read<Row[]>($"GiftPackConfig {name}", rows.GetRawText()) : [];
}

public sealed class GiftPackInfo
{
    /// <summary>Its first digit is its family: a new pack takes the place of an open one of the same family.</summary>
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

    /// <summary>Seconds that the offer stands.</summary>
    public int closeTime;

    /// <summary>Seconds after the last offer of this type.</summary>
    public int coolTime;

    public TriggerType type;

    /// <summary>A number or an item, as the type wants it.</summary>
    public string param = "";

    public short[] pool = [];

    /// <summary>The key of what he says; {0} in it is <see cref="param"/>.</summary>
    public string DEC = "";
}
