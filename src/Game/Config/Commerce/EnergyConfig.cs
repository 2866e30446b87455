namespace KeepTheLamp;

/// <summary>The prices of energy and gold in the story mode, which rise with each purchase of a day.</summary>
public sealed class EnergyConfig : TableReader<EnergyConfig>
{
    /// <summary>What can be bought, as the server numbers it.</summary>
    public const short Energy = 1, Gold = 2;

    public EnergyInfo[] tips = [];

    public void Initialize(string json) => Read("Energy", json);

    public EnergyInfo? GetEnergyTipsInfo() => tips.At(0, "=======e=========");

    public EnergyInfo? GetCoinInfo() => tips.At(1, "=======e=========");

    /// <param name="buyCount">How often energy was bought today.</param>
    public int GetPrice(int buyCount) => PriceAfter(buyCount, tips[0].Cost);

    public int GetGoldPrice(int buyCount) => PriceAfter(buyCount, GetCoinInfo()!.Cost);

    /// <summary>How much gold one purchase gives. It grows with the places that the player has won.</summary>
    public int GetGoldAmount(int placesWon) => GetCoinInfo()!.energy * DungeonConfig.Instance.checkpoint[Math.Max(0, placesWon - 1)].gold;

    private static int PriceAfter(int buyCount, int[] prices) => prices[Math.Min(buyCount, prices.Length - 1)];
}

public sealed class EnergyInfo
{
    public short ID;
    public int StoreMax;
    public int RecInterval;
    /// <summary>The price of the first, second, third purchase.</summary>
    public int[] Cost = [];
    /// <summary>What one purchase gives. For gold, it is multiplied with what the last place paid.</summary>
    public int energy;
}
