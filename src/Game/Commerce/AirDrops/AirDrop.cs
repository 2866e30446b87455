namespace KeepTheLamp;

/// <summary>The contents of one airdrop.</summary>
/// <param name="Pool">A list of which one random thing is added.</param>
public sealed record AirDrop(SurvivalGift Certain, List<MetaCombineInfo> Pool)
{
    /// <param name="cycle">How often the chain has begun anew.</param>
    public static AirDrop Of(EveryStartInfo row, int cycle)
    {
        var table = AdvertisingConfig.Instance;
        var goods = table.GetAirDropAwardByTime(row, cycle).Select(item => item.ToGood()).ToList();
        var money = table.GetAirDropMoneyByTime(row, cycle).Select(one => new MoneyInfo { type = one.num, count = one.count }).ToList();
        var pool = goods.Count > 0 ? [] : table.GetAirDropPoolByTime(row, cycle);
        return new AirDrop(new SurvivalGift(goods, money), [.. pool.Select(item => item.ToGood())]);
    }

    public SurvivalGift Open() => Pool.Count == 0 ? Certain : Certain with { Goods = [Pool[Dice.Range(0, Pool.Count)]] };
}
