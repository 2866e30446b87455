/*
 * Checks what is left on disk when a process is killed or ends right after saving.
 */
namespace KeepTheLamp.Tests.State.Saving;

public sealed class SuddenEndTests
{
    [Test]
    public void A_game_killed_while_it_saves_finds_its_last_save_whole() => Assert.That(SaveKills.Run(killsEach: 50), Is.Empty);

    [Test]
    public void A_game_killed_during_a_trade_has_both_money_and_goods_from_before_or_both_from_after() =>
        Assert.That(TradeKills.Run(kills: 8).Select(kill => kill.Fault), Is.All.Null);

    [Test]
    public void Closing_the_game_waits_for_its_last_save()
    {
        using var machine = new SavedGame();
        // With one save the process returns without FinishWriting. Its coins go from 0 to 1, and
        // only a finished write lets the restart find 1.
        var process = new SavingProcess(App.DataFolder, times: 1);
        while (process.Next() != null) { }

        machine.Restart();
        Assert.That(Current.Account.coins, Is.EqualTo(1));
    }
}
