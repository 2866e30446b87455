namespace KeepTheLamp;

/// <summary>What the player gets for watching an advert: offers in the safe house, airdrops, and buttons in the game.</summary>
public sealed class AdvertisingConfig : TableReader<AdvertisingConfig>
{
    public SpecialAdInfo[] special = [];
    public EveryStartInfo[] EveryStart = [];
    public ADInGameInfo[] InGame = [];

    public void Initialize(string json) => Read("Advertising", json);

    public SpecialAdInfo? GetSpecialAdInfo(int id) => special.ElementAtOrDefault(id - 1);

    public ADInGameInfo? GetADInGameInfoById(int id) => InGame.ElementAtOrDefault(id - 1);

    public EveryStartInfo? GetEveryStartInfoByIndex(int index) => EveryStart.ElementAtOrDefault(index);

    /// <param name="cycle">How often the chain of airdrops has begun anew.</param>
    public AdAwardMoneyInfo[] GetAirDropMoneyByTime(EveryStartInfo info, int cycle) =>
        cycle switch { 0 => info.money, 1 => info.money_2, 6 => info.money_7, _ => info.S_money };

    public AdAwardItemInfo[] GetAirDropAwardByTime(EveryStartInfo info, int cycle) =>
        cycle switch { 0 => info.award, 1 => info.award_2, 6 => info.award_7, _ => info.S_award };

    public AdAwardItemInfo[] GetAirDropPoolByTime(EveryStartInfo info, int cycle) =>
        cycle switch { 0 => info.pool, 1 => info.pool_2, 6 => info.pool_7, _ => info.S_pool };
}

/// <summary>An offer in the safe house, which comes once in a run.</summary>
public sealed class SpecialAdInfo
{
    public short ID;

    /// <summary>What the hero gets: 1 stamina, 2 food, 3 health, anything else the first thing of <see cref="award"/>.</summary>
    public short type;

    /// <summary>The offer comes when the hero has less than this share of it.</summary>
    public float value;
    public AdAwardItemInfo[] award = [];

    /// <summary>The share that the hero has at least afterwards.</summary>
    public float recover;

    /// <summary>Seconds until the offer goes away.</summary>
    public short time;

    /// <summary>The key of its text.</summary>
    public string Dec = "";
}

/// <summary>One airdrop of the daily chain. Its money differs between the first chain, the second, the seventh, and all others.</summary>
public sealed class EveryStartInfo
{
    public int ID;

    /// <summary>How many seconds after the airdrop before it comes.</summary>
    public int time;

    public AdAwardMoneyInfo[] money = [];
    public AdAwardItemInfo[] award = [];
    public AdAwardItemInfo[] pool = [];
    public AdAwardMoneyInfo[] money_2 = [];
    public AdAwardItemInfo[] award_2 = [];
    public AdAwardItemInfo[] pool_2 = [];
    public AdAwardMoneyInfo[] money_7 = [];
    public AdAwardItemInfo[] award_7 = [];
    public AdAwardItemInfo[] pool_7 = [];
    public AdAwardMoneyInfo[] S_money = [];
    public AdAwardItemInfo[] S_award = [];
    public AdAwardItemInfo[] S_pool = [];
}

/// <summary>A button that costs an advert: 1 makes the garden grow faster, 2 revives the hero, 3 cures a bad condition.</summary>
public sealed class ADInGameInfo
{
    public int ID;

    /// <summary>How often it can be used.</summary>
    public int time;

    /// <summary>1: that often in a day, otherwise that often in a run.</summary>
    public int cycle;

    /// <summary>The price in diamonds when there is no advert to watch.</summary>
    public short diamondCost;
}

public sealed class AdAwardItemInfo
{
    public string item = "";
    public short count;

    public MetaCombineInfo ToGood() => new() { metaID = item, num = count };
}

public sealed class AdAwardMoneyInfo
{
    /// <summary>A <see cref="MoneyType"/>.</summary>
    public short num;
    public int count;
}
