namespace KeepTheLamp.Bench.Soak;

/// <summary>
/// Hours of play in all modes, by the bot and by a monkey in turns. The first half is short sittings, each with an account and a
/// seed of its own, in which the game is often killed. The second half is one sitting without a restart, so that a leak shows.
/// That one has the seed with a minus, and such a seed plays it alone.
/// </summary>
internal static class SoakBench
{
    private const double ShortSittingHours = 0.5;

    public static void Run(double hours, int seed)
    {
        var (findings, memory) = (new Findings(), new MemoryWatch());
        using var display = new Display();
        var longHours = seed < 0 ? hours : Math.Floor(hours / 2);
        var played = 0.0;
        for (var count = 0; count < (hours - longHours) / ShortSittingHours; count++)
            played += Play(seed + count, Math.Min(hours, ShortSittingHours), watch: null);
        if (longHours > 0) played += Play(-Math.Abs(seed), longHours, memory);

        Console.WriteLine($"{findings.WindowsSeen.Count} windows seen: {string.Join(' ', findings.WindowsSeen)}");
        Console.WriteLine($"{played:0.0} hours from seed {seed}, {display.Frames} frames drawn: {findings}; {memory}");
        if (findings.HasFaults || memory.Grows) Environment.ExitCode = 1;

        double Play(int ownSeed, double length, MemoryWatch? watch)
        {
            using var sitting = new Sitting(ownSeed, display, findings, watch);
            sitting.Play(length);
            Console.WriteLine(sitting);
            return sitting.Hours;
        }
    }
}
