namespace KeepTheLamp;

/// <summary>
/// The presents for the first purchase, for the daily bags and for the sum of all payments, in each mode ("Old" is the survival game).
/// </summary>
public sealed class ActivityConfig : TableReader<ActivityConfig>
{
    public FirstRechargeInfo[] FirstRecharge = [];
    public DailyGiftPackInfo[] DailyGiftPack = [];
    public InvestInfo[] Invest = [];
    public OldFirstRechargeInfo[] OldFirstRecharge = [];
    public OldDailyGiftPackInfo[] OldDailyGiftPack = [];
    public OldInvestInfo[] OldInvest = [];

    public void Initialize(string json) => Read("Activity", json);

    public FirstRechargeInfo? GetFirstRechargeInfo() => FirstRecharge.FirstOrDefault();

    public OldFirstRechargeInfo? GetOldFirstRechargeInfo() => OldFirstRecharge.FirstOrDefault();

    public DailyGiftPackInfo? GetDailyGiftInfoById(int id) => DailyGiftPack.ElementAtOrDefault(id - 1);

    public InvestInfo? GetInvestInfoById(int id) => Invest.ElementAtOrDefault(id - 1);

    public OldDailyGiftPackInfo? GetOldDailyGiftInfoById(int id) => OldDailyGiftPack.ElementAtOrDefault(id - 1);

    public OldInvestInfo? GetOldInvestInfoById(int id) => OldInvest.ElementAtOrDefault(id - 1);
}

public sealed class FirstRechargeInfo
{
    public short ID;
    public RechargeItemInfo[] award = [];
    public int gold;
    public int diamond;
}

/// <summary>Weekday goods run from Sunday to Saturday; of the second list only the first entry counts.</summary>
public sealed class DailyGiftPackInfo
{
    public short ID;
    public RechargeItemInfo2[] award = [];
    public RechargeItemInfo2[] award2 = [];
    public int diamond;
    public int price;
}

public sealed class InvestInfo
{
    public short ID;
    public string Title { get => Phrases.Say(field); set; } = "";
    public string Desc { get => Phrases.Say(field); set; } = "";
    public RechargeItemInfo[] award = [];

    /// <summary>The sum of all payments that earns this present.</summary>
    public int value;
}

public sealed class RechargeItemInfo
{
    public short id;
    public short count;

    /// <summary>1 weapon, 2 clothing, 3 chip; where payments are added up, anything else is an item.</summary>
    public short type;
}

public sealed class RechargeItemInfo2
{
    public short id;
    public short count;
}

public sealed class OldFirstRechargeInfo
{
    public short ID;
    public MetaCombineInfo[] award = [];
    public MoneyInfo[] money = [];
}

/// <summary>Weekday goods run from Sunday to Saturday; of each money list only the first entry counts.</summary>
public sealed class OldDailyGiftPackInfo
{
    public short ID;
    public MetaCombineInfo[] award = [];
    public MoneyInfo[] money_1 = [];
    public MoneyInfo[] money_2 = [];
    public int price;
}

public sealed class OldInvestInfo
{
    public short ID;
    public string Title { get => Phrases.Say(field); set; } = "";
    public string Desc { get => Phrases.Say(field); set; } = "";
    public MetaCombineInfo[] award = [];
    public int value;
}
