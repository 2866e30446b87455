/*
 * Tests the commands for testers, from the panel on the screen down to what the server keeps. Most
 * tests start a run, send a command through Order and then read the game's state. Order turns on
 * Settings.Current.HasTesterCommands, passes the command to GMMgr and waits for the server, so
 * results can be read right after it. One test leaves that switch alone to show that neither game
 * nor server obeys an ordinary player.
 */
using KeepTheLamp.LocalServer;
using KeepTheLamp.Tests.Modes;
using KeepTheLamp.Tests.Modes.Defence;

namespace KeepTheLamp.Tests.DevTools;

public sealed class TesterTests : LoggedInTest
{
    private const string Panel = "GMUI/ContentPanel/";

    private static int HouseLevel => PrestigeItemMgr.Instance.GetServerWorkShopLv(GameConst.SaveHouseName);

    /// <summary>
    /// Each case holds a command, its parameter, a function that looks up the result, and the
    /// expected value. The look is a function because the cases are listed before any game runs; it
    /// may be called only after the command.
    /// </summary>
    private static IEnumerable<TestCaseData> Commands()
    {
        static TestCaseData Case(GMType command, string param, Func<object> look, object expected) =>
            new TestCaseData(command, param, look, expected).SetName($"Tester command {command}: {param}");

        static object Clock() => (Current.Run.date.day, Current.Run.date.hour, Current.Run.date.min);
        static object TinsOwned() => Current.Player.GetOwnItemNumByMetaId(Goods.Sandwich);
        // Has the limit worked out afresh before reading it, so a value that the next calculation
        // would overwrite doesn't pass.
        static object LimitAfterDressing()
        {
            PlayerVoHanlder.RecalcuatePlayerBasicProperty();
            return Current.Vitals.maxWeight;
        }

        // Empty and unreadable entries are passed over: 3 and 2 make 5.
        yield return Case(GMType.AddItem, $"{Goods.Sandwich},3;;nonsense;{Goods.Sandwich},2", TinsOwned, 5);
        // A known item with an unreadable number ends the list instead: the 3 before it are added,
        // the 2 after it are not.
        yield return Case(GMType.AddItem, $"{Goods.Sandwich},3;{Goods.Sandwich},x;{Goods.Sandwich},2", TinsOwned, 3);
        yield return Case(GMType.ChangeTime, "4day2hour3mins", Clock, (4, 2, 3));
        // The form must be complete. Without minutes the command does nothing, and the day stays
        // 0.
        yield return Case(GMType.ChangeTime, "4day2hour", () => Current.Run.date.day, 0);
        // The form is right but the day is too large, so the clock stays where it was.
        yield return Case(GMType.ChangeTime, "99999day0hour0mins", () => Current.Run.date.day, 0);
        yield return Case(GMType.FillRoleState, "", () => Current.Vitals.maxBlood - Current.Vitals.currentBlood, 0);
        yield return Case(GMType.SetBagLimit, "2000", LimitAfterDressing, 2000);
        // Not a number. The case only asks that the limit stays above zero.
        yield return Case(GMType.SetBagLimit, "much", () => Current.Vitals.maxWeight > 0, true);
        yield return Case(GMType.ForceOpenDF, "true", () => Current.Run.CheckShowDefendEntry(), true);
        yield return Case(GMType.ForceOpenDF, "false", () => Current.Run.CheckShowDefendEntry(), false);
        yield return Case(GMType.AddAllWeapon, "", () => Current.Player.bagList.Count(item => item.durability > 0) > 10, true);
        yield return Case(GMType.ForceReformLv, "ReformLv = 3", () => Current.Account.characterUnlockVo.HasSwitch(1), true);
        // The bag isn't empty beforehand, since the test hands out six pistol rounds before it
        // gives the command.
        yield return Case(GMType.ClearBag, "", () => Current.Player.bagList.Count, 0);
        yield return Case(GMType.ChangeDfPass, "5", () => Current.Run.GetCurPassId(), 5);
        yield return Case(GMType.Activity, "1", () => OldActivityMgr.Instance.FirstRecharge, ActivityState.Ready);
        yield return Case(GMType.Activity, "5", () => Current.Account.diamond > 0, true);
        yield return Case(GMType.Activity, "6", () => AdventureVIPMgr.Instance.HadOwnYCard(), true);
        yield return Case(GMType.Activity, "3", () => OldActivityMgr.Instance.TotalPay, 6);
        yield return Case(GMType.HouseUpgrade, "6", () => HouseLevel, 6);
        yield return Case(GMType.EnqueueGiftPack, "101", () => VoManger.instance.giftPackVo.CheckIsCurActiveTrigger(101), true);
    }

    /// <summary>
    /// Opens the panel with AddItem chosen. The restart as a tester has to come first, since the
    /// button is there only for testers.
    /// </summary>
    [ScreenState]
    public static void GMUI(LoggedInGame game)
    {
        AsTester(game).NewRun().EnterSafeHouse().Tap("LogConsole/GMBtn");
        game.Step(0.5f);
        game.Tap(Panel + "Commands/AddItem");
    }

    [Test]
    public void The_panel_carries_out_the_chosen_command_once()
    {
        GMUI(game);
        game.Tap(Panel + "OkBtn");
        // The second tap must do nothing: three sandwiches are there afterwards, not six.
        game.Tap(Panel + "OkBtn");

        Assert.That(Current.Player.GetOwnItemNumByMetaId(Goods.Sandwich), Is.EqualTo(3));
    }

    [TestCaseSource(nameof(Commands))]
    public void A_command_does_what_it_says(GMType command, string param, Func<object> look, object expected)
    {
        game.NewRun().Carrying(Goods.PistolRounds, 6).EnterSafeHouse();
        // Takes some blood away first, so that filling up has something to do.
        Current.Vitals.SubBlood(10);

        Order(command, param);

        Assert.That(look(), Is.EqualTo(expected));
    }

    [Test]
    public void Money_and_energy_come_from_the_server_and_stay()
    {
        (int, int, int, int) Owned() => (Current.Account.diamond, Current.Account.coins, Current.Hero.prestigeCoin, Current.Hero.energe);
        game.NewRun().Owning(coins: 1, diamonds: 2).EnterSafeHouse();
        // Prestige and energy aren't set by the test, so their values beforehand are kept to
        // compare with.
        var (_, _, prestige, energy) = Owned();

        // Diamonds go from 2 to 102 and coins from 1 to 501. "Gold,5" and "Cap" without an amount
        // must leave all four values as they are.
        foreach (var param in new[] { "Diamond,100", "Cap,500", "Prestige,7", "Energy,30", "Gold,5", "Cap" })
            Order(GMType.AddCurrency, param);

        Assert.That(Owned(), Is.EqualTo((102, 501, prestige + 7, energy + 30)));
        // Owned is read again after the game was closed and continued, so a change that was made
        // only in the running game would be lost here.
        game.CloseAndContinue();
        Assert.That(Owned(), Is.EqualTo((102, 501, prestige + 7, energy + 30)));
    }

    [Test]
    public void No_command_fails_at_the_title_before_there_is_a_run()
    {
        // Goes through the whole list of commands with their own parameters, or an empty one where
        // there is none. An exception from any of them fails the test.
        foreach (var command in GMConfig.Instance.GM) Order(command.type, command.param ?? "");

        Assert.That(Scenes.Current, Is.EqualTo(GlobalConfig.SCENE_WELCOME));
    }

    [Test]
    public void The_daily_bag_can_be_had_again()
    {
        const int FreeBag = 1;
        var presents = OldActivityMgr.Instance;
        game.NewRun().EnterSafeHouse();
        presents.OnGetGiftRequest(ActivityType.DailyGiftPack, FreeBag);
        game.WaitForServer();
        // Makes sure that the bag counts as taken; otherwise the last assertion would hold without
        // the command.
        Assert.That(presents.IsTaken(ActivityType.DailyGiftPack, FreeBag));

        Order(GMType.Activity, "300");

        Assert.That(presents.IsTaken(ActivityType.DailyGiftPack, FreeBag), Is.False);
    }

    [Test]
    public void A_pack_on_offer_can_be_had_without_the_till_but_only_once()
    {
        game.NewRun().EnterSafeHouse();
        // Puts the pack on offer, which the purchase below depends on.
        Order(GMType.EnqueueGiftPack, "101");
        var before = Current.Player.bagList.Sum(item => item.num);

        Order(GMType.FakeBuyGiftPack, "101");
        var after = Current.Player.bagList.Sum(item => item.num);
        Order(GMType.FakeBuyGiftPack, "101");

        // The first purchase adds items and the second adds none, so the sum after it equals the
        // one taken in between.
        Assert.That(after, Is.GreaterThan(before).And.EqualTo(Current.Player.bagList.Sum(item => item.num)));
    }

    [Test]
    public void A_night_that_was_skipped_to_counts_when_it_is_won()
    {
        game.BeforeNight(1);
        // Skips from night 1 to 5 before the night is entered. The server's record must then say
        // 5, not 1.
        Order(GMType.ChangeDfPass, "5");
        game.EnterNight().WinTheNight().WaitForServer();

        Assert.That(game.Server.The<DefenceNights>().won, Is.EqualTo(5));
    }

    [Test]
    public void A_night_can_be_left()
    {
        game.BeforeNight(1).EnterNight();
        Order(GMType.ExitDefendGame, "");
        // The wait is the whole check: the command has to lead to the house by day.
        game.WaitUntil(() => Scenes.Current == GlobalConfig.SCENE_MAIN, "The house by day");
    }

    [Test]
    public void The_airport_can_be_won()
    {
        game.WithAllParts().Enter(GlobalConfig.SCENE_AIRPORT);
        Order(GMType.AirportWin, "");
        // Here too the test consists of waiting for the scene that a victory leads to.
        game.WaitUntil(() => Scenes.Current == GlobalConfig.SCENE_FINISH, "The ending");
    }

    [Test]
    public void A_player_has_no_button_and_neither_game_nor_server_obeys_him()
    {
        game.NewRun().Owning(diamonds: 2).EnterSafeHouse();

        // Called directly and not through Order, which would turn on the tester commands. The next
        // two calls go past GMMgr to the server's side, so the refusal there is tested on its own.
        GMMgr.Instance.ReceiveCommond(GMType.AddItem, $"{Goods.Sandwich},3");
        ServerDataMgr.Instance.OnRpgGMCommond(GMOper.Diamonds, 100);
        ServerDataMgr.Instance.OnRpgOperWarItemRequest(PrestigeItemMgr.Upgrade, new() { Id = PrestigeItemMgr.HouseCode, Lv = 6 }, []);
        game.WaitForServer();

        Assert.That(SceneObject.FindAll<GMButton>(), Is.Empty);
        // No sandwiches, still the 2 diamonds from the start, and the house at level 1 instead of
        // 6.
        Assert.That((Current.Player.GetOwnItemNumByMetaId(Goods.Sandwich), Current.Account.diamond, HouseLevel), Is.EqualTo((0, 2, 1)));
    }

    /// <summary>
    /// Sets the switch as part of the restart, so the game comes up with it. Order sets it in a
    /// running game, which is enough for commands that don't go through the panel.
    /// </summary>
    private static LoggedInGame AsTester(LoggedInGame game)
    {
        game.RestartAfterCrash(() => Settings.Current.HasTesterCommands = true);
        return game;
    }

    private void Order(GMType command, string param)
    {
        Settings.Current.HasTesterCommands = true;
        GMMgr.Instance.ReceiveCommond(command, param);
        game.WaitForServer();
    }
}
