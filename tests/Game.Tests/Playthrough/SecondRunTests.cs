/*
 * Loses a prepared run on day 9, then lets the bot begin another as the chosen hero and leave the
 * first building. The checks come only after Restart and Continue, so they look at the run as it
 * was taken up again.
 */
using KeepTheLamp.Tests.Progression;
using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Playthrough;

public sealed class SecondRunTests : LoggedInTest
{
    /// <summary>
    /// The last number is what remains of the 130 diamonds given below: the coach costs 120, the
    /// other hero nothing.
    /// </summary>
    [TestCase(GlobalConfig.CHARACTER_REDGIRL, 280, 130)]
    [TestCase(GlobalConfig.CHARACTER_COACH, 380, 10)]
    public void After_a_lost_run_he_begins_again_with_another_hero(int hero, int health, int diamondsLeft)
    {
        game.Agree().NewRun().Named().Owning(diamonds: 130).OnDay(9).EnterWithHud().Die();
        var bot = new Bot(game);
        Assert.Throws<HeroDied>(() => bot.Wait());

        bot.BeginAgainAs(hero);
        while (!IsOpen(DialogConfig.NewUserGuideDialog)) bot.Wait();
        bot.ClearBuilding();
        bot.Leave();
        bot.Restart();
        bot.Continue();

        Assert.That((Run.playerCharacterType, Run.date.day, Vitals.maxBlood), Is.EqualTo((hero, 0, health)));
        Assert.That((Heroes.IsUnlocked(hero), Current.Account.diamond), Is.EqualTo((true, diamondsLeft)));
        Assert.That(MetaDifficultyConfig.instance.CurSelectDiff, Is.EqualTo(EDifficulty.hard));
    }
}
