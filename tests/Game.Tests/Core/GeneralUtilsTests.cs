/*
 * Checks that a shuffle moves each element and loses none, and that halves are rounded away from
 * zero.
 */
namespace KeepTheLamp.Tests.Core;

public sealed class GeneralUtilsTests
{
    [TestCase(2)]
    [TestCase(3)]
    [TestCase(12)]
    public void A_shuffle_leaves_nothing_in_its_place(int count)
    {
        // Fixed seeds make a failure repeatable. With two elements only one result is allowed: 1,
        // 0.
        for (var seed = 0; seed < 100; seed++)
        {
            Dice.Seed(seed);
            var places = Enumerable.Range(0, count).ToArray();
            GeneralUtils.ShuffleArray(places);

            Assert.That(places.Order(), Is.EqualTo(Enumerable.Range(0, count)));
            Assert.That(places.Where((place, i) => place == i), Is.Empty);
        }
    }

    /// <summary>
    /// .NET's default rounding would turn 2.5 into 2 and 0.5 into 0.
    /// </summary>
    [TestCase(2.5f, ExpectedResult = 3)]
    [TestCase(-2.5f, ExpectedResult = -3)]
    [TestCase(0.5f, ExpectedResult = 1)]
    [TestCase(1.4999f, ExpectedResult = 1)]
    public int RoundToInt(float number) => Utile.RoundToInt(number);
}
