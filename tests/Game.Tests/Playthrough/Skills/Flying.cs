using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Playthrough;

/// <summary>Leaves a city: the airport fight, the ending, the chest for the next city, and the flight.</summary>
public static class Flying
{
    private const int WorthAGrenade = 100;

    private static bool IsAtAirport => Scenes.Current == GlobalConfig.SCENE_AIRPORT;

    private static bool IsAtHome => Scenes.Current == GlobalConfig.SCENE_MAIN && IsOnFoot;

    public static BuildingVo Airport =>
        Map.allBuildingVoList.First(building => building.metaBuildingType == BigMapLogicManger.FINAL_BOSS_BUILDING_META_ID);

    public static void GoToAirport(this Bot bot) => bot.TravelTo(Airport, isThere: () => IsAtAirport);

    /// <summary>Plays a whole city, from its first morning to the first morning in the next one.</summary>
    /// <param name="onVictory">Called when the airport fight is won.</param>
    public static void LightTheCity(this Bot bot, int nextCity, Action onVictory)
    {
        bot.Searched.Clear();
        while (!IsAtAirport)
        {
            bot.LiveInTheCity();
            Dodging.HasFled(bot.GoToAirport);
        }
        bot.ThrowTheSwitch();
        bot.HoldTheRunway();
        onVictory();
        bot.WatchTheEnding();
        bot.PackTheBox(WorthTheFlight());
        bot.TakeOff(nextCity);
        bot.Land();
    }

    /// <summary>Begins the airport fight.</summary>
    public static void ThrowTheSwitch(this Bot bot)
    {
        while (!VoManger.instance.blackBoard.isDuringFinalFight)
        {
            if (TopWindow != null) bot.Press(Key.Enter);
            else bot.Address(All<NPCObjectHolder>().Single(), Key.R);
        }
        bot.Note("has thrown the switch");
    }

    /// <summary>
    /// Plays the airport fight until the ending begins. The hero stands still, and attacks as soon as his weapon reaches an enemy.
    /// </summary>
    public static void HoldTheRunway(this Bot bot)
    {
        while (IsAtAirport)
        {
            var isWon = AirMgr.Instance.LeftBossCount == 0;
            var isBusy = !isWon && (bot.AnswerDialogs() || bot.Heal() || bot.StepAside() || bot.ThrowAtTheStrong()
                || bot.StrikeWhoIsInReach() || bot.FightWhoIsNear() || bot.LookAfterHimself());
            if (!isBusy) bot.Wait();
        }
    }

    /// <summary>Plays the ending until the hero is at home.</summary>
    public static void WatchTheEnding(this Bot bot)
    {
        bot.Note("watches the ending");
        bot.Tap("Canvas/ExitBtn");
        while (!IsAtHome) bot.Wait();
        bot.Wait(1.5f);
        bot.AnswerDialogs();
    }

    /// <summary>Packs one stack of each item for the next city.</summary>
    public static void PackTheBox(this Bot bot, params string[] items)
    {
        bot.AskOldMan("ChestBtn");
        var grid = TopWindow!.GetComponent<RoundChestDialog>()!.ownContent;
        foreach (var id in items) bot.Tap(Wearing.CellOf(Bag.First(item => item.metaID == id), grid)!);
        bot.Press(Key.Enter);
        bot.AnswerDialogs();
    }

    /// <summary>What the bot needs most, as far as the box holds it. What it wears comes along by itself.</summary>
    private static string[] WorthTheFlight()
    {
        var (room, packed) = (RoundChestMgr.Instance.GetChestMaxWeight(), new List<string>());
        var loose = Bag.Where(item => !item.isWear && !item.IsCountedByServer);
        foreach (var item in loose.OrderByDescending(Needs.Of).DistinctBy(item => item.metaID))
        {
            if (item.num * item.meta!.weight > room) continue;
            room -= item.num * item.meta.weight;
            packed.Add(item.metaID);
        }
        return [.. packed];
    }

    /// <summary>Chooses the next city, and waits until the plane has started.</summary>
    public static void TakeOff(this Bot bot, int mapId)
    {
        bot.AskOldMan("GoBtn");
        bot.Tap($"MapUI/View/Chart/Cities/map{mapId + 1}");
        bot.Press(Key.Enter);
    }

    public static void Land(this Bot bot)
    {
        while (GameVariable.FinishGame || IsOpen(nameof(MapUI)) || !IsAtHome) bot.Wait();
        bot.Wait(1.5f);
        bot.AnswerDialogs();
    }

    private static bool ThrowAtTheStrong(this Bot bot) =>
        Fighting.Threat == null && Enemies.Where(enemy => enemy.vo!.blood > WorthAGrenade).Any(bot.ThrowAt);

    private static void AskOldMan(this Bot bot, string button)
    {
        bot.Use(All<OldManStuff>().Single(), until: () => IsOpen(nameof(RoundTalkUI)));
        bot.Tap("RoundTalkUI/ContentPanel/" + button);
    }
}
