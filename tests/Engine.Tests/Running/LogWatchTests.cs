/*
 * Checks that an exception caught by the game loop still turns into a complaint, unless the test
 * announced it.
 */
namespace KeepTheLamp.Engine.Tests.Running;

public sealed class LogWatchTests : PlayedTest
{
    private sealed class Clumsy : Component
    {
        protected override void OnFrame() => throw new InvalidOperationException("dropped the lamp");
    }

    /// <summary>
    /// Part of the text is enough to match. A wrong guess gives two complaints, the unexpected
    /// fault first; the plain warning gives none.
    /// </summary>
    [TestCase(null, "Unexpected in the log: InvalidOperationException: dropped the lamp")]
    [TestCase("the lamp")]
    [TestCase("the axe", "Unexpected in the log: InvalidOperationException: dropped the lamp",
        "Expected in the log, but not there: the axe")]
    public void A_fault_that_the_game_outlives_is_noticed(string? expected, params string[] complaints)
    {
        if (expected != null) LogWatch.Expect(expected);
        Log.Warning("It is getting dark.");
        new SceneObject("Keeper").AddComponent<Clumsy>();
        game.Step(0.1f);

        Assert.That(LogWatch.TakeComplaints().Select(complaint => complaint.Split('\n')[0]), Is.EqualTo(complaints));
    }
}
