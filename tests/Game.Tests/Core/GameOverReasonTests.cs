/*
 * Sets GameOverReason close to OpenAuthenUITime and checks that the value is kept, while TipsUI
 * opens only for some reasons.
 */
using KeepTheLamp.Tests.Content;

namespace KeepTheLamp.Tests.Core;

public sealed class GameOverReasonTests : PlayedTest
{
    [SetUp]
    public void Begin()
    {
        TestTables.Load();
    }

    [TestCase(1, -0.5f, ExpectedResult = false, TestName = "Just logged in")]
    [TestCase(1, 0.5f, ExpectedResult = true, TestName = "Played long enough")]
    [TestCase(2, 0.5f, ExpectedResult = true, TestName = "Nobody knows how old")]
    [TestCase(4, 0.5f, ExpectedResult = false, TestName = "No known reason")]
    public bool The_player_is_asked_to_stop(int reason, float secondsTooLong)
    {
        // Ends half a second before or after the limit. Time has to pass first, because the setter
        // opens the dialog at once.
        game.Step(GameVariable.OpenAuthenUITime + secondsTooLong);

        GameVariable.GameOverReason = reason;

        Assert.That(GameVariable.GameOverReason, Is.EqualTo(reason));
        return UIMgr.Instance.CheckUIIsOpen("TipsUI");
    }
}
