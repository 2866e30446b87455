using KeepTheLamp.Tests.ScreenCheck;

namespace KeepTheLamp.Bench.Soak;

/// <summary>
/// Hours of play in all modes, by the bot and by a monkey in turns. The first half is short sittings, each with an account and a
/// seed of its own, in which the game is often killed. The second half is one sitting without a restart, so that a memory leak shows.
/// That one has the seed with a minus, and such a seed plays it alone. Before it, and on top of the hours, the monkey tries every screen.
/// </summary>
internal static class SoakBench
{
    private const double ShortSittingHours = 0.5;

    /// <summary>Screens that rightly log a fault: one can't write to the disk, the other has a login that our server refuses.</summary>
    private static readonly string[] failingOnPurpose = ["CommonMsgOneBtnDialog_cannot_save", DialogConfig.PcLoginDialog];

    public static void Run(double hours, int seed)
    {
        var (findings, memory) = (new Findings(), new MemoryWatch());
        using var display = new Display(memory);
        var longHours = seed < 0 ? hours : Math.Floor(hours / 2);
        var played = 0.0;
        for (var count = 0; count < (hours - longHours) / ShortSittingHours; count++)
            played += Play(seed + count, Math.Min(hours, ShortSittingHours), watch: null);
        if (longHours > 0) TryScreens(ScreenState.All, Math.Abs(seed), display, findings);
        if (longHours > 0) played += Play(-Math.Abs(seed), longHours, memory);

        Console.WriteLine($"{findings.WindowsSeen.Count} windows seen: {string.Join(' ', findings.WindowsSeen)}");
        Console.WriteLine($"{played:0.0} hours from seed {seed}, {display.Frames} frames drawn: {findings}; {memory}");
        if (findings.HasFaults || memory.Fails) Environment.ExitCode = 1;

        double Play(int ownSeed, double length, MemoryWatch? watch)
        {
            using var sitting = new Sitting(ownSeed, display, findings, watch);
            sitting.Play(length);
            Console.WriteLine(sitting);
            return sitting.Hours;
        }
    }

    /// <param name="only">A part of the name of the screens' states.</param>
    public static void Screens(int seed, string only)
    {
        var findings = new Findings();
        using var display = new Display(new MemoryWatch());
        TryScreens(ScreenState.All.Where(screen => screen.Name.Contains(only)), seed, display, findings);
        Console.WriteLine(findings);
        if (findings.HasFaults) Environment.ExitCode = 1;
    }

    private static void TryScreens(IEnumerable<ScreenState> screens, int seed, Display display, Findings findings)
    {
        foreach (var screen in screens.Where(screen => !failingOnPurpose.Contains(screen.Name)))
        {
            using var sitting = new Sitting(seed, display, findings, memory: null);
            sitting.Try(screen);
        }
    }
}
