namespace KeepTheLamp;

/// <summary>What more energy and more gold cost on one day.</summary>
public sealed class EnergyConfig : TableReader<EnergyConfig>
{
    public EnergyInfo[] tips = [];

    public void Initialize(string json) => Read("Energy", json);

    public EnergyInfo? GetEnergyTipsInfo() => tips.At(0, "=======e=========");

    public EnergyInfo? GetCoinInfo() => tips.At(1, "=======e=========");

    /// <param name="buyCount">How often energy was bought already.</param>
    public int GetPrice(int buyCount)
    {
        var prices = tips[0].Cost;
        return prices[Math.Min(buyCount, prices.Length - 1)];
    }
}

public sealed class EnergyInfo
{
    public short ID;
    public int StoreMax;
    public int RecInterval;
    /// <summary>The price of the first, second, third purchase.</summary>
    public int[] Cost = [];
    /// <summary>What one purchase gives. For gold, so many times what the last place paid.</summary>
    public int energy;
}
