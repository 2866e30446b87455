using KeepTheLamp.Tests;
using KeepTheLamp.Tests.Modes.Fights;
using KeepTheLamp.Tests.Playthrough;

namespace KeepTheLamp.Bench;

/// <summary>The fifty places of the story mode, each with gear of just the power that it advises, and three buns.</summary>
internal static class PlaceBench
{
    /// <param name="only">A chapter such as "2", a place such as "2_3", or nothing for all.</param>
    public static void Play(IEnumerable<int> seeds, string only)
    {
        List<CheckPointInfo> places;
        using (new LoggedInGame())
            places =
                [.. DungeonConfig.Instance.checkpoint.Where(place => only == "" || place.ID == only || place.ID.StartsWith(only + "_"))];

        var (won, played) = (0, 0);
        foreach (var place in places)
        {
            var runs = seeds.Select(seed => Play(place.ID, seed)).ToList();
            Console.WriteLine($"{place.ID,-4} {(CombatPassType)place.pass,-9} {string.Join(", ", runs.Select(run => run.Story))}");
            (won, played) = (won + runs.Count(run => run.IsWon), played + runs.Count);
        }
        Console.WriteLine($"Of {played} fights {won} were won");
    }

    private static (bool IsWon, string Story) Play(string place, int seed)
    {
        using var game = new LoggedInGame();
        try
        {
            game.ReadyFor(place);
            Dice.Seed(seed);
            game.EnterStory();
            var (start, hero) = (Time.Now, Current.Hero);
            var isWon = new Bot(game).WinPlace();
            var buns = ItemMgr.Instance.GetUsedItems().GetValueOrDefault(Stages.Buns);
            return (isWon, $"{(isWon ? "won" : "LOST")} in {Time.Now - start:0} s (health {hero.Hp}/{hero.maxHp}, {buns} buns)");
        }
        catch (Exception failure)
        {
            Environment.ExitCode = 1;
            return (false, $"NO END: {failure.Message}");
        }
    }
}
