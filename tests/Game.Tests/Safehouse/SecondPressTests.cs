/*
 * Opens each listed window through its screen set-up, then presses E, which must leave the stock
 * and the top window as they were, and Enter, which must use something up.
 */
using KeepTheLamp.Tests.Playthrough;
using KeepTheLamp.Tests.Safehouse.Cannons;

namespace KeepTheLamp.Tests.Safehouse;

/// <summary>E opens the windows at home. Pressed once more, it must not pay.</summary>
public sealed class SecondPressTests : ChoreTest
{
    private static IEnumerable<TestCaseData> Windows =>
    [
        Window(ChoreScreens.ToolWorkShopDialog),
        Window(ChoreScreens.FoodWorkShopDialog),
        Window(ChoreScreens.FixGardenDialog),
        Window(ChoreScreens.GardenPlantDialog),
        Window(HouseScreens.HouseBuildUI),
        Window(CannonScreens.CannonBuildUI),
    ];

    [TestCaseSource(nameof(Windows))]
    public void E_pays_nothing_but_Enter_does(Action<LoggedInGame> open)
    {
        open(game);
        game.Step(1);
        var (before, window) = (Possessions, Sight.TopWindow);
        game.Press(Key.E);
        game.Step(3);
        Assert.That((GoneSince(before), Sight.TopWindow), Is.EqualTo((new Dictionary<string, int>(), window)));

        // This half proves that the window was ready to take payment. Without it, a window in
        // which nothing can be bought would pass.
        game.Press(Key.Enter);
        game.Step(3);
        Assert.That(GoneSince(before), Is.Not.Empty);
    }

    /// <summary>
    /// Named by method, so a failure tells which window it was.
    /// </summary>
    private static TestCaseData Window(Action<LoggedInGame> open) => new TestCaseData(open).SetName($"E pays nothing in {open.Method.Name}");
}
