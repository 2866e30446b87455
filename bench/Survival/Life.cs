using System.Text.Json;
using KeepTheLamp.Tests;
using KeepTheLamp.Tests.Playthrough;
using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Bench.Survival;

/// <summary>One new account, from the title to the second city or to the first death.</summary>
internal static class Life
{
    public const string Beginner = "beginner", Good = "good";

    private const int NextCity = 2;

    /// <summary>A player who has neither won nor died by this day is going round in circles.</summary>
    private const int LastDay = 60;

    private static float Today => (float)Run.date.secondFromStart / GameDateTime.DAY_SECOND;

    /// <summary>Prints the whole diary, and in the last line the <see cref="Fate"/>.</summary>
    public static void Tell(int seed, string player)
    {
        var fate = new Fate(player, seed);
        Log.Received.Add(message =>
        {
            if (message.Kind is not (LogKind.Error or LogKind.Exception)) return;
            fate.Errors++;
            Console.Error.WriteLine($"{message.Text}\n{message.Stack}");
        });
        Live(fate);
        Console.WriteLine(JsonSerializer.Serialize(fate));
        if (fate.Errors > 0 || fate.IsDeadEnd) Environment.ExitCode = 1;
    }

    private static void Live(Fate fate)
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
            if (fate.Victory == null) Watch(bot, fate);
        };
        try
        {
            bot.BeginFirstRun();
            bot.LightTheCity(NextCity, onVictory: () => fate.Victory = fate.Days = Today);
            if (RoundMgr.Instance.GetCurRoundID() != 2) throw bot.Stuck("He has landed, but the second city has not begun");
            fate.End = "has lit the city";
        }
        catch (HeroDied)
        {
            (fate.Days, fate.LowestHealth) = (Today, 0);
            fate.End = $"dead in {Scenes.Current} with {Vitals.currentHungry} food, as he {lastFight}";
        }
        catch (Exception failure)
        {
            (fate.IsDeadEnd, fate.End) = (true, "a dead end");
            Console.Error.WriteLine(failure);
        }
    }

    private static void Watch(Bot bot, Fate fate)
    {
        fate.Days = Today;
        if (fate.Days > LastDay) throw bot.Stuck($"Day {LastDay} has come");
        if (Bag.Exists(item => Goods.AsWeapon(item) is { isShootBullet: true })) fate.FirstGun ??= Today;
        if (fate.FirstBoss == null && Map.bossList.Exists(boss => boss.Tile == Map.player.Tile)) fate.FirstBoss = Today;
        if (IsOnFoot) fate.LowestHealth = Math.Min(fate.LowestHealth, 100 * Vitals.currentBlood / Vitals.maxBlood);
        (fate.Buildings, fate.Bosses, fate.Parts) = (bot.Searched.Count, Map.bossList.Count(boss => !boss.IsLivingBoss), Parts.Found);
    }
}
