namespace KeepTheLamp.Tests.Actors.Hero;

public sealed class WalkTests : LoggedInTest
{
    private static string Pose => Yard.Hero.animator.StateName;

    [Test]
    public void He_answers_a_key_at_once_and_stops_without_turning([Values(0, 1, 2)] int hero)
    {
        new Yard(game, hero);
        foreach (var (key, side) in new[] { (Key.A, -1), (Key.A, -1), (Key.D, 1) })
        {
            var (start, pressed) = (Yard.X, Time.FrameCount);
            game.Hold(key);
            game.WaitUntil(() => Pose == "Walk");
            Assert.That(Time.FrameCount - pressed, Is.AtMost(2), "frames to the new pose");
            game.WaitUntil(() => Math.Abs(Yard.X - start) > 0.001f);
            Assert.That(Time.FrameCount - pressed, Is.AtMost(4), "frames to the first movement");

            game.Step(2);
            var letGo = Yard.X;
            Assert.That(
                (letGo - start) * side, Is.EqualTo(2 * Yard.Hero.metaActorProperty.moveSpeed * Yard.Hero.speedMultiple).Within(0.2));
            game.Release(key);
            game.Step(0.3f);
            Assert.That((Yard.X - letGo) * side, Is.InRange(0, 0.2f), "how far he slides");
            Assert.That((Yard.Hero.Facing.X, Pose), Is.EqualTo(((float)side, "Idel")));
        }
    }

    [Test]
    public void Walking_steadily_he_keeps_his_place_on_the_screen([Values(30, 60, 144)] int framesPerSecond)
    {
        new Yard(game);
        game.Hold(Key.D);
        var places = new List<float>();
        for (var frame = 0; frame < 5 * framesPerSecond; frame++)
        {
            World.Step(1f / framesPerSecond);
            if (frame > 3 * framesPerSecond) places.Add(TestGame.PlaceOf(Yard.Hero.Transform.Position).X);
        }

        Assert.That(places.Max() - places.Min(), Is.LessThan(1));
    }

    [Test]
    public void Walking_leaves_next_to_no_garbage()
    {
        new Yard(game).Arm(Goods.Pistol);
        game.Hold(Key.D);
        game.Step(2);
        var cleanFrames = Enumerable.Range(0, 100).Count(_ =>
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            game.Step();
            return GC.GetAllocatedBytesForCurrentThread() == before;
        });

        // The other frames start the sound of a step or write a new minute on the clock.
        Assert.That(cleanFrames, Is.AtLeast(75));
    }

    [Test]
    public void He_takes_no_steps_against_a_wall()
    {
        new Yard(game);
        game.Hold(Key.D);
        game.Step(12);

        Assert.That(Yard.X, Is.InRange(Yard.HalfWidth - 1, Yard.HalfWidth));
        Assert.That(Pose, Is.EqualTo("Idel"));
    }

    [Test]
    public void A_click_on_the_floor_leads_him_there()
    {
        new Yard(game);
        game.TapScene(new Vector2(-3, 1));
        game.Step(3);

        Assert.That(Yard.X, Is.EqualTo(-3).Within(0.4));
    }

    [Test]
    public void Letting_go_while_he_eats_leaves_him_standing_with_one_meal_less()
    {
        new Yard(game);
        var food = Yard.KeepAtHand(KeyMasher.Food, 3);
        Yard.Player.property.currentHungry = 1;
        game.Hold(Key.D);
        game.Step(0.5f);
        game.Press(Key.Digit5);
        game.Step(0.2f);
        Assert.That(Pose, Is.EqualTo("Eat"));

        var place = Yard.X;
        game.Release(Key.D);
        game.Step(2);
        Assert.That(Yard.X, Is.EqualTo(place).Within(0.01));
        Assert.That(food.num, Is.EqualTo(2));
        Assert.That(Yard.Player.property.currentHungry, Is.GreaterThan(1));
    }

    [Test]
    public void Another_hero_takes_over_on_the_spot_and_alone_hears_the_keys()
    {
        var yard = new Yard(game);
        yard.Arm(Goods.Pistol);
        var old = Yard.Hero;
        Tools.Instance.ChangePlayer(GlobalConfig.CHARACTER_COACH);
        game.Hold(Key.A);
        game.Step(1);

        Assert.That(old == null);
        Assert.That(PlayerObjectHolder.self!.Name, Is.EqualTo($"PlayerCharacter_{GlobalConfig.CHARACTER_COACH}"));
        Assert.That(Yard.Hero.grip, Is.EqualTo(Grip.Kind.Pistol));
        Assert.That(Yard.X, Is.LessThan(-2));
        var listeners = ((IListeners)DelegateMgr.Instance.playerMove).All!.GetInvocationList();
        Assert.That(listeners.Count(listener => listener.Target is PlayerBrainHandler), Is.EqualTo(1));
    }

    [Test]
    public void Mashed_keys_never_leave_him_unable_to_walk_or_strike() => new KeyMasher(game, seed: 1).Play(seconds: 60);

    [Test]
    public void Nor_do_they_between_doors_lifts_chests_and_dialogs() => new HouseMasher(game, seed: 1).Play(seconds: 40);
}
