namespace KeepTheLamp;

/// <summary>The parts of random names, and the price of changing the player's name.</summary>
public sealed class RandomNameConfig : TableReader<RandomNameConfig>
{
    public RandomNameInfo[] NamePool = [];
    public NameCostInfo[] NameCost = [];

    public void Initialize(string json) => Read("RandomName", json);

    public RandomNameInfo? GetRandomNamePool() => NamePool.At(0, "=======e=========");

    /// <param name="time">How often the name was changed already.</param>
    public int GetChangeNameCost(int time)
    {
        var price = NameCost[0].price;
        return price[Math.Min(time, price.Length - 1)];
    }
}

public sealed class RandomNameInfo
{
    public int ID;
    public string[] firstName = [];
    [Unread] public string[] midName = [];
    [Unread] public string[] lastName = [];
}

public sealed class NameCostInfo
{
    public int ID;
    public int[] price = [];
}
