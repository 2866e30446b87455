using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Playthrough;

/// <summary>The way out of a city: the runway, the ending, the box and the flight.</summary>
public static class Flying
{
    private const int WorthAGrenade = 100;

    private static bool IsAtAirport => Scenes.Current == GlobalConfig.SCENE_AIRPORT;

    private static bool IsAtHome => Scenes.Current == GlobalConfig.SCENE_MAIN && IsOnFoot;

    public static BuildingVo Airport =>
        Map.allBuildingVoList.First(building => building.metaBuildingType == BigMapLogicManger.FINAL_BOSS_BUILDING_META_ID);

    public static void GoToAirport(this Bot bot) => bot.TravelTo(Airport, isThere: () => IsAtAirport);

    /// <summary>From the first morning in a city to the first in the next.</summary>
    /// <param name="onVictory">When the runway is lit.</param>
    public static void LightTheCity(this Bot bot, int nextCity, Action onVictory)
    {
        while (!IsAtAirport)
        {
            bot.LiveInTheCity();
            Dodging.HasFled(bot.GoToAirport);
        }
        bot.ThrowTheSwitch();
        bot.HoldTheRunway();
        onVictory();
        bot.WatchTheEnding();
        bot.TakeOff(nextCity);
        bot.Land();
    }

    /// <summary>Little Wei asks, and he says yes.</summary>
    public static void ThrowTheSwitch(this Bot bot)
    {
        while (!VoManger.instance.blackBoard.isDuringFinalFight)
        {
            if (TopWindow != null) bot.Press(Key.Enter);
            else bot.Address(All<NPCObjectHolder>().Single(), Key.R);
        }
        bot.Note("has thrown the switch");
    }

    /// <summary>Until the ending begins. He lets them come, and fires as soon as his weapon reaches one.</summary>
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

    /// <summary>Until he is at home.</summary>
    public static void WatchTheEnding(this Bot bot)
    {
        bot.Note("watches the ending");
        bot.Tap("Canvas/ExitBtn");
        while (!IsAtHome) bot.Wait();
        bot.Wait(1.5f);
        bot.AnswerDialogs();
    }

    /// <summary>One stack of each.</summary>
    public static void PackTheBox(this Bot bot, params string[] items)
    {
        bot.AskOldMan("ChestBtn");
        var grid = TopWindow!.GetComponent<RoundChestDialog>()!.ownContent;
        foreach (var id in items) bot.Tap(Wearing.CellOf(Bag.First(item => item.metaID == id), grid)!);
        bot.Press(Key.Enter);
        bot.AnswerDialogs();
    }

    /// <summary>Until the plane is in the air.</summary>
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
