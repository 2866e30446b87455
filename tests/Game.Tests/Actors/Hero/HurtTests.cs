namespace KeepTheLamp.Tests.Actors.Hero;

public sealed class HurtTests : LoggedInTest
{
    private static PlayerProperty Body => Yard.Player.property;

    [TestCase(1, 7, ExpectedResult = 4, TestName = "On the first days blows count half")]
    [TestCase(3, 8, ExpectedResult = 6, TestName = "Then three quarters")]
    [TestCase(5, 7, ExpectedResult = 7, TestName = "Then in full")]
    [TestCase(5, 0, ExpectedResult = 0, TestName = "A miss costs nothing")]
    public int Loses(int day, int damage)
    {
        new Yard(game);
        game.OnDay(day);
        var (before, hit) = (Body.currentBlood, new HitInfoData { attackValue = damage });
        Yard.Hero.OnReceiveHitInfo(hit);

        Assert.That(hit.attackValue, Is.EqualTo(damage), "what others in the same blast get");
        Assert.That(GameVariable.isBattleState, Is.EqualTo(damage > 0));
        return before - Body.currentBlood;
    }

    [Test]
    public void Badly_hurt_he_limps_and_the_last_blow_is_announced()
    {
        new Yard(game);
        game.OnDay(5);
        var deaths = 0;
        QuillBoxFacade.NOTIFY.AddListener(NotifyConfig.CALL_TO_HANDLE_PLAYER_DIED, () => deaths++);
        Hit(Body.currentBlood - 1);
        game.Step();
        Assert.That((Yard.Hero.animator.GetBool("isWeak"), deaths), Is.EqualTo((true, 0)));

        Hit(1);
        Hit(1);
        Assert.That(deaths, Is.EqualTo(1));
    }

    [TestCase(false, ExpectedResult = 1, TestName = "He walks up to a thing and searches it")]
    [TestCase(true, ExpectedResult = 0, TestName = "A blow ends the search for good")]
    public int Searches(bool isHit)
    {
        new Yard(game);
        var drawer = new SceneObject("Drawer") { Transform = { Position = new Vector2(3, 0) } }.AddComponent<Drawer>();
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.GAME_TAP_ON_EXPLORE_ITEM, drawer.SceneObject);
        game.WaitUntil(() => Yard.Hero.animator.StateName == "Search");
        game.Step(1);
        Assert.That((Yard.X, drawer.Uses), Is.EqualTo((2f, 0)).Within(0.1));

        // So many blows that one of them makes the hero flinch.
        for (var i = 0; isHit && i < 30; i++) Hit(2);
        game.Step(5);
        return drawer.Uses;
    }

    [Test]
    public void A_meal_under_blows_costs_one_item()
    {
        new Yard(game);
        var food = Yard.KeepAtHand(KeyMasher.Food, 3);
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.GAME_TAP_UI_ITEM_ICON, 0);
        game.Step(0.3f);
        for (var i = 0; i < 30; i++) Hit(2);
        game.Step(3);

        Assert.That(food.num, Is.EqualTo(2));
    }

    private static void Hit(int damage) => Yard.Hero.OnReceiveHitInfo(new HitInfoData { attackValue = damage });

    private sealed class Drawer : Component, IInteractiveable
    {
        public int Uses { get; private set; }

        public float InteractiveRange => 1;

        public bool IsPlayUseInteractiveItemAnimation => true;

        public void Interactive(SceneObject user) => Uses++;
    }
}
