namespace KeepTheLamp.Tests.Actors.Hero;

public sealed class ThrowTests : LoggedInTest
{
    private const string Item = Goods.FireBottle;

    private ItemVo stones;

    [SetUp]
    public void PickUpStones()
    {
        ComponentTypes.Add(typeof(ThrowTests).Assembly);
        TestGame.StandIn("Prefab/Item/" + Item, """<Object name="Stone" layer="Effect"><ThrownStone/><Body/><CircleCollider/></Object>""");
        new Yard(game);
        stones = Yard.KeepAtHand(Item, 2);
    }

    [TestCase(Key.A, -1)]
    [TestCase(Key.D, 1)]
    public void He_throws_the_way_he_walks_and_walks_on(Key key, int side)
    {
        game.Hold(key);
        game.Step(0.3f);
        game.Press(Key.Digit5);
        var stone = game.WaitFor("Stone");
        var (body, place) = (stone.GetComponent<Body>()!, Yard.X);

        Assert.That(body.Velocity.X, Is.EqualTo(side * 5).Within(0.1));
        Assert.That(body.Velocity.Y, Is.GreaterThan(8));
        Assert.That((stone.GetComponent<IThrowableObject>()!.thrower, stones.num), Is.EqualTo((PlayerObjectHolder.self, 1)));
        game.Step(0.5f);
        Assert.That((Yard.X - place) * side, Is.GreaterThan(1));
    }

    [Test]
    public void What_has_left_the_bag_meanwhile_is_not_thrown()
    {
        game.Press(Key.Digit5);
        Yard.Player.SubItemVoNumInBag(stones, 2);
        game.Step(1);

        Assert.That(SceneObject.FindAll<ThrownStone>(), Is.Empty);
    }
}

public sealed class ThrownStone : Component, IThrowableObject
{
    public SceneObject? thrower { get; set; }

    public float throwStrength => 10;

    public float torqueStrength => 1;
}
