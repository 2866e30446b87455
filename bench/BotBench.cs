using KeepTheLamp.Tests;
using KeepTheLamp.Tests.Playthrough;
using KeepTheLamp.Tests.Progression;
using KeepTheLamp.Tests.Scene;

namespace KeepTheLamp.Bench;

/// <summary>
/// The bot plays a new account for each seed, in both languages by turns, and tells every error and dead end that it meets.
/// </summary>
internal static class BotBench
{
    private const int LinesOfStack = 10;

    /// <summary>The bot plays the journey of the tests, with other cities and other luck.</summary>
    public static void FirstDay(IEnumerable<int> seeds) => Run(seeds, (_, bot, _) => FirstDayTests.Play(bot));

    /// <summary>A hero whom nothing can stop empties a building of the next kind for each seed, and talks to the people in it.</summary>
    public static void Tour(IEnumerable<int> seeds) => Run(seeds, (game, bot, seed) =>
    {
        const int plenty = 100_000;
        var kinds = BuildingSurvey.Kinds.ToList();
        game.NewRun().Named().OnDay(12);
        (Sight.Vitals.baseMaxBlood, Sight.Vitals.maxBlood, Sight.Vitals.currentBlood) = (plenty, plenty, plenty);
        game.Carrying(Goods.Axe, 3).EnterBuilding(kinds[seed % kinds.Count], seed);
        bot.ClearBuilding();
        bot.MeetEverybody();
        bot.Leave();
    });

    private static void Run(IEnumerable<int> seeds, Action<LoggedInGame, Bot, int> plan)
    {
        var errors = new HashSet<string>();
        Log.Received.Add(message =>
        {
            if (message.Kind is not (LogKind.Error or LogKind.Exception) || !errors.Add(message.Text)) return;
            Console.WriteLine(string.Join('\n', message.Stack.Split('\n').Take(LinesOfStack).Prepend(message.Text)));
        });

        var deadEnds = seeds.Count(seed => !Play(seed, plan));
        Console.WriteLine($"{seeds.Count()} runs: {errors.Count} different errors, {deadEnds} dead ends");
        if (errors.Count + deadEnds > 0) Environment.ExitCode = 1;
    }

    private static bool Play(int seed, Action<LoggedInGame, Bot, int> plan)
    {
        using var game = new LoggedInGame(seed % 2 == 0 ? GlobalConfig.I18N_ZH : GlobalConfig.I18N_EN) { ShowsNewPacks = true };
        var bot = new Bot(game);
        var diary = bot.Diary;
        Dice.Seed(seed);
        try
        {
            plan(game, bot, seed);
            Console.WriteLine($"Seed {seed}: day {Sight.Run.date.day + 1}, {diary.Count("enters")} buildings, "
                + $"{diary.Count("has killed")} fights won, {diary.Count("trades")} trades, {diary.Count("has died")} deaths");
            return true;
        }
        catch (Exception failure)
        {
            Console.WriteLine($"Seed {seed}: {failure}\n{(failure.Message.Contains(diary.LastSteps) ? "" : diary.LastSteps)}");
            return false;
        }
    }
}
