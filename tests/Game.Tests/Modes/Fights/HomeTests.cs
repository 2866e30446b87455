using KeepTheLamp.LocalServer;
using KeepTheLamp.Tests.Net;
using KeepTheLamp.Tests.Playthrough;

namespace KeepTheLamp.Tests.Modes.Fights;

/// <summary>The way from home into a fight, and every way back.</summary>
public sealed class HomeTests : LoggedInTest
{
    private const string Home = "SetUpSceneUI/";

    private Purse Purse => game.Server.The<Purse>();

    [TestCase(1, TestName = "A_first_win_pays_once_what_its_result_shows")]
    [TestCase(3, TestName = "A_later_win_pays_once_what_its_result_shows")]
    public void A_win_pays_once_what_its_result_shows(int won)
    {
        game.AtStoryHome(won, level: 59).Press(Home + "Chapter/Chapter1/buildNode/build2");
        var before = Books();
        game.Press("ReadyFightUI/ContentPanel/FightBtn").ArriveInFight().PickUp(HomeScreens.Nails, HomeScreens.Broom);
        game.Win().WaitFor("CombatWinUI/ContentPanel/HomeBtn");
        game.WaitForServer().Step(2f);
        var shown = Shown("CombatWinUI");
        game.Press("CombatWinUI/ContentPanel/HomeBtn");

        AssertSoundAtHome(Math.Max(won, 2));
        Assert.That(PaidSince(before), Is.EquivalentTo(shown));
    }

    [Test]
    public void Enter_that_is_tapped_on_and_on_in_a_fight_buys_no_revival()
    {
        game.Owning(diamonds: 100).AtStoryHome(won: 1).InFight(1).Fall();
        for (var tap = 0; tap < 10; tap++)
        {
            game.Press(Key.Enter);
            game.WaitForServer().Step(1);
        }
        Assert.That((Sight.IsOpen(nameof(ReviveUI)), Current.Account.diamond), Is.EqualTo((true, 100)));
    }

    [TestCase("ReviveBtn")]
    [TestCase("CancelBtn")]
    public void A_click_that_was_meant_for_a_zombie_neither_buys_a_revival_nor_gives_up(string button)
    {
        game.Owning(diamonds: 100).AtStoryHome(won: 1).InFight(1);
        GameVariable.InvincibleTime = 0;
        HeroMgr.Instance.EnemyAttack(1_000_000);
        game.Step(0.3f);
        game.Press($"ReviveUI/ContentPanel/{button}");
        Assert.That((Sight.IsOpen(nameof(ReviveUI)), Current.Account.diamond), Is.EqualTo((true, 100)));
    }

    /// <param name="report">What the server knows of the report whose answer is lost.</param>
    [Test]
    public void A_win_pays_though_the_connection_breaks_as_it_is_reported(
        [Values] bool isFirstReport, [Values("never heard", "remembered", "forgotten")] string report)
    {
        game.AtStoryHome(won: 1, level: 59);
        var before = Books();
        game.InFight(1).PickUp(HomeScreens.Nails);
        if (!isFirstReport) game.Win();
        LogWatch.Expect("response in error");
        LogWatch.Expect("OnError");
        var line = new BadLine(
            game.Server, GameConst.EndDungeonRequest, afterItIsDone: report != "never heard", knowsNumbers: report != "forgotten");
        Web.ConnectTo(line);
        if (isFirstReport) game.Win();
        TryAgain();
        TryAgain();
        game.WaitFor("CombatWinUI/ContentPanel/HomeBtn");
        game.WaitForServer().Step(2f);
        line.IsDead = false;
        TryAgain();
        var shown = Shown("CombatWinUI");
        game.Press("CombatWinUI/ContentPanel/HomeBtn");

        AssertSoundAtHome(2);
        Assert.That(PaidSince(before), Is.EquivalentTo(shown));

        void TryAgain()
        {
            if (Sight.IsOpen(nameof(NetworkErrorDialog))) game.Press(Key.Enter);
            game.WaitForServer().Step(0.1f);
        }
    }

    [Test]
    public void The_first_place_is_left_by_its_button_and_opens_the_home()
    {
        game.EnterPlace("1_1").Win();
        game.WaitFor("GameTalkUI");
        Assert.That(SceneObject.FindActive("Top/GoWinBtn"), Is.Null, "The closing talk comes first.");
        UIMgr.Instance.CloseUI(nameof(GameTalkUI));
        game.Step(1);
        game.Tap("Top/GoWinBtn");
        game.WaitFor("LevelUpUI");
        game.Step(0.4f);
        game.Press("LevelUpUI/ContentPanel/OkBtn").Press("CombatWinUI/ContentPanel/HomeBtn");

        AssertSoundAtHome(1);
    }

    [TestCase(49, "Next night", false)]
    [TestCase(50, "Choose a night", true)]
    public void After_the_last_place_the_lights_are_on(int won, string nextNight, bool areLit)
    {
        game.AtStoryHome(won, level: 59);
        if (!areLit) CombatMgr.Instance.CurrentChapterIndex = 0;
        game.Step(0.1f);

        Assert.That(game.Find<Text>(Home + "NextBtn/Text").text, Is.EqualTo(nextNight));
        Assert.That(game.Find<ChapterUI>(Home + "Chapter/Chapter1").lights.Select(light => light.IsActive), Is.All.EqualTo(areLit));
        game.Press(Home + "NextBtn").WaitFor(areLit ? nameof(ChapterSelectUI) : nameof(ReadyFightUI));
    }

    [Test]
    public void A_sweep_pays_what_it_shows_and_takes_a_broom_until_there_is_none()
    {
        game.AtStoryHome(won: 8, level: 59).Press(Home + "Chapter/Chapter1/buildNode/build3");
        var before = Books();
        game.Press("ReadyFightUI/ContentPanel/SweepBtn");
        var shown = Shown("SweepUI");
        shown[$"{HomeScreens.Broom}"] = shown.GetValueOrDefault($"{HomeScreens.Broom}") - 1;
        Assert.That(PaidSince(before), Is.EquivalentTo(shown.Where(thing => thing.Value != 0)));

        while (BagMgr.Instance.GetOwnedCount(HomeScreens.Broom) > 0) game.Press("SweepUI/ContentPanel/SweepBtn");
        before = Books();
        game.Press("SweepUI/ContentPanel/SweepBtn");
        Assert.That(PaidSince(before), Is.Empty);

        game.Press(Key.Enter);
        game.Step(0.5f);
        Assert.That(Sight.IsOpen(nameof(SweepUI)), Is.False);
        AssertSoundAtHome(8);
    }

    [Test]
    public void He_gets_up_for_diamonds_so_often_and_no_more()
    {
        var prices = DropConfig.Instance.expense[0].price;
        game.AtStoryHome(won: 1).Owning(diamonds: 1000).InFight(1);
        foreach (var price in prices)
        {
            Assert.That(game.Fall().Find<Text>("ReviveUI/ContentPanel/ReviveBtn/Price/Num").text, Is.EqualTo($" X {price}"));
            game.Press("ReviveUI/ContentPanel/ReviveBtn");
            Assert.That((Current.Hero.isDead, Current.Hero.Hp, Time.Scale), Is.EqualTo((false, Current.Hero.maxHp, 1f)));
        }
        game.Fall().WaitForServer().Press("CombatLoseUI/ContentPanel/HomeBtn");

        AssertSoundAtHome(1);
        Assert.That(Current.Hero.diamond, Is.EqualTo(1000 - prices.Sum(price => price)));
        game.Press("FightLostUI/ContentPanel/Shop").WaitFor("ShopListUI/ContentPanel/Parcels");
    }

    [Test]
    public void A_defeat_pays_the_gold_that_it_shows()
    {
        game.AtStoryHome(won: 1).InFight(1);
        var before = Purse.gold;
        game.Fall().Press("ReviveUI/ContentPanel/CancelBtn");

        Assert.That(Purse.gold - before, Is.Positive.And.EqualTo(Number("CombatLoseUI/ContentPanel/Gold/Num")));
    }

    [Test]
    public void A_key_that_is_pressed_twice_pays_for_one_fight_and_one_revival()
    {
        game.AtStoryHome(won: 1, level: 59).Owning(diamonds: 1000).Press(Home + "NextBtn");
        var energy = game.Server.The<Energy>().Left;
        game.Press(Key.Enter);
        game.Press(Key.Enter);
        game.ArriveInFight().Fall();
        game.Press(Key.R);
        game.Press(Key.R);
        game.WaitForServer().Step(0.4f);

        Assert.That(energy - game.Server.The<Energy>().Left, Is.EqualTo(CombatMgr.Instance.GetCurrentCheckPointInfo()!.expend));
        Assert.That(1000 - Purse[MoneyKind.Diamonds], Is.EqualTo(DropConfig.Instance.GetExpenseByCount(0)));
    }

    [Test]
    public void Without_diamonds_he_stays_down_and_may_try_again()
    {
        game.AtStoryHome(won: 1).InFight(1).Fall().Press("ReviveUI/ContentPanel/ReviveBtn");
        Assert.That(Current.Hero.isDead);
        Assert.That(game.Find("ShopListUI/ContentPanel/Diamonds").IsActive, "the shop offers what he lacks");
        game.Press("ShopListUI/ContentPanel/CloseBtn");
        game.Press("ReviveUI/ContentPanel/CancelBtn").Press("CombatLoseUI/ContentPanel/AgainBtn").ArriveInFight();

        Assert.That((Current.Hero.isDead, UIMgr.Instance.GetOpenUICount(), Time.Scale), Is.EqualTo((false, 0, 1f)));
    }

    [Test]
    public void Leaving_a_fight_costs_the_energy_and_pays_like_a_defeat()
    {
        game.AtStoryHome(won: 1);
        var (before, energy) = (Books(), Current.Hero.energe);
        game.InFight(1).PickUp(HomeScreens.Nails);
        QBDialogManger.Instance.Open<SettingDialog>().OnClickGoHomeBtn();
        game.Step(0.4f);
        game.Press(Key.Enter);

        AssertSoundAtHome(1);
        Assert.That(PaidSince(before), Is.EquivalentTo(NailsAndConsolation()));
        Assert.That(Current.Hero.energe, Is.EqualTo(energy - CombatMgr.Instance.GetCurrentCheckPointInfo()!.expend));
    }

    [Test]
    public void Home_shows_what_a_fight_has_paid_though_the_report_of_it_comes_later()
    {
        game.AtStoryHome(won: 1, level: 59).InFight(1).PickUp(HomeScreens.Nails);
        LogWatch.Expect("response in error");
        LogWatch.Expect("OnError");
        var line = new BadLine(game.Server, GameConst.EndDungeonRequest, afterItIsDone: false);
        Web.ConnectTo(line);
        QBDialogManger.Instance.Open<SettingDialog>().OnClickGoHomeBtn();
        game.Step(0.4f);
        game.Press(Key.Enter);
        line.IsDead = false;
        game.WaitFor(Home + "NextBtn");
        game.Press(Key.Enter);

        AssertSoundAtHome(1);
        Assert.That(Purse.gold, Is.Positive);
    }

    [TestCase(false, 1)]
    [TestCase(true, 2)]
    public void Closing_the_game_in_a_fight_keeps_what_was_won(bool isWon, int wonAfterwards)
    {
        game.AtStoryHome(won: 1).InFight(1);
        if (isWon) game.Win();
        else game.Fall();
        var before = Books();
        game.PickUp(HomeScreens.Nails);
        game.Restart();
        game.Agree().Press("Title/Menu/Game/Story");

        AssertSoundAtHome(wonAfterwards);
        var nails = new Dictionary<string, int> { [$"{HomeScreens.Nails}"] = 2 };
        Assert.That(PaidSince(before), Is.EquivalentTo(isWon ? nails : NailsAndConsolation()));
    }

    [TestCase(false, TestName = "Enter on the title goes on with the story")]
    [TestCase(true, TestName = "Enter on the title goes on with the run that waits, not with the story")]
    public void EnterOnTheTitle(bool hasRun)
    {
        if (hasRun) game.NewRun();
        game.AtStoryHome(won: 1).Restart();
        game.Agree().Press(Key.Enter);
        game.WaitForServer().Step(0.4f);

        Assert.That(GlobalConfig.IsStoryMode, Is.EqualTo(!hasRun));
    }

    [Test]
    public void Who_loses_the_very_first_fight_is_back_at_the_title()
    {
        game.Agree();
        GlobalConfig.GameMode = GlobalConfig.MODE_STORY;
        game.InFight(0).Fall().Press("ReviveUI/ContentPanel/CancelBtn")
            .Press("CombatLoseUI/ContentPanel/HomeBtn").WaitFor("Title/Menu/Game/Begin");

        Assert.That((GlobalConfig.IsSurvival, UIMgr.Instance.GetOpenUICount()), Is.EqualTo((true, 0)));
    }

    [Test]
    public void An_opening_without_energy_ends_at_the_title()
    {
        var energy = game.Server.The<Energy>();
        energy.Pay(energy.Left);
        game.Agree().Press("Title/Menu/Game/Story");
        game.WaitUntil(() => GlobalConfig.IsSurvival, "The title", seconds: 90);

        Assert.That(UIMgr.Instance.GetOpen<OpenningUI>(), Is.Null);
    }

    [Test]
    public void What_is_left_to_say_after_a_first_win_is_said_at_home()
    {
        game.AtStoryHome(won: 16, level: 59).InFight(16).Win().WaitFor("CombatWinUI/ContentPanel/HomeBtn");
        game.WaitForServer().Press("CombatWinUI/ContentPanel/HomeBtn");

        AssertSoundAtHome(17);
        Assert.That(UIMgr.Instance.GetOpen<GameTalkUI>(), Is.Not.Null);
    }

    [Test]
    public void Who_presses_a_key_through_a_talk_at_home_does_not_run_on_into_a_fight()
    {
        game.AtStoryHome(won: 1);
        UIMgr.Instance.Open<GameTalkUI>().SetTalkList([DungeonConfig.Instance.GetCheckPointInfo(1)!.talk[0]], isEnd: true);
        for (var presses = 0; presses < 40 && Sight.IsOpen(nameof(GameTalkUI)); presses++)
        {
            game.Press(Key.E);
            game.Step(0.2f);
        }
        game.Press(Key.E);
        Assert.That(Sight.TopWindow, Is.Null);

        game.Step(1);
        game.Press(Key.E);
        game.Step(1);
        game.Press(Key.E);
        Assert.That(Sight.IsOpen(nameof(ReadyFightUI)));
    }

    [Test]
    public void The_map_follows_the_chosen_chapter_and_places_ahead_stay_shut()
    {
        game.AtStoryHome(won: 25).Press(Home + "ChapterBtn").Press("ChapterSelectUI/ContentPanel/List/Chapter4");
        game.Press("ChapterSelectUI/ContentPanel/SureBtn").Press(Home + "Chapter/Chapter4/buildNode/build10");

        Assert.That(CombatMgr.Instance.SelectMapIndex, Is.EqualTo(39));
        Assert.That(game.Find<Button>("ReadyFightUI/ContentPanel/FightBtn").interactable, Is.False);
    }

    [Test]
    public void The_settings_lead_back_to_the_survival_game()
    {
        game.AtStoryHome(won: 1).Press(Home + "Bottom/Settings");
        game.Tap(SceneObject.FindActive("SettingDialog")!.GetComponent<SettingDialog>()!.homeBtn.SceneObject);
        game.WaitFor("Title/Menu/Game/Begin");

        Assert.That(GlobalConfig.IsSurvival);
    }

    private void AssertSoundAtHome(int won)
    {
        game.WaitUntil(() => SceneObject.FindActive(Home + "NextBtn") != null, "Home");
        game.WaitForServer().Step(0.4f);
        Assert.That((CombatMgr.Instance.HightMapIndex, Current.Hero.isDead, Current.Hero.Hp, Time.Scale),
            Is.EqualTo((won, false, Current.Hero.maxHp, 1f)));
        Assert.That((Number(Home + "Sums/Gold/Num"), Number(Home + "Sums/Diamonds/Num")),
            Is.EqualTo((Purse.gold, Purse[MoneyKind.Diamonds])));
        foreach (var (id, count) in game.Server.The<StoryBag>().items) Assert.That(BagMgr.Instance.GetOwnedCount(id), Is.EqualTo(count));
    }

    private static Dictionary<string, int> NailsAndConsolation() => new()
    {
        [$"{HomeScreens.Nails}"] = 2,
        ["gold"] = DungeonConfig.Instance.GetCheckPointInfo(1)!.DefeatGold,
    };

    private int Number(string path) => int.Parse(game.Find<Text>(path).text);

    /// <summary>The hero's possessions as the server knows them.</summary>
    private Dictionary<string, int> Books() =>
        new(game.Server.The<StoryBag>().items.Select(item => KeyValuePair.Create($"{item.Key}", item.Value)))
        {
            ["gold"] = Purse.gold,
            ["diamonds"] = Purse[MoneyKind.Diamonds],
            ["experience"] = game.Server.The<StoryHero>().experience,
        };

    private Dictionary<string, int> PaidSince(Dictionary<string, int> before) =>
        Books().ToDictionary(thing => thing.Key, thing => thing.Value - before.GetValueOrDefault(thing.Key))
            .Where(thing => thing.Value != 0).ToDictionary();

    private Dictionary<string, int> Shown(string screen)
    {
        var panel = screen + "/ContentPanel/";
        var shown = new Dictionary<string, int> { ["gold"] = Number(panel + "Gold/Num"), ["experience"] = Number(panel + "Exp/Num") };
        foreach (var cell in game.Find<RewardCells>(panel + "Tray/Rewards").SceneObject.Children
            .Select(child => child.GetComponent<ItemView>()!))
        {
            var name = cell.Id == 0 ? "diamonds" : $"{cell.Id}";
            shown[name] = shown.GetValueOrDefault(name) + int.Parse(cell.num.text);
        }
        return shown;
    }
}
