using KeepTheLamp.LocalServer;
using KeepTheLamp.Tests.Modes.Fights;
using KeepTheLamp.Tests.Playthrough;

namespace KeepTheLamp.Tests.Progression.Guide;

public sealed class GuideTests : LoggedInTest
{
    // Steps of the guide, by Tables/Guide.json
    private const int OpenBag = 2, ChipsTab = 3, PickWeapon = 9, OpenShop = 15, CloseParcel = 17, MakeSecondWeapon = 55, Offers = 33;
    private const int LeaveHero = 66;
    private const int WearHat = 43, MakeHat = 38, ChooseNextPlace = 11;

    // Things of the story mode: two heaps of chips, two weapons and a hat
    private const int WeaponChips = 28, HatChips = 61, FirstWeapon = 2, SecondWeapon = 31, Hat = 1;

    /// <summary>Steps that ask the player to choose a page or a weapon. The equipment room opens with both already chosen.</summary>
    private static readonly int[] chosenAlready = [22, 23];

    private const string NextNight = "SetUpSceneUI/NextBtn";

    private static GuideMgr Guide => GuideMgr.Instance;

    private int SavedStep => game.Server.The<StoryHero>().guideStep;

    [ScreenState]
    public static void GuideMaskUI(LoggedInGame game)
    {
        GuideMaskUI_at_home(game);
        game.Press("Bottom/Bag").Step(3.5f);
    }

    [ScreenState]
    public static void GuideMaskUI_at_home(LoggedInGame game)
    {
        WithChips(game).Guided(OpenBag).AtStoryHome(won: 1).Step(0.6f);
    }

    [ScreenState]
    public static void GuideMaskUI_at_home_with_a_hat_to_make(LoggedInGame game)
    {
        game.Server.The<StoryBag>().Add(HatChips, 10);
        game.Guided(MakeHat).AtStoryHome(won: 2).Step(0.6f);
    }

    [ScreenState]
    public static void GuideMaskUI_on_the_map(LoggedInGame game) => game.Guided(ChooseNextPlace).AtStoryHome(won: 1).Step(3.5f);

    [ScreenState]
    public static void GuideMaskUI_in_the_first_fight(LoggedInGame game) => InGuidedFight(game, "1_1", seconds: 1.5f);

    [ScreenState]
    public static void GuideMaskUI_showing_the_way(LoggedInGame game) => InGuidedFight(game, "1_1", seconds: 5.5f);

    [ScreenState]
    public static void GuideMaskUI_over_somebody(LoggedInGame game)
    {
        InGuidedFight(game, "1_5", seconds: 4.5f);
        game.StandAt(Sight.All<NPCObjectHolder>().Single());
    }

    [ScreenState]
    public static void GuideComicUI(LoggedInGame game)
    {
        var art = File.ReadAllBytes(Path.Combine(Resources.Folder.Root, "Img/Reveal/Corner.svg"));
        Resources.Delivered = (path, extension) => path == "ComicGuidePic/Corner" && extension == ".svg" ? art : null;
        World.AtReset(() => Resources.Delivered = null);
        game.Server.The<StoryBag>().clothes[Hat] = new Piece();
        WithChips(game).Guided(OpenBag).AtStoryHome(won: 1);
        var row = GuideConfig.Instance.GetGuideInfoById(OpenBag)!;
        (row.type, row.pinter, row.next) = ((short)GuideType.Comic + 1, "Corner", WearHat);
        Guide.ForceSetCurId(OpenBag);
        game.Step(3.5f);
    }

    [Test]
    public void A_comic_ends_its_step_when_it_is_closed()
    {
        GuideComicUI(game);
        Assert.That(Guide.CurGuideId, Is.EqualTo(OpenBag));

        game.Press(Key.Escape);
        game.Step(1);
        Assert.That(Guide.PointsAt!.Name, Is.EqualTo("Hero"));
    }

    [Test]
    public void The_bot_is_led_from_the_first_step_to_the_last([Values] bool byKeys)
    {
        var (bot, shown) = (new Bot(game.Guided()), new HashSet<int>());
        bot.BeginStory();
        bot.FollowGuide(until: () =>
        {
            if (Guide.PointsAt != null) shown.Add(Guide.CurGuideId);
            return false;
        }, byKeys);
        game.WaitForServer();

        var clicks = Chain().Where(step => step.Kind == GuideType.Click).Select(step => (int)step.id);
        Assert.That(shown, Is.SupersetOf(clicks.Except(chosenAlready)));
        AssertAllIsLearnt();
    }

    [TestCase(800, 1000)]
    [TestCase(2400, 700)]
    public void The_first_lesson_can_be_followed_in_any_window(int width, int height)
    {
        GuideMaskUI_at_home(game);
        App.ScreenSize = new Vector2(width, height);
        game.Step();
        new Bot(game).FollowGuide(until: () => Guide.CurGuideId == 13);

        Assert.That(HeroMgr.Instance.GetWeaponList(), Has.Count.EqualTo(1));
    }

    [Test]
    public void Whoever_closes_the_game_at_every_step_is_still_led_to_the_end()
    {
        var (bot, closedAt) = (new Bot(game.Guided()), new HashSet<int>());
        while (true)
        {
            bot.BeginStory();
            bot.FollowGuide(until: () => Guide.PointsAt != null && closedAt.Add(Guide.CurGuideId));
            game.WaitForServer();
            if (Guide.allFinished) break;
            bot.Restart();
        }
        AssertAllIsLearnt();
    }

    /// <summary>Steps that a player who closes the game at every step never sees: the step before leads to a later one.</summary>
    [TestCase(17, 18, TestName = "The guide goes on after the game was closed while leaving the shop")]
    [TestCase(19, 20, TestName = "The guide goes on after the game was closed on the way to the neighbour")]
    public void Closing_in_the_middle_of_a_lesson(int before, int step)
    {
        var bot = new Bot(game.Guided());
        bot.BeginStory();
        bot.FollowGuide(until: () => Guide.PointsAt != null && Guide.CurGuideId == before);
        if (GuideConfig.Instance.GetGuideInfoById(before)!.Kind == GuideType.Click) bot.Tap(Guide.PointsAt!);
        game.WaitUntil(() => Guide.CurGuideId == step, $"Step {step}");
        game.WaitForServer();

        bot.Restart();
        bot.BeginStory();
        bot.FollowGuide(until: () => false);
        game.WaitForServer();

        AssertAllIsLearnt();
    }

    [Test]
    public void The_mask_stops_fingers_and_keys_but_gives_way_to_a_question()
    {
        GuideMaskUI(game);
        game.Press(Key.Escape);
        Assert.That(Sight.IsOpen(nameof(BagUI)));
        Assert.That(Sight.IsInReach(game.Find("BagUI/ContentPanel/Tabs/Weapons")), Is.False);

        var isAnswered = false;
        UIMgr.Instance.OpenTips("Still there?", () => isAnswered = true);
        game.Step(0.5f);
        game.Press(Key.Enter);
        game.Step(0.5f);
        Assert.That(isAnswered);
        Assert.That((Guide.CurGuideId, Guide.PointsAt!.Name), Is.EqualTo((ChipsTab, "Chips")));
    }

    [Test]
    public void A_lesson_that_is_left_begins_again_at_home()
    {
        GuideMaskUI(game);
        game.Press("Tabs/Chips").Press(Key.Escape);
        game.Step(0.5f);

        Assert.That((Guide.CurGuideId, Guide.PointsAt!.Name), Is.EqualTo((OpenBag, "Bag")));
    }

    [TestCase(4, ExpectedResult = GuideStep.Skipped)]
    [TestCase(5, ExpectedResult = GuideStep.PlaceToSweep)]
    [TestCase(6, ExpectedResult = GuideStep.Over)]
    public int Skipping_lifts_the_mask_and_is_kept(int won)
    {
        WithChips(game).Guided(OpenBag).AtStoryHome(won).Press("Bottom/Bag").Step(3.5f);
        game.Press(Key.K);
        game.WaitForServer().Press(Key.Escape);
        game.Step(0.5f);

        Assert.That((Sight.TopWindow, Guide.PointsAt), Is.EqualTo(((SceneObject?)null, (SceneObject?)null)));
        return SavedStep;
    }

    [TestCase(1, ExpectedResult = OpenBag)]
    [TestCase(3, ExpectedResult = GuideStep.Skipped)]
    [TestCase(20, ExpectedResult = GuideStep.Over)]
    public int Who_came_far_without_the_guide_is_not_sent_back_to_its_first_lesson(int won)
    {
        WithChips(game).Guided(GuideStep.None).AtStoryHome(won).Step(0.6f);
        return Guide.CurGuideId;
    }

    [Test]
    public void The_mask_lifts_when_the_free_parcel_is_gone()
    {
        game.Guided(OpenShop).AtStoryHome(won: 3);
        var bot = new Bot(game);
        bot.FollowGuide(until: () => Sight.IsOpen(nameof(ShopListUI)));
        ShopMgr.Instance.FreeCard = 0;
        bot.FollowGuide(until: () => Guide.CurGuideId == CloseParcel);
        game.Step(0.6f);
        Assert.That(Sight.IsOpen(nameof(ShopCardShowUI)), Is.False);

        for (var screens = 0; screens < 2; screens++)
        {
            game.Press(Key.Escape);
            game.Step(0.6f);
        }
        Assert.That((Sight.TopWindow, Guide.CurGuideId), Is.EqualTo(((SceneObject?)null, GuideStep.OfGoals("1_5"))));
    }

    [Test]
    public void Somebody_on_another_floor_is_not_pointed_at()
    {
        GuideMaskUI_over_somebody(game);
        Assert.That(Guide.PointsAt, Is.Not.Null);

        var jangle = Sight.All<NPCObjectHolder>().Single().Transform.Position;
        game.PutHeroAt(jangle + new Vector2(0, GlobalConfig.SCENE_ROOM_HEIGHT)).Step(0.5f);
        Assert.That(Guide.PointsAt, Is.Null);
    }

    [Test]
    public void The_frame_goes_round_the_key_and_the_price_that_hang_on_a_button()
    {
        game.Guided(OpenShop).AtStoryHome(won: 3);
        new Bot(game).FollowGuide(until: () => Guide.PointsAt != null && Guide.PointsAt.Name == "OneBtn");

        var frame = ScreenAreaOf(game.Find("GuideItem/Frame"));
        foreach (var part in (string[])["KeyCap", "Slips"])
        {
            var area = ScreenAreaOf(game.Find("OneBtn/" + part));
            Assert.That(frame.Contains(area.Min) && frame.Contains(area.Max), part);
        }

        Area ScreenAreaOf(SceneObject shown) => Canvases.AreaIn(game.Find("GuideMaskUI").Rect, shown.Rect);
    }

    [ScreenState]
    public static void GuideMaskUI_food_in_the_bag(LoggedInGame game) => HomeWithFoodInTheBag(game, step: GuideStep.Over, won: 12);

    [ScreenState]
    public static void GuideMaskUI_food_at_hand(LoggedInGame game)
    {
        GuideMaskUI_food_in_the_bag(game);
        new Bot(game).FollowGuide(until: () => Guide.CurGuideId == LeaveHero && Guide.PointsAt != null);
    }

    [TestCase(GuideStep.Over, 12, TestName = "Who has all other lessons behind him learns to put food at hand")]
    [TestCase(19, 4, TestName = "Who waits for the next lesson learns to put food at hand")]
    public void Food_at_hand(int step, int won)
    {
        HomeWithFoodInTheBag(game, step, won);
        Assert.That(Guide.PointsAt!.Name, Is.EqualTo("Hero"));
        new Bot(game).FollowGuide(until: () => Guide.CurGuideId == step);
        game.WaitForServer();
        Assert.That((HeroMgr.Instance.GetItemList().Keys, SavedStep), Is.EqualTo((new[] { Stages.Buns }, step)));
    }

    [Test]
    public void Who_sets_out_without_food_is_not_told_again()
    {
        HomeWithFoodInTheBag(game, GuideStep.Over, won: 12);
        for (var fights = 0; fights < 2; fights++)
        {
            Lose(12);
            Assert.That((Guide.PointsAt, Guide.CurGuideId), Is.EqualTo(((SceneObject?)null, GuideStep.Over)));
        }
    }

    [Test]
    public void A_weapon_that_is_worn_already_is_not_pointed_at()
    {
        GuideMaskUI_at_home(game);
        new Bot(game).FollowGuide(until: () => HeroMgr.Instance.GetWeaponList().Count == 1);
        Guide.ForceSetCurId(PickWeapon);
        game.Step(1);

        Assert.That((Sight.IsOpen(nameof(HeroInfoUI)), Guide.PointsAt), Is.EqualTo((true, (SceneObject?)null)));
    }

    [Test]
    public void Who_has_no_weapon_is_not_led_to_his_empty_hand_again_and_again()
    {
        GuideMaskUI_at_home(game);
        Guide.ForceSetCurId(PickWeapon);
        game.Step(1);

        Assert.That(Guide.CurGuideId, Is.GreaterThan(PickWeapon));
    }

    [Test]
    public void The_second_weapon_is_left_out_where_its_parts_are_gone()
    {
        GuideMaskUI_at_home(game);
        Guide.ForceSetCurId(MakeSecondWeapon);
        game.Step(1);
        game.WaitForServer();

        Assert.That((Guide.CurGuideId, SavedStep), Is.EqualTo((Offers, Offers)));
    }

    [Test]
    public void Who_always_presses_the_big_button_at_home_still_gets_his_hat()
    {
        var bot = new Bot(game.Guided());
        bot.BeginStory();
        bot.FollowGuide(until: () =>
        {
            var canGoOn = Sight.TopWindow == null
                ? SceneObject.FindActive(NextNight) is { } next && Sight.IsInReach(next)
                : Sight.IsOpen(nameof(ReadyFightUI)) || Sight.IsOpen(nameof(PreWarTipsUI));
            if (canGoOn) bot.Press(Key.Enter);
            return CombatMgr.Instance.HightMapIndex == 3;
        });

        Assert.That(HeroMgr.Instance.GetEquipList()[EquipType.Hat].id, Is.EqualTo(Hat));
        Assert.That(HeroMgr.Instance.GetWeaponList().Values.Sum(weapon => weapon.intensify), Is.Positive);
    }

    public enum Refusal { Ignores, Sells, Closes, Loses }

    /// <summary>A player who ignores the guide enters a lesson only where nothing else is possible, and leaves it at once.</summary>
    [Test]
    public void Who_refuses_every_lesson_is_left_in_peace([Values] Refusal how)
    {
        var insisted = 0;
        game.Guided();
        for (var won = 1; won <= 12; won++)
        {
            foreach (var pay in DungeonConfig.Instance.checkpoint[won - 1].F_award) game.Server.The<StoryBag>().Add(pay.id, pay.count);
            ComeHome(won);
            if (how == Refusal.Loses) Lose(won);
            if (how == Refusal.Sells) SellAllChips();
            for (var lessons = 0; !Sight.IsInReach(game.Find(NextNight)); lessons++)
            {
                Assert.That(lessons, Is.LessThan(12), $"After {won} places the guide insists on step {Guide.CurGuideId}");
                insisted++;
                game.Tap(Guide.PointsAt!);
                game.WaitForServer().Step(0.7f);
                if (how == Refusal.Closes && lessons == 0)
                {
                    game.Restart();
                    ComeHome(won);
                }
                LeaveScreens();
            }
        }
        Assert.That((Guide.PointsAt, SavedStep), Is.EqualTo(((SceneObject?)null, GuideStep.Over)));
        Assert.That(insisted, Is.Positive);
    }

    /// <summary>Brings the hero home from a lost fight into which he took no food.</summary>
    private static void HomeWithFoodInTheBag(LoggedInGame game, int step, int won)
    {
        game.Server.The<StoryBag>().Add(Stages.Buns, 3);
        game.Guided(step);
        Preferences.Set(GlobalConfig.ToldOfFood, 0);
        game.AtStoryHome(won).InFight(won);
        CombatMgr.Instance.CombatFinish(isWin: false, canRevive: false);
        game.WaitForServer().Step(0.4f);
        game.Press(Key.Escape);
        game.WaitFor("FightLostUI");
        game.Step(0.5f);
        game.Press(Key.Escape);
        game.Step(1);
    }

    private void ComeHome(int won)
    {
        GlobalConfig.GameMode = GlobalConfig.MODE_SURVIVAL;
        game.AtStoryHome(won);
        LeaveScreens();
    }

    private void LeaveScreens()
    {
        for (var presses = 0; presses < 20 && Sight.TopWindow is { } window; presses++)
        {
            game.Press(Key.Escape);
            game.Step(0.7f);
            // Behind a mask only the button that the guide points at can be tapped.
            if (Sight.TopWindow == window && Guide.PointsAt != null) game.Tap(Guide.PointsAt);
        }
        Assert.That(Sight.TopWindow, Is.Null);
        game.Step(1);
    }

    private void Lose(int place)
    {
        game.InFight(place);
        CombatMgr.Instance.CombatFinish(isWin: false, canRevive: false);
        game.WaitForServer().Step(0.4f);
        game.Press(Key.Escape);
        game.WaitFor(NextNight);
        LeaveScreens();
    }

    private void SellAllChips()
    {
        foreach (var chips in BagMgr.Instance.Listed(BagItemType.Chip).ToList())
            ServerDataMgr.Instance.RpgSellItemReq(chips.id, BagMgr.Instance.GetOwnedCount(chips.id));
        game.WaitForServer().Step(1);
    }

    private void AssertAllIsLearnt()
    {
        Assert.That(HeroMgr.Instance.GetWeaponList().Values.Select(weapon => (weapon.id, weapon.star)),
            Is.EquivalentTo(new[] { (FirstWeapon, 1), (SecondWeapon, 0) }));
        Assert.That(SavedStep, Is.EqualTo(GuideStep.Over));
    }

    private static LoggedInGame WithChips(LoggedInGame game)
    {
        game.Server.The<StoryBag>().Add(WeaponChips, 10);
        return game;
    }

    private static IEnumerable<GuideInfo> Chain()
    {
        for (var id = GuideStep.First; GuideConfig.Instance.GetGuideInfoById(id) is { } step; id = step.next) yield return step;
    }

    private static void InGuidedFight(LoggedInGame game, string place, float seconds)
    {
        game.Guided().ReadyFor(place);
        GlobalConfig.GameMode = GlobalConfig.MODE_STORY;
        Guide.Initialize();
        game.InFight(CombatMgr.Instance.SelectMapIndex).Step(seconds);
    }
}
