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
        Log.Received.Add(message =>
        {
            if (message.Kind is not (LogKind.Error or LogKind.Exception)) return;
            faults++;
            Console.WriteLine(message);
        });
        for (var seed = 1; seed <= Seeds; seed++)
        {
            using (var game = new LoggedInGame()) new KeyMasher(game, seed).Play(Seconds);
            Console.WriteLine($"Seed {seed}, yard: he still walks and strikes after {Seconds} s; {faults} errors in the log so far");

            using var indoors = new LoggedInGame();
            var masher = new HouseMasher(indoors, seed);
            masher.Play(Seconds);
            Console.WriteLine($"Seed {seed}, buildings: likewise; {faults} errors; he went for {string.Join(" ", masher.Tried)}");
        }
    }
}
