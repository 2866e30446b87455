using KeepTheLamp.Tests;
using KeepTheLamp.Tests.Playthrough;

namespace KeepTheLamp.Bench;

/// <summary>The bot lives through the first days of a new account, once for each seed. It tells every error and dead end that it meets.</summary>
internal static class DaysBench
{
    /// <summary>It is here to see much of the game, not to be judged by it.</summary>
    private const int DiamondsForRebirths = 5000;

    public static void Run(int days, int firstSeed, int seeds)
    {
        var errors = new HashSet<string>();
        Log.Received += message =>
        {
            if (message.Kind is LogKind.Error or LogKind.Exception && errors.Add(message.Text)) Console.WriteLine($"{message.Text}\n{message.Stack}");
        };

        var deadEnds = Enumerable.Range(firstSeed, seeds).Count(seed => !Play(seed, days));
        Console.WriteLine($"{seeds} runs of up to {days} days: {errors.Count} different errors, {deadEnds} dead ends");
        if (errors.Count + deadEnds > 0) Environment.ExitCode = 1;
    }

    private static bool Play(int seed, int days)
    {
        using var game = new LoggedInGame(seed % 2 == 0 ? GlobalConfig.I18N_ZH : GlobalConfig.I18N_EN);
        var bot = new Bot(game.Owning(diamonds: DiamondsForRebirths));
        Dice.Seed(seed);
        try
        {
            bot.BeginFirstRun();
            var lives = bot.Survive(() => bot.Scavenge(until: () => Sight.Run.date.day >= days));
            var diary = bot.Diary;
            Console.WriteLine($"Seed {seed}: {(lives ? "alive" : "dead")} on day {Sight.Run.date.day + 1}, {diary.Count("enters")} buildings, "
                + $"{diary.Count("has killed")} fights won, {diary.Count("trades")} trades, {diary.Count("has died")} deaths");
            if (!lives) Console.WriteLine(diary.LastSteps);
            return true;
        }
        catch (Exception failure)
        {
            Console.WriteLine($"Seed {seed}: {failure}");
            return false;
        }
    }
}
