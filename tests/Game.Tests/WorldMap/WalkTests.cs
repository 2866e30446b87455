using SkiaSharp;
using static KeepTheLamp.Tests.WorldMap.OnTheMap;

namespace KeepTheLamp.Tests.WorldMap;

public sealed class WalkTests : LoggedInTest
{
    /// <summary>A seed with which no zombies attack on the next five tiles.</summary>
    private const int QuietStreets = 3;

    // Two tiles of the avenue, on which no building stands
    private static readonly QBIntVector2 start = new(9, 2), goal = new(9, 6);

    private static int Now => Current.Run.date.secondFromStart;

    [SetUp]
    public void BeginRun() => game.NewRun();

    [TestCase(200, 60, ExpectedResult = true, TestName = "A signpost stands for who is behind the bars")]
    [TestCase(640, 50, ExpectedResult = true, TestName = "A signpost stands for who is behind the clock")]
    [TestCase(640, 250, ExpectedResult = false, TestName = "No signpost stands for who is in sight")]
    public bool Signposts(float fromLeft, float fromTop)
    {
        game.NewRun().OpenMap(new(14, 9));
        var shift = Camera.Main!.Transform.Position - Camera.Main.ScreenToWorld(new Vector2(fromLeft, App.ScreenSize.Y - fromTop));
        Logic.view.LookAt(Logic.player.Transform.Position + shift);
        game.Step(3);

        return SceneObject.FindActive("ToHero/Sign") != null;
    }

    [TestCase(1f, 100, "-20", "")]
    [TestCase(0.8f, 100, "-16", "")]
    [TestCase(1.2f, 24, "-24", "")]
    [TestCase(1f, 8, "<color=red>-20</color>", "Hunger will cost you 12 health")]
    [TestCase(1.5f, 7, "<color=red>-32</color>", "Hunger will cost you 17 health")]
    public void The_price_on_the_card_is_the_price_paid(float rate, int food, string hunger, string warning)
    {
        var rates = MetaDifficultyConfig.instance.CurDiffInfo;
        (rates.Actor_Hunger_map, rates.Actor_Stamina_map, rates.Actor_HP_map) = (rate, rate, 1);
        Current.Vitals.currentHungry = food;
        game.OpenMap(start).TapTile(goal);
        Assert.That((Card("Hunger/Value"), Card("Time/Value"), Card("Warning")), Is.EqualTo((hunger, "2h", warning)));
        var promised = (
            Math.Max(0, food - NumberOn("Hunger/Value")), Current.Vitals.currentEnergy - NumberOn("Energy/Value"),
            Current.Vitals.currentBlood - NumberOn("Warning"), Now + 2 * GameDateTime.HOUS_SECOND);

        SetOut();
        game.WaitUntil(() => Logic.IsWaiting);

        Assert.That((Current.Vitals.currentHungry, Current.Vitals.currentEnergy, Current.Vitals.currentBlood, Now), Is.EqualTo(promised));
        Assert.That(Map.player.Tile, Is.EqualTo(goal));
    }

    [Test]
    public void A_game_that_is_closed_on_the_way_has_paid_for_just_the_tiles_behind_the_hero(
        [Values(0.2f, 0.45f, 0.7f, 1.9f, 2.7f)] float seconds)
    {
        game.OpenMap(start).TapTile(goal);
        var (food, time) = (Current.Vitals.currentHungry, Now);
        SetOut();
        game.Step(seconds);

        game.CloseAndContinue().Step(0.1f);

        var (at, price) = (Map.player.Tile, WalkPrice.For(Map.player.y - start.y));
        Assert.That((food - Current.Vitals.currentHungry, Now - time), Is.EqualTo((price.Hunger, price.Seconds)));
        Assert.That(Logic.player.Transform.Position, Is.EqualTo(BigMapUtils.GetTileCenterPos(at)));
        Assert.That(game.Find<TileMap>("SceneRoot/Fog").HasTile(at.x, at.y + 1), Is.False);
        game.TapTile(new(at.x, at.y - 1));
        game.WaitUntil(() => Logic.IsWaiting && Map.player.y == at.y - 1, "The next step");
    }

    [Test]
    public void Every_building_of_any_city_stands_clear_of_the_river_and_can_be_reached()
    {
        for (var seed = 0; seed < 100; seed++)
        {
            Dice.Seed(seed);
            var city = new GenerateMapVoHelper().GenerateMapVo(GlobalConfig.BIG_MAP_GROUP_NUM_X, GlobalConfig.BIG_MAP_GROUP_NUM_Y);
            foreach (var building in city.allBuildingVoList)
            {
                var path = BigMapPathFindEngine.Between(city.player.Tile, building.Tile).paths;
                var isReached = path[^1] == building.Tile && path.All(BigMapUtils.IsOnMap);
                var isOnLand = building.x % 10 < 9 && building.y % 10 < 9;
                if (!isReached || !isOnLand || city.GetBuildingVoAt(building.x, building.y) != building)
                    Assert.Fail($"Seed {seed}: {building.metaBuildingType} at {building.Tile}");
            }
        }
    }

    [Test]
    public void A_tap_and_Enter_lead_into_a_building()
    {
        var shop = Building("Grocery_1");
        game.OpenMap(shop.Tile.Beside(1)).TapTile(shop.Tile);
        game.Press(Key.Enter);
        game.WaitUntil(() => Scenes.Current == GlobalConfig.SCENE_MAIN);

        Assert.That(Map.CurrentEnterBuildVo, Is.SameAs(shop));
    }

    [Test]
    public void An_order_that_comes_during_a_walk_is_not_taken()
    {
        game.OpenMap(start).TapTile(goal);
        SetOut();
        game.Step(1);

        Logic.GUIConfirmMoveToTile(start);
        game.WaitUntil(() => Logic.IsWaiting);
        Assert.That(Map.player.Tile, Is.EqualTo(goal));
    }

    [Test]
    public void A_tap_on_the_hero_leads_back_into_the_building_that_he_has_left()
    {
        game.OpenMap(Map.SafeHouse!.Tile).Tap("BigMapPlayer/Pin/Face");
        game.Step(0.3f);
        game.Tap("Card/GoBtn");
        game.WaitUntil(() => Scenes.Current == GlobalConfig.SCENE_LOADING, seconds: 0.5f);
    }

    [TestCase(false, 2.5f, ExpectedResult = GlobalConfig.SCENE_LOADING, TestName = "Whoever reads the loading picture has time for it")]
    [TestCase(true, 0.2f, ExpectedResult = GlobalConfig.SCENE_MAIN, TestName = "Any key ends the loading picture")]
    public string The_door(bool pressesKey, float seconds)
    {
        Tools.Instance.EnterSafeHouse();
        game.WaitUntil(() => Scenes.Current == GlobalConfig.SCENE_LOADING);
        if (pressesKey) game.Press(Key.Space);
        game.Step(seconds);
        return Scenes.Current;
    }

    [Test]
    public void The_airport_stays_shut_until_its_parts_are_found()
    {
        var airport = Building("Airport").Tile;
        foreach (var part in GlobalConfig.FINAL_MISSION_IDS.Skip(1))
            Current.Run.TryToAddHistory(part, TalkHistoryVo.TYPE_MISSION_ITEM);
        game.OpenMap(airport.Beside(1)).TapTile(airport);
        Assert.That(IsOpen(DialogConfig.BigMapBuildingInfoDialog), Is.False);
        Assert.That(SceneObject.FindActive("SelectFrame"), Is.Null, "nothing stays marked");

        Current.Run.TryToAddHistory(GlobalConfig.FINAL_MISSION_IDS[0], TalkHistoryVo.TYPE_MISSION_ITEM);
        game.TapTile(airport);
        SetOut();
        game.WaitUntil(() => Scenes.Current == GlobalConfig.SCENE_LOADING);
        Assert.That(VoManger.instance.blackBoard.enterSceneType, Is.EqualTo(BlackBoardVo.LOADING_ENTER_MAIN_SCENE.FINAL_BOSS));
    }

    [Test]
    public void An_ambush_ends_the_walk_in_the_street()
    {
        game.OpenMap(start).TapTile(goal);
        SetOut(Enumerable.Range(0, 1000).First(AmbushesAtOnce));
        game.WaitFor("StartStreetFightDialog/FightBtn");
        Assert.That(Map.player.Tile, Is.EqualTo(new QBIntVector2(9, 3)));

        game.Press(Key.Escape);
        game.WaitUntil(() => Scenes.Current == GlobalConfig.SCENE_STREET);

        static bool AmbushesAtOnce(int seed)
        {
            Dice.Seed(seed);
            return Dice.Range(0, 101) <= GlobalConfig.BIG_MAP_MOVE_ENTER_STREET_PERCENT;
        }
    }

    [Test]
    public void Who_starves_on_the_way_dies_where_he_stands()
    {
        (Current.Vitals.currentHungry, Current.Vitals.currentBlood) = (0, 1);
        game.OpenMap(start).TapTile(goal);
        Assert.That(Card("Warning"), Does.Contain("starve"));
        SetOut();
        game.WaitUntil(() => IsOpen(DialogConfig.GameLoseDialog));

        Assert.That(Map.player.Tile, Is.EqualTo(new QBIntVector2(9, 3)));
    }

    [Test]
    public void A_drag_moves_the_map_and_not_the_hero_whom_a_key_finds_again()
    {
        game.OpenMap(start);
        var from = TestGame.PlaceOf(BigMapUtils.GetTileCenterPos(new(10, 2)));
        Input.Press(Input.Mouse, from);
        for (var i = 1; i <= 20; i++)
        {
            game.Step();
            Input.Move(Input.Mouse, from - new Vector2(35 * i, 0));
        }
        game.Release(from - new Vector2(700, 0));
        game.Step(1);
        Assert.That((Map.player.Tile, Logic.IsWaiting), Is.EqualTo((start, true)));
        Assert.That(Camera.Main!.View.Contains(Logic.player.Transform.Position), Is.False);

        game.Press(Key.Space);
        game.Step(1);
        Assert.That(Camera.Main.View.Center.X, Is.EqualTo(Logic.player.Transform.Position.X).Within(0.1f));
    }

    [Test]
    public void A_steady_frame_makes_no_garbage()
    {
        PutBoss(ActorIds.Dustman, new(9, 4));
        game.OpenMap(start).Hold(Key.D);
        game.Step(4);
        using var canvas = new SKNoDrawCanvas((int)App.ScreenSize.X, (int)App.ScreenSize.Y);

        // The first frames load the pictures.
        GarbageOfASecond();
        Assert.That(GarbageOfASecond(), Is.Zero);

        long GarbageOfASecond()
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            for (var frame = 0; frame < 60; frame++)
            {
                game.Step();
                Screen.DrawMoving(canvas, App.ScreenSize);
            }
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }
    }

    private string Card(string path) => game.Find<Text>($"Card/{path}").text;

    private int NumberOn(string path) => Card(path).Where(char.IsDigit).Aggregate(0, (number, digit) => number * 10 + digit - '0');

    private void SetOut(int seed = QuietStreets)
    {
        game.Tap("Card/GoBtn");
        Dice.Seed(seed);
    }
}
