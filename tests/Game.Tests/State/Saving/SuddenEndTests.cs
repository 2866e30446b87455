namespace KeepTheLamp.Tests.State.Saving;

public sealed class SuddenEndTests
{
    private const int Games = 8;
    private const int KillsEach = 25;
    private const int LongestSave = 20;

    [Test]
    public void A_game_killed_while_it_saves_finds_its_last_save_whole()
    {
        var faults = Enumerable.Range(0, Games).AsParallel().WithDegreeOfParallelism(Games).SelectMany(KillAgainAndAgain).ToList();
        Assert.That(faults, Is.Empty);
    }

    [Test]
    public void A_game_killed_during_a_trade_has_both_money_and_goods_from_before_or_both_from_after() =>
        Assert.That(TradeKills.Run(kills: 8).Select(kill => kill.Fault), Is.All.Null);

    [Test]
    public void Closing_the_game_waits_for_its_last_save()
    {
        using var machine = new SavedGame();
        var process = new SavingProcess(App.DataFolder, times: 1);
        while (process.Next() != null) { }

        machine.Restart();
        Assert.That(VoManger.instance.appVo.coins, Is.EqualTo(1));
    }

    private static List<string> KillAgainAndAgain(int game)
    {
        var folder = Directory.CreateTempSubdirectory().FullName;
        var random = new Random(game);
        var faults = new List<string>();
        var saved = 0;
        for (var kill = 0; kill < KillsEach; kill++)
        {
            var process = new SavingProcess(folder);
            var found = process.Next();
            if (found == null || found < saved) faults.Add($"Start {kill} found {found}, but {saved} had been saved");

            // The first save of a process is slow. Where it falls, most kills would hit nothing.
            saved = process.Next() ?? saved;
            process.KillAfter(random.Next(LongestSave));
            while (process.Next() is { } last) saved = last;
        }
        if (Directory.GetFiles(folder, "*.unreadable", SearchOption.AllDirectories) is { Length: > 0 } broken) faults.Add("Not whole: " + broken[0]);
        Directory.Delete(folder, recursive: true);
        return faults;
    }
}
