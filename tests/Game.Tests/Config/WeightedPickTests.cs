/*
 * Measures how often two weighted picks choose each row and compares that with the expected
 * shares. Both tests hand their pick to Check, which rolls it many times from a fixed seed. The
 * picks differ in where their roll starts, and that moves one chance from the last row to the
 * first in FromZero.
 */
namespace KeepTheLamp.Tests.Config;

public sealed class WeightedPickTests
{
    private const int Rolls = 20_000;

    private sealed record Row(int Place, int Weight);

    /// <summary>
    /// The shares fit a roll from 0 to sum - 1 that takes the first row whose running total reaches
    /// it. With 3, 2, 5 the rolls 0 to 3 take the first row, 4 and 5 the second, 6 to 9 the third.
    /// </summary>
    [TestCase(new[] { 3, 2, 5 }, new[] { 0.4, 0.2, 0.4 }, TestName = "Loot: the first row has one chance more, the last one less")]
    [TestCase(new[] { 0, 10 }, new[] { 0.1, 0.9 }, TestName = "Loot: even a first row of weight 0 turns up")]
    [TestCase(new[] { 0, 0 }, new[] { 1.0, 0.0 }, TestName = "Loot: without any weight it is the first row")]
    [TestCase(new[] { 7 }, new[] { 1.0 }, TestName = "Loot: a single row always turns up")]
    public void FromZero(int[] weights, double[] shares) => Check(weights, shares, WeightedPick.FromZero);

    /// <summary>
    /// Here the shares fit a roll from 1 to the sum: 1 to 3, 4 to 5 and 6 to 10 match the weights
    /// exactly.
    /// </summary>
    [TestCase(new[] { 3, 2, 5 }, new[] { 0.3, 0.2, 0.5 }, TestName = "Rooms: each row as often as its weight says")]
    [TestCase(new[] { 0, 5 }, new[] { 0.0, 1.0 }, TestName = "Rooms: a row of weight 0 never turns up")]
    [TestCase(new[] { 0, 0 }, new[] { 0.0, 0.0 }, TestName = "Rooms: without any weight there is no room")]
    public void FromOne(int[] weights, double[] shares) => Check(weights, shares, WeightedPick.FromOne);

    private static void Check(int[] weights, double[] shares, Func<IReadOnlyList<Row>, int, Func<Row, int>, Row?> pick)
    {
        Dice.Seed(1);
        var rows = weights.Select((weight, place) => new Row(place, weight)).ToArray();
        var counts = new double[rows.Length];
        for (var i = 0; i < Rolls; i++)
        {
            // A null pick counts for no row, so the shares may add up to less than 1.
            if (pick(rows, weights.Sum(), row => row.Weight) is { } row) counts[row.Place]++;
        }
        // The tolerance has to stay well below 0.1, the gap between the two picks for the first
        // row of 3, 2, 5.
        Assert.That(counts.Select(count => count / Rolls), Is.EqualTo(shares).Within(0.015));
    }
}
