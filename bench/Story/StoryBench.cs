/*
 * Plays the story once for each seed, one after the other, and prints how the days, the fights and
 * the hero's power went. Play lets a StoryPlayer live day after day and closes with two summaries,
 * even if he got stuck. Much of the state is reached through statics such as Current.Hero, so the
 * figures are printed before that seed's game is disposed of. Logged errors and dead ends set the
 * exit code, missed aims don't.
 */
using KeepTheLamp.Tests;
using KeepTheLamp.Tests.Playthrough;

namespace KeepTheLamp.Bench.Story;

/// <summary>A new account for each seed goes through the fifty places. Beside each figure stands what we aim at.</summary>
internal static class StoryBench
{
    /// <summary>
    /// Both days are included. A dead end has no day, and null matches no range, so it never counts
    /// as within them.
    /// </summary>
    private const int EarliestEnd = 6, LatestEnd = 8;

    /// <summary>A player who hasn't won all places by this day has met a wall.</summary>
    private const int LastDay = 16;

    /// <summary>The day on which a place should be won at the first try, and the power of the hero by then.</summary>
    private static readonly (string Place, int Day, int Power)[] aims =
    [
        ("1_10", 1, 580), ("2_1", 1, 760), ("2_10", 2, 1010), ("3_1", 2, 1050), ("3_5", 3, 1250),
        ("3_6", 3, 1400), ("4_1", 4, 1560), ("4_10", 5, 1880), ("5_1", 5, 1960), ("5_10", 6, 2230),
    ];

    public static void Run(IEnumerable<int> seeds, bool isBold)
    {
        var errors = 0;
        Log.Received.Add(message =>
        {
            if (message.Kind is not (LogKind.Error or LogKind.Exception)) return;
            errors++;
            Console.WriteLine($"{message.Text}\n{message.Stack}");
        });

        // The list plays the games here, once. Left lazy, the query would play them again for each
        // use below.
        var ends = seeds.Select(seed => Play(seed, isBold)).ToList();
        var deadEnds = ends.Count(day => day == null);
        Console.WriteLine($"The story ends on day {string.Join(", ", ends.Select(day => day?.ToString() ?? "none"))}: "
            + $"{ends.Count(day => day is >= EarliestEnd and <= LatestEnd)} of {ends.Count} within {EarliestEnd} to {LatestEnd}; "
            + $"{errors} errors, {deadEnds} dead ends");
        if (errors + deadEnds > 0) Environment.ExitCode = 1;
    }

    /// <returns>The day on which the last place is won.</returns>
    private static int? Play(int seed, bool isBold)
    {
        // Even seeds play in Chinese, odd ones in English, so two seeds in a row cover both.
        using var game = new LoggedInGame(seed % 2 == 0 ? GlobalConfig.I18N_ZH : GlobalConfig.I18N_EN).Guided();
        using var diary = new StreamWriter(Path.Combine(Directory.CreateTempSubdirectory("story").FullName, "diary.txt"));
        var player = new StoryPlayer(game, isBold);
        // The player's own day and seconds replace what stands before the first colon with two
        // spaces. Without such a colon IndexOf gives -1, and the step is kept whole from index 0.
        player.Bot.Diary.Written += step => diary.WriteLine($"{player.Day} {player.SecondsPlayed:0} s {step[(step.IndexOf(":  ") + 1)..]}");
        Dice.Seed(seed);
        Console.WriteLine($"Seed {seed}, diary in {((FileStream)diary.BaseStream).Name}");
        Console.WriteLine("day  new  again  swept  won  level  power  minutes  defeats    gold  diamonds  energy  gear (quality.level, stars)");
        try
        {
            while (!StoryPlayer.IsThrough)
            {
                // Day is the last day that was played, so day 16 is still played to its end, and a
                // story that ends on it counts. He is stuck when a 17th would begin.
                if (player.Day == LastDay) throw player.Bot.Stuck($"Day {LastDay} is over");
                player.PlayADay();
                PrintDay(player);
                if (Current.Hero.totalPay > 0) throw player.Bot.Stuck("He has paid at the till");
                diary.Flush();
            }
            Console.WriteLine($"\n{player.Evenings.Average(evening => evening.Minutes):0} minutes a day");
            return player.Day;
        }
        catch (Exception failure)
        {
            Console.WriteLine(failure);
            // Run counts null as a dead end, and the next seed still gets its turn.
            return null;
        }
        finally
        {
            PrintCurve(player.Attempts);
            PrintVariety(player);
        }
    }

    private static void PrintDay(StoryPlayer player)
    {
        var (hero, evening) = (Current.Hero, player.Evenings[^1]);
        var gear = Outfitting.Worn.Select(piece => $"{piece.Quality}.{piece.intensify}{new string('*', piece.star)}");
        Console.WriteLine($"{player.Day,3}{evening.New,5}{evening.Again,7}{evening.Swept,7}{StoryPlayer.Won,5}{hero.level,7}{hero.fightPower,7}{evening.Minutes,9:0}"
            + $"{player.Bot.Diary.Count("has lost"),9}{hero.coin,8}{hero.diamond,10}{hero.energe,8}  {string.Join(' ', gear)}");
    }

    /// <summary>Whether each evening is full and brings new places, and old ones are rarely fought again.</summary>
    private static void PrintVariety(StoryPlayer player)
    {
        // The last evening stops as soon as the story is through, so it may be short and would
        // spoil the minima.
        var (evenings, before) = (player.Evenings, player.Evenings.SkipLast(1).ToList());
        // A place that took 3 tries to win and was fought 4 times after that counts 7. Without
        // repeats DefaultIfEmpty gives place 0 with count 0, where MaxBy would throw on an empty
        // list of tuples.
        var (most, count) = player.Repeats.Select(place => (place.Key, place.Value + player.TriesFor(place.Key))).DefaultIfEmpty().MaxBy(place => place.Item2);
        Console.WriteLine($"{evenings.Sum(evening => evening.New)} new places, {evenings.Sum(evening => evening.Again)} fights in old ones, "
            + $"{evenings.Sum(evening => evening.Swept)} swept; most fights in one place: {count}, in {DungeonConfig.Instance.checkpoint[most].ID}");
        if (before.Count > 0)
            Console.WriteLine($"The evenings before the last: {before.Min(evening => evening.Minutes):0} minutes or longer, "
                + $"with {before.Min(evening => evening.New)} new places or more");
        Console.WriteLine($"Coffees drunk and energy bought: {player.Refills}; defeats: {player.Bot.Diary.Count("has lost")}\n");
    }

    private static void PrintCurve(List<Attempt> attempts)
    {
        Console.WriteLine("\nFirst try  day (aim)  level  power (aim)  advised  tries");
        foreach (var aim in aims)
        {
            // Attempts stand in the order of the fights, so the first match is the first try. An
            // aim without an attempt gets no line.
            if (attempts.FindAll(attempt => attempt.Place.ID == aim.Place) is not [var first, ..] tries) continue;
            Console.WriteLine($"{aim.Place,-9}{first.Day,5}{$"({aim.Day})",6}{first.Level,7}{first.Power,7}{$"({aim.Power})",7}"
                + $"{first.Place.fight,8}{tries.Count,7}");
        }
        var lost = attempts.Where(attempt => !attempt.IsWon).CountBy(attempt => attempt.Place.ID)
            .Select(place => $"{place.Key} x{place.Value}");
        // A player who isn't bold can't turn up here, as he waits for 1.02 times the advised power
        // before he tries.
        var warned = attempts.Where(attempt => attempt.Power < attempt.Place.fight).Select(attempt => $"{attempt.Place.ID} {(attempt.IsWon ? "won" : "LOST")}");
        Console.WriteLine($"Lost before they were won: {string.Join(", ", lost.DefaultIfEmpty("none"))}\n"
            + $"Fought in spite of the warning: {string.Join(", ", warned.DefaultIfEmpty("none"))}\n");
    }
}
