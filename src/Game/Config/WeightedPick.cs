namespace KeepTheLamp;

/// <summary>
/// Two ways to pick a random row by its weight. Both take the first row at which the sum of the weights reaches the drawn number.
/// They draw different numbers, and the chances in the tables are tuned to that.
/// </summary>
public static class WeightedPick
{
    /// <summary>Draws from 0 to total - 1: the first row wins 0 as well, even with a weight of 0.</summary>
    public static T? FromZero<T>(IReadOnlyList<T> rows, int totalWeight, Func<T, int> weightOf) where T : class =>
        Reach(Dice.Range(0, totalWeight), rows, weightOf);

    /// <summary>Draws from 1 to total: a row of weight 0 never wins.</summary>
    public static T? FromOne<T>(IReadOnlyList<T> rows, int totalWeight, Func<T, int> weightOf) where T : class =>
        Reach(Dice.Range(1, totalWeight + 1), rows, weightOf);

    private static T? Reach<T>(int drawn, IReadOnlyList<T> rows, Func<T, int> weightOf) where T : class
    {
        var sum = 0;
        foreach (var row in rows)
        {
            sum += weightOf(row);
            if (sum >= drawn) return row;
        }
        return null;
    }
}
