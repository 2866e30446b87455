/*
 * Tests the end of a round: the fight at the airport, the ending, the box for the next city and
 * the flight there. One test goes straight through. The others close the game at each station or
 * during the fight, or lose the server's answer to the take-off. Copies of the money, the bag and
 * the box are taken on the way, and the state afterwards is compared with them.
 */
using KeepTheLamp.Tests.Modes;
using KeepTheLamp.Tests.Net;
using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Playthrough;

public sealed class FlightTests : LoggedInTest
{
    /// <summary>
    /// Counted from 0, as mapId is. The controls of the chart count from 1, so city 2 is tapped as
    /// map3.
    /// </summary>
    private const int NextCity = 2;

    /// <summary>
    /// Read anew at each use, so a test must keep the value in a variable before the event that it
    /// checks.
    /// </summary>
    private static (int Coins, long Favours) Money => (Current.Account.coins, Current.Hero.prestigeCoin);

    /// <summary>
    /// Each call builds a new list of ids and numbers, which later changes to the bag don't touch.
    /// </summary>
    private static List<(string, int)> Carried => Bag.Select(item => (item.metaID, item.num)).ToList();

    [Test]
    public void He_wins_the_airport_packs_the_box_and_wakes_in_a_harder_city()
    {
        var bot = BeforeTheAirport();
        var before = Money;

        bot.GoToAirport();
        bot.ThrowTheSwitch();
        bot.HoldTheRunway();
        bot.WatchTheEnding();
        bot.PackTheBox(Goods.Tin);
        // Must be read between packing and landing, because the box is empty once he has arrived.
        var packed = Contents(VoManger.instance.roundVo.roundChest);
        bot.TakeOff(NextCity);
        bot.Land();

        AssertArrived(packed, before);
    }

    [Test]
    public void Closing_the_game_at_any_station_loses_nothing_and_pays_nothing_twice()
    {
        game.WithAllParts().Carrying(Goods.Tin, 3).Carrying(Goods.PistolRounds, 20).Enter(GlobalConfig.SCENE_AIRPORT);
        var (bot, before) = (new Bot(game), Money);

        // Announces the end of the fight directly, so this test needs no battle to reach the
        // ending.
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.FINAL_FIGHT_END);
        CrashAndFind(GlobalConfig.SCENE_FINISH);
        // Leaving the ending by its button isn't enough to finish it: after the next crash he must
        // find himself there again.
        bot.Tap("Canvas/ExitBtn");
        CrashAndFind(GlobalConfig.SCENE_FINISH);
        bot.WatchTheEnding();
        CrashAndFind(GlobalConfig.SCENE_MAIN);
        bot.PackTheBox(Goods.Tin);
        var packed = Contents(VoManger.instance.roundVo.roundChest);
        CrashAndFind(GlobalConfig.SCENE_MAIN);
        bot.TakeOff(NextCity);
        // The open map shows that this crash falls between the take-off and the landing.
        Assert.That(IsOpen(nameof(MapUI)), "He is still in the air");
        CrashAndFind(GlobalConfig.SCENE_MAIN);
        AssertArrived(packed, before);
        CrashAndFind(GlobalConfig.SCENE_MAP);
        // Compares with the same money as before the flight, so a reward paid again on loading
        // would fail here.
        AssertArrived(packed, before);
    }

    [Test]
    public void Closing_the_game_in_the_fight_lets_him_begin_it_again([Values] bool isCrash)
    {
        var bot = BeforeTheAirport();
        var (brought, before) = (Carried, Money);
        bot.GoToAirport();
        bot.ThrowTheSwitch();
        // Goes on until the bag has changed and enemies are there. Otherwise the two ways of
        // closing couldn't be told apart below.
        while (Carried.SequenceEqual(brought) || !Enemies.Any())
        {
            if (!bot.StrikeWhoIsInReach()) bot.Wait();
        }

        var left = Carried;
        if (isCrash) game.RestartAfterCrash();
        else game.Restart();
        game.Tap("Title/Menu/Game/Begin");
        game.WaitUntil(() => Scenes.Current == GlobalConfig.SCENE_MAP, "The map");
        game.WaitForServer();

        // The unfinished fight has paid nothing, counts as no victory and is no longer marked as
        // going on.
        Assert.That((Money, Run.wonRound, VoManger.instance.blackBoard.isDuringFinalFight), Is.EqualTo((before, 0, false)));
        // After a crash he has what he brought to the airport. After an orderly close he has what
        // was left at that moment.
        Assert.That(Carried, Is.EqualTo(isCrash ? brought : left));
        bot.GoToAirport();
        // Before the switch is thrown again the airport must be empty, so no enemy remains from
        // the broken fight.
        Assert.That(Enemies, Is.Empty);
        bot.ThrowTheSwitch();
        bot.Wait(1);
        Assert.That(Enemies, Is.Not.Empty);
    }

    [Test]
    public void The_plane_takes_off_though_the_answer_of_the_server_got_lost([Values] bool serverKnowsNumbers)
    {
        game.HavingWon().OpenChart();
        // The answer is lost after the server has done its work, so the server is already in the
        // next round while the game isn't.
        var line = new BadLine(game.Server, GameConst.EnterNextRoundRequest, afterItIsDone: true, serverKnowsNumbers);
        Web.ConnectTo(line);
        // The loss is logged as errors, which have to be announced to LogWatch beforehand.
        LogWatch.Expect("response in error");
        LogWatch.Expect("OnError");
        game.Tap($"MapUI/View/Chart/Cities/map{NextCity + 1}");
        game.Press(Key.Enter);
        game.WaitForServer().Step(0.5f);

        // With the line working again, Enter repeats the request. The round must then be 2: a
        // flight counted twice would make it 3.
        line.IsDead = false;
        game.Press(Key.Enter);
        new Bot(game.WaitForServer()).Land();

        Assert.That((RoundMgr.Instance.CurRoundInfo.mapId, RoundMgr.Instance.GetCurRoundID()), Is.EqualTo((NextCity, 2)));
    }

    /// <summary>
    /// A bot on the map, with the things that a player has after a month in the city, except for those that need a blueprint.
    /// </summary>
    private Bot BeforeTheAirport()
    {
        game.WithAllParts().Carrying(Goods.Rifle).Carrying(Goods.RifleRounds, 100).Carrying(Goods.Sledgehammer)
            .Carrying(Goods.Painkillers, 15).Carrying(Goods.Helmet).Carrying(Goods.Vest).Carrying(Goods.MailSack).Carrying(Goods.Tin, 4);
        // Puts the player on the airport's tile before the map opens, so that the bot has no
        // journey to make first.
        var airport = Map.allBuildingVoList.First(building => building.metaBuildingType == BigMapLogicManger.FINAL_BOSS_BUILDING_META_ID);
        (Map.player.x, Map.player.y) = (airport.x, airport.y);
        return new Bot(game.Enter(GlobalConfig.SCENE_MAP));
    }

    private static List<(string, int)> Contents(ChestVo chest) => chest.itemVoList.ConvertAll(item => (item.metaID, item.num));

    /// <summary>
    /// Waits for the server before the crash, so that no request is still under way when the game
    /// goes down. The scene in which the game then resumes shows which station was kept.
    /// </summary>
    private void CrashAndFind(string scene)
    {
        game.WaitForServer().RestartAfterCrash();
        game.Tap("Title/Menu/Game/Begin");
        game.WaitUntil(() => Scenes.Current == scene, scene);
        game.WaitForServer();
    }

    /// <summary>
    /// Expects the first day of round 2, with the rewards of round 1 added once to the earlier
    /// money.
    /// </summary>
    private static void AssertArrived(List<(string, int)> packed, (int Coins, long Favours) before)
    {
        var (rounds, table) = (RoundMgr.Instance, RoundConfig.Instance);
        Assert.That((rounds.CurRoundInfo.mapId, rounds.GetCurRoundID(), Run.date.day), Is.EqualTo((NextCity, 2, 0)));
        Assert.That(rounds.GetZombiesUpValue(), Is.GreaterThan(1));
        // Asks for a box that isn't empty as well, since two empty ones would also be equal.
        Assert.That(Contents(Run.storageBox), Is.Not.Empty.And.EqualTo(packed));
        Assert.That(VoManger.instance.roundVo.roundChest.itemVoList, Is.Empty);
        // What he wears may come along, but the rest of the bag must stay behind.
        Assert.That(Bag.Where(item => !item.isWear), Is.Empty);
        Assert.That(Money, Is.EqualTo((before.Coins + table.GetGainCupByRound(1), before.Favours + table.GetGainPrestigeByRound(1))));
    }
}
