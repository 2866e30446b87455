using KeepTheLamp.Tests.State.Saving;

namespace KeepTheLamp.Bench;

/// <summary>
/// Kills the game while it saves, in trades of every kind and while the bot plays, far more often than the tests have time for.
/// Fails at any fault, and where a kill costs more than <see cref="MostLost"/>.
/// </summary>
public static class KillBench
{
    private const int KillsWhileSaving = 200;

    /// <summary>What a kill may cost, in seconds of play.</summary>
    private const double MostLost = 35;

    private static int Failures { set => Environment.ExitCode |= Math.Sign(value); }

    /// <param name="only">"saving", "trades", one of <see cref="PlayKills.Sittings"/>, or nothing for all.</param>
    public static void Run(int kills, string only)
    {
        if ("saving".StartsWith(only)) WhileSaving();
        if ("trades".StartsWith(only)) InTrades(kills);
        var sittings = PlayKills.Sittings.Where(sitting => sitting.Contains(only)).ToList();
        foreach (var sitting in sittings) InPlay(sitting, kills / sittings.Count);
    }

    private static void WhileSaving()
    {
        var broken = SaveKills.Run(KillsWhileSaving / SaveKills.Games);
        broken.ForEach(Console.WriteLine);
        Console.WriteLine($"{KillsWhileSaving} kills while saving: {broken.Count} faults");
        Failures = broken.Count;
    }

    private static void InTrades(int count)
    {
        var kills = TradeKills.Run(count);
        var faults = kills.Select(kill => kill.Fault).OfType<string>().ToList();
        faults.ForEach(Console.WriteLine);

        var kept = kills.Count(kill => kill is { Fault: null, IsKept: true });
        Console.WriteLine(
            $"{count} kills in trades: {count - kept - faults.Count} left the trade undone, {kept} left it done, {faults.Count} faults");
        Failures = faults.Count;
    }

    private static void InPlay(string sitting, int count)
    {
        var kills = PlayKills.Run(sitting, count);
        var faults = kills.Select(kill => kill.Fault).OfType<string>().ToList();
        faults.ForEach(Console.WriteLine);

        var lost = kills.Where(kill => kill.Fault == null).Select(kill => kill.Lost).DefaultIfEmpty().ToList();
        Console.WriteLine($"{count} kills in {sitting}: {lost.Median():0} s of play lost at the median, {lost.Max():0} s at most, "
            + $"{faults.Count} faults");
        Failures = faults.Count + lost.Count(seconds => seconds > MostLost);
    }
}
