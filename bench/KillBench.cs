using KeepTheLamp.Tests.State.Saving;

namespace KeepTheLamp.Bench;

/// <summary>
/// Kills the game while it saves and in trades of every kind, far more often than the tests have time for. Target: no fault.
/// </summary>
public static class KillBench
{
    private const int Kills = 500;
    private const int KillsWhileSaving = 200;

    public static void Run()
    {
        var broken = SaveKills.Run(KillsWhileSaving / SaveKills.Games);
        broken.ForEach(Console.WriteLine);
        Console.WriteLine($"{KillsWhileSaving} kills while saving: {broken.Count} faults");

        var kills = TradeKills.Run(Kills);
        var faults = kills.Select(kill => kill.Fault).OfType<string>().ToList();
        faults.ForEach(Console.WriteLine);

        var kept = kills.Count(kill => kill is { Fault: null, IsKept: true });
        Console.WriteLine(
            $"{Kills} kills: {Kills - kept - faults.Count} left the trade undone, {kept} left it done, {faults.Count} faults");
    }
}
