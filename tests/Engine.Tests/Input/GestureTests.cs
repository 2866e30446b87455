/*
 * Plays fingers, mouse and wheel on a small room and checks who hears of them: the counters on a
 * zombie and a chest, and the listeners to Gestures.TouchUp, whose gestures are collected in
 * heard. Begin loads the room anew for each test. Input is only noticed when the game steps, so a
 * press needs a step before something else may happen to it.
 */
using KeepTheLamp.Engine.Tests.Ui;

namespace KeepTheLamp.Engine.Tests;

public sealed class GestureTests
{
    // A touch counts 1, a tap 10.
    private const string Room = """
        <Scene>
          <Object name="Camera"><Camera/></Object>
          <Object name="Room"><BoxCollider size="16,8" isTrigger="true"/></Object>
          <Object name="Zombie" position="2.4,0">
            <Body gravityScale="0"/><BoxCollider size="1,2"/><Counter/><Touchable onTouch="Counter.Add(1)"/>
          </Object>
          <Object name="Chest" position="2,0">
            <Sprite/><BoxCollider size="2,1" isTrigger="true"/>
            <Counter/><Touchable onTouch="Counter.Add(1)"/><Tappable onTap="Counter.Add(10)"/>
          </Object>
          <Object name="Canvas"><Canvas/><Object name="Hud" size="100" position="-400,0"><Image/></Object></Object>
        </Scene>
        """;

    private static readonly Vector2 floor = new(-2, 1);
    /// <summary>
    /// Within the chest, which reaches from 1 to 3, but left of the zombie, which begins at 1.9.
    /// </summary>
    private static readonly Vector2 chest = new(1.2f, 0);

    private readonly List<Gesture> heard = [];
    private ContentFixture content;
    private TestGame game;

    [SetUp]
    public void Begin()
    {
        // The scene names Counter as an element, so its type must be known before the room is
        // loaded.
        ComponentTypes.Add(typeof(Counter).Assembly);
        content = new ContentFixture(("Scenes/Room.xml", Room));
        game = TestGame.Load("Room");
        // NUnit uses one object of this class for all its tests by default, so gestures of the
        // test before would still be in the list.
        heard.Clear();
        Gestures.TouchUp.Add(heard.Add);
    }

    [TearDown]
    public void End()
    {
        game.Dispose();
        content.Dispose();
    }

    [Test]
    public void A_tap_beside_all_that_listens_is_a_tap_on_the_floor()
    {
        game.TapScene(floor);
        Assert.That(heard.Select(gesture => (gesture.Fingers, gesture.Picked)), Is.EqualTo(new[] { (1, (SceneObject?)null) }));
        Assert.That(Vector2.Distance(heard[0].WorldPoint, floor), Is.LessThan(0.001f));
    }

    /// <summary>
    /// (2, 0) lies within both. A zombie that listens takes the touch and leaves nothing to the
    /// chest; otherwise the chest gets touch and tap, 1 + 10 = 11.
    /// </summary>
    [TestCase(true, 1, 0, TestName = "The zombie in front of the chest is meant")]
    [TestCase(false, 0, 11, TestName = "One that no longer listens lets the finger through")]
    public void Where_two_things_overlap(bool zombieListens, int onZombie, int onChest)
    {
        game.Find<Touchable>("Zombie").enabled = zombieListens;
        game.TapScene(new Vector2(2, 0));
        Assert.That((game.Find<Counter>("Zombie").Count, game.Find<Counter>("Chest").Count), Is.EqualTo((onZombie, onChest)));
    }

    /// <summary>
    /// The chest counts the touch but not the tap. The gesture still names the chest as picked
    /// although it ends on the floor, so a listener can tell it from a tap on the floor.
    /// </summary>
    [Test]
    public void A_finger_that_slides_off_a_thing_has_touched_it_but_tapped_neither_it_nor_the_floor()
    {
        Input.Press(Input.Mouse, TestGame.PlaceOf(chest));
        game.Step();
        game.Release(TestGame.PlaceOf(floor));
        Assert.That((game.Find<Counter>("Chest").Count, heard.Single().Picked), Is.EqualTo((1, game.Find("Chest"))));
    }

    /// <summary>
    /// The list is never emptied in between, so each check also covers the steps before it. The
    /// zombie is gone after its step, and loading the room comes last because it replaces all
    /// objects.
    /// </summary>
    [Test]
    public void What_is_no_tap_on_the_floor()
    {
        game.Drag("Hud", new Vector2(200, 0));
        Assert.That(heard, Is.Empty, "a press on the HUD, wherever it ends");
        game.TurnWheel(1);
        game.Step(1);
        Assert.That(heard, Is.Empty, "the wheel");

        Assert.That(
            HeardAfter(() => game.Find("Zombie").Destroy(), game.Find("Zombie").Transform.Position), Is.Empty, "a zombie that dies");
        Assert.That(HeardAfter(Input.ReleaseAll, floor), Is.Empty, "a change of windows");
        Assert.That(HeardAfter(() => game.GoTo("Room"), floor), Is.Empty, "a press in the scene before");
    }

    /// <summary>
    /// The thumb stays down all the time and is not counted. Finger 2 is down while the chest is
    /// tapped, so both gestures report 2 fingers, even the one that ends last and alone. The chest
    /// counts neither touch nor tap.
    /// </summary>
    [Test]
    public void A_thumb_on_the_hud_is_no_second_finger_but_one_on_the_scene_is()
    {
        game.Press(game.Find("Hud"), finger: 1);
        game.TapScene(floor);
        Input.Press(2, TestGame.PlaceOf(floor));
        game.TapScene(chest);
        game.Release(TestGame.PlaceOf(floor), finger: 2);
        Assert.That(heard.Select(gesture => gesture.Fingers), Is.EqualTo(new[] { 1, 2, 2 }));
        Assert.That(game.Find<Counter>("Chest").Count, Is.Zero, "a pinch opens no chest");
    }

    /// <summary>
    /// Does something between press and release. The first step lets the press arrive, and the
    /// second lets the change take effect before the finger is lifted.
    /// </summary>
    private List<Gesture> HeardAfter(Action meanwhile, Vector2 pressed)
    {
        Input.Press(Input.Mouse, TestGame.PlaceOf(pressed));
        game.Step();
        meanwhile();
        game.Step();
        game.Release(TestGame.PlaceOf(pressed));
        return heard;
    }
}
