namespace KeepTheLamp.Tests.Actors.Hero;

/// <summary>What the player asks for while the hero is busy is not lost.</summary>
public sealed class SecondThoughtTests : LoggedInTest
{
    [Test]
    public void A_click_on_another_enemy_in_mid_swing_sends_him_there()
    {
        var yard = new Yard(game);
        var (first, second) = (yard.Put(1), yard.Put(-3, blood: 1));
        game.Tap(first.SceneObject);
        game.WaitUntil(() => Yard.Hero.animator.StateName == "Attack");

        game.Tap(second.SceneObject);

        game.WaitUntil(second.IsDead, seconds: 6);
    }

    [Test]
    public void A_click_on_the_floor_gets_him_out_of_a_fight()
    {
        game.Tap(new Yard(game).Put(1).SceneObject);
        game.Step(1);

        game.TapScene(new Vector2(-3, 1));
        game.Step(2);

        Assert.That(Yard.X, Is.EqualTo(-3).Within(0.5f));
    }

    [Test]
    public void Food_asked_for_in_mid_swing_is_eaten_though_he_lets_go_of_the_stick()
    {
        new Yard(game).Arm(Goods.Sledgehammer);
        var food = Yard.KeepAtHand(KeyMasher.Food, 2);
        Yard.Player.property.currentHungry = 1;
        game.Hold(Key.D);
        game.Press(Key.Space);

        game.Press(Key.Digit5);
        game.Release(Key.D);
        game.Step(2);

        Assert.That(food.num, Is.EqualTo(1));
    }

    [Test]
    public void A_door_does_not_cost_him_the_meal_that_he_has_just_begun()
    {
        game.NewRun().EnterSafeHouse().RemoveZombies();
        var food = Yard.KeepAtHand(KeyMasher.Food, 2);
        Yard.Player.property.currentHungry = 1;
        var door = SceneObject.FindAll<SceneDoorStuff>().First();
        game.PutHeroAt(door.Transform.Position with { Y = SceneMgr.Instance.StartPos.Y } - new Vector2(0.8f, 0)).Step(0.5f);

        game.Press(Key.Digit5);
        game.Press(Key.E);
        game.Step(2);

        Assert.That(food.num, Is.EqualTo(1));
    }

    [Test]
    public void Reloading_is_not_cut_short_by_a_step()
    {
        const int reloads = 2;
        _ = new Yard(game, mode: GlobalConfig.MODE_STORY);
        var rounds = ItemConfig.Instance.items.First(item => item is { temType: ItemType.Food, action: reloads }).ID;
        BagMgr.Instance.InitData(new Pb.BagResponse { ItemList = { new Pb.BagItem { Id = rounds, Count = 2 } } });
        var used = new List<int>();
        DelegateMgr.Instance.userItemSuccess.Add(used.Add);

        DelegateMgr.Instance.userItem.Send(rounds);
        game.Hold(Key.D);
        game.Step(0.5f);
        Assert.That((Yard.Hero.animator.StateName, used.Count), Is.EqualTo(("Reload", 0)));

        game.Step(1);
        Assert.That(used, Is.EqualTo(new[] { rounds }));
        Assert.That(Yard.X, Is.GreaterThan(1));
    }

    [TestCase(Goods.Bat)]
    [TestCase(Goods.SewingMachine)]
    public void With_fire_held_the_stick_turns_him_to_who_is_behind(string weapon)
    {
        var yard = new Yard(game);
        yard.Arm(weapon);
        yard.Put(1);
        var behind = yard.Put(-1, blood: 1);
        game.Hold(Key.Space);
        game.Step(1);

        game.Hold(Key.A);

        game.WaitUntil(behind.IsDead, seconds: 5);
    }

    [TestCase(0.1f, ExpectedResult = 1, TestName = "A finger that leaves the walking key late doesn't undo the search")]
    [TestCase(0.6f, ExpectedResult = 0, TestName = "Walking on does undo the search")]
    public int Searching_in_passing(float lateBy)
    {
        StandAtChest();
        game.Hold(Key.D);
        game.Step(0.1f);

        game.Press(Key.E);
        game.Step(lateBy);
        game.Release(Key.D);
        game.Step(3);

        return QBDialogManger.Instance.GetOpenUICount();
    }

    [Test]
    public void Pressing_the_key_again_does_not_begin_the_search_anew()
    {
        StandAtChest();
        for (var pressed = 0; pressed < 5; pressed++)
        {
            game.Press(Key.E);
            game.Step(0.4f);
        }
        game.Step(0.5f);

        Assert.That(QBDialogManger.Instance.GetOpenUICount(), Is.EqualTo(1));
    }

    private void StandAtChest()
    {
        game.NewRun().EnterBuilding("Grocery_1", seed: 2);
        game.RemoveZombies();
        var start = Yard.Hero.Transform.Position;
        var chest = SceneObject.FindAll<SceneChestBox>().MinBy(chest => Vector2.Distance(chest.Transform.Position, start))!;
        game.PutHeroAt(new Vector2(chest.Transform.Position.X - 0.8f, SceneMgr.Instance.StartPos.Y));
    }
}
