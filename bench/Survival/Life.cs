/*
 * Lets the bot play one account in this process and boils its life down to a Fate. Live plays city
 * after city, while Watch runs on each step of the diary and keeps the Fate up to date. A death
 * and a dead end both arrive as exceptions, which Live turns into the Fate's end. The diary goes
 * to the standard output, errors to the error stream.
 */
using System.Text.Json;
using KeepTheLamp.Tests;
using KeepTheLamp.Tests.Playthrough;
using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Bench.Survival;

/// <summary>One new account, from the title through so many cities, or to the first death.</summary>
internal static class Life
{
    public const string Beginner = "beginner", Good = "good";

    /// <summary>A player who has neither won nor died by this day is going round in circles.</summary>
    private const int LastDay = 60;

    /// <summary>
    /// A day and a half gives 1.5; the cast keeps the fraction.
    /// </summary>
    private static float Today => (float)Run.date.secondFromStart / GameDateTime.DAY_SECOND;

    /// <summary>Prints the whole diary, and in the last line the <see cref="Fate"/>.</summary>
    public static void Tell(int seed, string player, int cities)
    {
        var fate = new Fate(player, seed);
        Log.Received.Add(message =>
        {
            if (message.Kind is not (LogKind.Error or LogKind.Exception)) return;
            fate.Errors++;
            Console.Error.WriteLine($"{message.Text}\n{message.Stack}");
        });
        Live(fate, cities);
        // SurvivalBench reads the last line of the output as the Fate, so nothing may be printed
        // after it.
        Console.WriteLine(JsonSerializer.Serialize(fate));
        if (fate.Errors > 0 || fate.IsDeadEnd) Environment.ExitCode = 1;
    }

    private static void Live(Fate fate, int cities)
    {
        using var game = new LoggedInGame(fate.Seed % 2 == 0 ? GlobalConfig.I18N_ZH : GlobalConfig.I18N_EN);
        (game.ShowsNewPacks, game.TellsOfSkills) = (true, true);
        var bot = new Bot(game) { Habits = fate.Player == Good ? Habits.Good : Habits.Beginner };
        Dice.Seed(fate.Seed);
        var lastFight = "";
        bot.Diary.Written += step =>
        {
            Console.WriteLine(step);
            if (step.IndexOf("fights", StringComparison.Ordinal) is >= 0 and var start) lastFight = step[start..];
            Watch(bot, fate);
        };
        try
        {
            bot.BeginFirstRun();
            // The number is that of the city he lands in after lighting the one before: with one
            // city to light, the loop runs once, for city 2.
            for (var next = 2; next <= cities + 1; next++)
            {
                bot.LightTheCity(next, onVictory: () => fate.Lit.Add(Today));
                if (RoundMgr.Instance.GetCurRoundID() != next) throw bot.Stuck($"He has landed, but city {next} has not begun");
            }
            fate.End = $"has lit {cities}";
        }
        catch (HeroDied)
        {
            // Once the first city is lit its figures stand, and a later death doesn't touch them.
            if (fate.Lit.Count == 0) (fate.Days, fate.LowestHealth) = (Today, 0);
            fate.End = $"dead in {Scenes.Current} of city {fate.Lit.Count + 1} on day {Today:0.0} "
                + $"with {Vitals.currentHungry} food, as he {lastFight}";
        }
        catch (Exception failure)
        {
            (fate.IsDeadEnd, fate.End) = (true, "a dead end");
            Console.Error.WriteLine(failure);
        }
    }

    private static void Watch(Bot bot, Fate fate)
    {
        if (Today > LastDay) throw bot.Stuck($"Day {LastDay} has come");
        // The day limit above holds in later cities too, the figures below just for the first.
        if (fate.Lit.Count > 0) return;

        fate.Days = Today;
        if (Bag.Exists(item => Goods.AsWeapon(item) is { isShootBullet: true })) fate.FirstGun ??= Today;
        if (fate.FirstBoss == null && Map.bossList.Exists(boss => boss.Tile == Map.player.Tile)) fate.FirstBoss = Today;
        // Multiplied first, as whole numbers are divided: 45 of 200 gives 4500 / 200 = 22, where
        // 45 / 200 would give 0.
        if (IsOnFoot) fate.LowestHealth = Math.Min(fate.LowestHealth, 100 * Vitals.currentBlood / Vitals.maxBlood);
        fate.House = PrestigeItemMgr.Instance.HouseLevel;
        (fate.Buildings, fate.Bosses, fate.PlaneParts) = (bot.Searched.Count, Map.bossList.Count(boss => !boss.IsLivingBoss), Parts.Found);
    }
}
