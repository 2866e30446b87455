using KeepTheLamp.Tests;
using KeepTheLamp.Tests.Modes;
using KeepTheLamp.Tests.Modes.Defence;
using KeepTheLamp.Tests.Modes.Fights;
using KeepTheLamp.Tests.Safehouse;

namespace KeepTheLamp.Bench.Soak;

/// <summary>
/// A player who spends half his time hitting keys at random would never see the later game. So this puts him there, from the title.
/// </summary>
internal static class HeadStarts
{
    /// <summary>This restarts the game, so it comes before the other head starts.</summary>
    public static void InStory(LoggedInGame game, Random random)
    {
        var places = DungeonConfig.Instance.checkpoint;
        game.ReadyFor(places[random.Next(places.Length)].ID);
    }

    /// <returns>Where the player is now.</returns>
    public static string InSurvival(LoggedInGame game, Random random)
    {
        var (kind, day) = (random.Next(4), random.Next(2, 30));
        var night = Math.Min(DefendConfig.Instance.checkpoint.Length, random.Next(1, 20));
        if (kind == 0) game.NewRun().OnDay(day).LivingAtLevel(random.Next(1, 11));
        else if (kind == 1) game.BeforeNight(night, isGuided: night == 1);
        else game.WithAllParts();

        game.Owning(coins: random.Next(5000), diamonds: random.Next(5000));
        game.Carrying(Goods.MailSack).Carrying(Goods.Rifle).Carrying(Goods.RifleRounds, 100).Carrying(Goods.Sledgehammer)
            .Carrying(Goods.Painkillers, 10);
        var items = MetaItemConfig.instance.itemList;
        for (var i = 0; i < 12; i++) game.Carrying(items[random.Next(items.Length)].ID, random.Next(1, 4));
        if (kind == 3) game.Enter(GlobalConfig.SCENE_AIRPORT);
        else game.EnterSafeHouse();
        return kind switch { 0 => $"day {day}", 1 => $"night {night}", 2 => "the eve of the airport", _ => "the airport" };
    }
}
