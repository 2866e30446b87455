using System.Collections.Concurrent;
using System.Diagnostics;
using System.Globalization;

namespace KeepTheLamp.Tests.State.Saving;

/// <summary>
/// Kills processes in the middle of their <see cref="Trades"/> and starts the game on what they left. The player must own
/// exactly what he owned between two trades of a game that nobody killed, and no less than after the last that he finished.
/// </summary>
public static class TradeKills
{
    private const int SideBySide = 4;
    private const int LongestTrade = 12;

    /// <returns>For each kill what is wrong, or none; and whether the trade that it hit was kept.</returns>
    public static List<(string? Fault, bool IsKept)> Run(int kills)
    {
        var left = new ConcurrentBag<(string folder, int finished)>();
        Parallel.For(0, kills, new ParallelOptions { MaxDegreeOfParallelism = SideBySide }, kill => left.Add(KillOne(kill)));

        using var game = new LoggedInGame();
        Trades.Prepare(game);
        List<string> whole = [Trades.Wealth(game)];
        for (var trade = 0; trade < Trades.Count; trade++)
        {
            Trades.Make(game, trade);
            whole.Add(Trades.Wealth(game));
            if (whole[^1] == whole[^2]) throw new InvalidOperationException($"Trade {trade} didn't take place: {whole[^1]}");
        }

        return [.. left.Select(one =>
        {
            game.RestartAfterCrash(() =>
            {
                Directory.Delete(App.DataFolder, recursive: true);
                Directory.Move(one.folder, App.DataFolder);
            });
            var found = Trades.Wealth(game);
            var trades = whole.IndexOf(found);
            var isSound = trades >= one.finished && !QBDialogManger.Instance.CheckDialogIsOpen(DialogConfig.CommonMsgOneBtnDialog);
            return (isSound ? null : $"After {one.finished} trades the player had\n  {whole[one.finished]}\nand finds\n  {found}",
                trades > one.finished);
        })];
    }

    /// <summary>What the process does that is to be killed. It names its folder, then each trade that it has finished.</summary>
    public static void Trade()
    {
        var game = new LoggedInGame();
        Trades.Prepare(game);
        SaveFile.FinishWriting();
        Console.WriteLine(App.DataFolder);
        for (var trade = 0; trade < Trades.Count; trade++)
        {
            Trades.Make(game, trade);
            Console.WriteLine(trade + 1);
        }
    }

    private static (string folder, int finished) KillOne(int kill)
    {
        using var process = Process.Start(new ProcessStartInfo("dotnet")
        {
            ArgumentList = { "exec", typeof(TradeKills).Assembly.Location, nameof(TradeKills) },
            RedirectStandardOutput = true,
        })!;
        var folder = process.StandardOutput.ReadLine()!;
        var finished = 0;
        while (finished < kill % Trades.Count && Next() is { } trade) finished = trade;

        process.WaitForExit(new Random(kill).Next(LongestTrade));
        process.Kill();
        while (Next() is { } last) finished = last;
        process.WaitForExit();
        return (folder, finished);

        int? Next() => process.StandardOutput.ReadLine() is { } line ? int.Parse(line, CultureInfo.InvariantCulture) : null;
    }
}
