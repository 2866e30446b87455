using KeepTheLamp.Tests.State.Saving;

namespace KeepTheLamp.Bench;

/// <summary>Kills the game in the middle of trades of every kind, far more often than the tests have time for. Target: no fault.</summary>
public static class KillBench
{
    private const int Kills = 500;

    public static void Run()
    {
        var kills = TradeKills.Run(Kills);
        var faults = kills.Select(kill => kill.Fault).OfType<string>().ToList();
        faults.ForEach(Console.WriteLine);

        var kept = kills.Count(kill => kill is { Fault: null, IsKept: true });
        Console.WriteLine($"{Kills} kills: {Kills - kept - faults.Count} left the trade undone, {kept} left it done, {faults.Count} faults");
    }
}
