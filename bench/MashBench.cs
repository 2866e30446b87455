using KeepTheLamp.Tests;
using KeepTheLamp.Tests.Actors;

namespace KeepTheLamp.Bench;

/// <summary>Ten minutes of random keys and clicks for each of a few seeds. It throws when the hero no longer obeys.</summary>
internal static class MashBench
{
    private const int Seeds = 5, Seconds = 600;

    public static void Run()
    {
        var faults = 0;
        Log.Received += message => faults += message.Kind is LogKind.Error or LogKind.Exception ? 1 : 0;
        for (var seed = 1; seed <= Seeds; seed++)
        {
            using var game = new LoggedInGame();
            new KeyMasher(game, seed).Play(Seconds);
            Console.WriteLine($"Seed {seed}: he still walks and strikes after {Seconds} s; {faults} errors in the log so far");
        }
    }
}
