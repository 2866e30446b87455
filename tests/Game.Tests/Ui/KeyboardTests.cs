/*
 * Plays keys and mouse against interface parts copied onto a bare canvas that is made anew for
 * each test. The tests watch what reaches the listeners, or the angle of the button, after keys
 * are held, pressed or released.
 */
namespace KeepTheLamp.Tests.Ui;

public sealed class KeyboardTests : PlayedTest
{
    private SceneObject canvas;

    [SetUp]
    public void Begin()
    {
        canvas = new SceneObject("Canvas", isUi: true);
        canvas.AddComponent<Canvas>();
    }

    [TestCase(Key.A, -50)]
    [TestCase(Key.Right, 50)]
    public void A_key_pushes_the_stick_to_its_rim_at_once(Key key, float x)
    {
        var stick = Resources.Load<ObjectTemplate>("Prefab/GUI/Parts/Joystick")!.Copy(canvas);
        var points = new List<Vector2>();
        var listener = EventListen.GetEventListen(game.Find("TouchArea"));
        // One handler serves both events, so the list keeps their order: the touch at the centre
        // first, then the drag to 50 left or right.
        listener.onDown = listener.onDrag = (_, pointer) => points.Add(pointer.PointIn(stick.Rect));

        game.Hold(key);
        Assert.That(points, Is.EqualTo(new[] { Vector2.Zero, new Vector2(x, 0) }));
        Assert.That(stick.GetComponentsBelow<KeyCap>().Select(cap => cap.label.text), Is.EqualTo(new[] { "A", "D" }));
    }

    [TestCase(true, false)]
    [TestCase(false, true)]
    public void A_greyed_button_shakes_when_its_key_is_pressed_and_ends_up_straight(bool isUsable, bool shakes)
    {
        var button = Resources.Load<ObjectTemplate>("Prefab/GUI/Parts/AmberBtn")!.Copy(canvas);
        button.AddComponent<Shortcut>().key = Key.Enter;
        button.GetComponent<Button>()!.interactable = isUsable;
        game.Press(Key.Enter);
        // One frame is enough for the shake to show as an angle other than 0.
        game.Step();
        Assert.That(button.Transform.LocalAngle != 0, Is.EqualTo(shakes));

        // Pressed a second time, then given half a second, after which the angle must be back at 0
        // within the tolerance.
        game.Press(Key.Enter);
        game.Step(0.5f);
        Assert.That(button.Transform.LocalAngle, Is.Zero.Within(0.001f));
    }

    [Test]
    public void The_mouse_that_passes_over_a_button_leaves_it_to_the_key_that_holds_it()
    {
        var button = Resources.Load<ObjectTemplate>("Prefab/GUI/Parts/RedBtn")!.Copy(canvas);
        button.AddComponent<Shortcut>().key = Key.Space;
        var listener = EventListen.GetEventListen(button);
        // The mouse lies on the button before the key goes down, so moving it off below is a real
        // exit while the key still holds the button.
        Input.Move(Input.Mouse, TestGame.PlaceOf(button));
        game.Hold(Key.Space);

        Input.Move(Input.Mouse, Vector2.Zero);
        game.Step();
        Assert.That(listener.isTouch);
        game.Release(Key.Space);
        Assert.That(listener.isTouch, Is.False);
    }
}
