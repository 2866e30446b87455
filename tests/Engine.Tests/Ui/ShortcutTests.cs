namespace KeepTheLamp.Engine.Tests.Ui;

public sealed class Stick : Component, IDrag
{
    public int Direction;

    public void OnDrag(PointerEvent pointer) => Direction = MathF.Sign(pointer.PointIn(SceneObject.Rect).X);

    public void OnDragEnd(PointerEvent pointer) => Direction = 0;
}

public sealed class ShortcutTests
{
    // A press counts 1, a release 10 and a click 100.
    private const string Hud = """
        <Object name="Hud">
          <Object name="Fire" size="100" position="300,0">
            <Image/><Counter/><Shortcut key="Space"/>
            <Button onPress="Counter.Add(1)" onRelease="Counter.Add(10)" onClick="Counter.Add(100)"/>
          </Object>
          <Object name="Stick" size="200"><Image/><Stick/><Shortcut key="A" drag="-50,0"/><Shortcut key="D" drag="50,0"/></Object>
        </Object>
        <Object name="Dialog" size="2000" active="false"><Image/></Object>
        """;

    private static IEnumerable<TestCaseData> Interruptions =>
    [
        Interruption("A dialog", game => game.Find("Canvas").Find("Dialog")!.SetActive(true)),
        Interruption("Hiding", game => game.Find("Hud").SetActive(false)),
        Interruption("Destroying", game => game.Find("Hud").Destroy()),
        Interruption("Another scene", game => game.GoTo("Test")),
        Interruption("Another window", _ => Input.ReleaseAll()),
    ];

    [Test]
    public void A_key_presses_its_button_unless_something_lies_above()
    {
        using var scene = new UiScene("""
            <Object name="Fire" size="100"><Image/><Counter/><Button onClick="Counter.Add(1)"/><Shortcut key="Space"/></Object>
            <Object name="Dialog" size="300" active="false"><Image/></Object>
            """);
        var counter = scene.Game.Find<Counter>("Canvas/Fire");
        scene.Game.Press(Key.Space);
        Assert.That(counter.Count, Is.EqualTo(1));

        scene.Game.Find("Canvas").Find("Dialog")!.SetActive(true);
        scene.Game.Press(Key.Space);
        Assert.That(counter.Count, Is.EqualTo(1));
    }

    [Test]
    public void Of_two_keys_on_one_joystick_the_other_goes_on_when_one_is_let_go()
    {
        using var scene = new UiScene("""
            <Object name="Stick" size="100"><Image/><Stick/><Shortcut key="A" drag="-60,0"/><Shortcut key="D" drag="60,0"/></Object>
            """);
        var stick = scene.Game.Find<Stick>("Canvas/Stick");
        Input.KeyDown(Key.A);
        scene.Game.Step(0.1f);
        Assert.That(stick.Direction, Is.EqualTo(-1));

        Input.KeyDown(Key.D);
        Input.KeyUp(Key.A);
        scene.Game.Step(0.1f);
        Assert.That(stick.Direction, Is.EqualTo(1));

        Input.KeyUp(Key.D);
        scene.Game.Step(0.1f);
        Assert.That(stick.Direction, Is.Zero);
    }

    [Test]
    public void The_latest_key_steers_from_the_frame_of_its_press_and_the_earlier_one_takes_over_again()
    {
        using var scene = new UiScene(Hud);
        var (game, stick) = (scene.Game, scene.Game.Find<Stick>("Stick"));
        game.Hold(Key.D);
        Assert.That(stick.Direction, Is.EqualTo(1));
        game.Hold(Key.A);
        Assert.That(stick.Direction, Is.EqualTo(-1));
        game.Release(Key.A);
        Assert.That(stick.Direction, Is.EqualTo(1));
        game.Drag("Stick", new Vector2(-60, 0));
        Assert.That(stick.Direction, Is.EqualTo(1), "also after the mouse");
    }

    [TestCaseSource(nameof(Interruptions))]
    public void Nothing_stays_pressed(Action<TestGame> interrupt)
    {
        using var scene = new UiScene(Hud);
        var (game, stick, fire) = (scene.Game, scene.Game.Find<Stick>("Stick"), scene.Game.Find<Counter>("Fire"));
        game.Hold(Key.D);
        game.Hold(Key.Space);
        interrupt(game);
        game.Step();
        Assert.That((stick.Direction, fire.Count), Is.EqualTo((0, 11)));
        game.Release(Key.Space);
        Assert.That(fire.Count, Is.EqualTo(11), "and no click follows");
    }

    [Test]
    public void Keys_held_under_a_dialog_steer_when_it_closes_but_press_no_button()
    {
        using var scene = new UiScene(Hud);
        var (game, dialog) = (scene.Game, scene.Game.Find("Canvas").Find("Dialog")!);
        dialog.SetActive(true);
        game.Hold(Key.D);
        game.Hold(Key.Space);
        Assert.That(game.Find<Stick>("Stick").Direction, Is.Zero);
        dialog.SetActive(false);
        game.Step();
        Assert.That((game.Find<Stick>("Stick").Direction, game.Find<Counter>("Fire").Count), Is.EqualTo((1, 0)));
    }

    [Test]
    public void A_button_looks_pressed_while_its_key_is_down_wherever_the_mouse_goes()
    {
        using var scene = new UiScene(Hud);
        var (game, picture) = (scene.Game, scene.Game.Find<Image>("Fire"));
        Input.Move(Input.Mouse, TestGame.PlaceOf(picture.SceneObject));
        game.Hold(Key.Space);
        Input.Move(Input.Mouse, Vector2.Zero);
        game.Step();
        Assert.That(picture.StateColor, Is.Not.Null);
        game.Release(Key.Space);
        Assert.That((picture.StateColor, game.Find<Counter>("Fire").Count), Is.EqualTo(((Color?)null, 111)));
    }

    [Test]
    public void Of_two_controls_with_one_key_only_the_upper_one_hears_it()
    {
        using var scene = new UiScene(Hud + """
            <Object name="Ok" size="50" position="0,300"><Image/><Counter/><Button onClick="Counter.Add(1)"/><Shortcut key="Space"/></Object>
            """);
        scene.Game.Find("Hud").SetActive(false);
        scene.Game.Find("Canvas").Find("Hud")!.SetActive(true);
        scene.Game.Press(Key.Space);
        Assert.That((scene.Game.Find<Counter>("Ok").Count, scene.Game.Find<Counter>("Fire").Count), Is.EqualTo((1, 0)));
    }

    [TestCase(Key.Enter, 0.2f, 15, ExpectedResult = false, TestName = "The key that opened the question, tapped again and again, doesn't pay")]
    [TestCase(Key.Enter, 0.6f, 1, ExpectedResult = true, TestName = "Pressed at an easy pace, the key that opened the question pays at once")]
    [TestCase(Key.H, 0.1f, 1, ExpectedResult = true, TestName = "Another key pays at once")]
    public bool A_button_that_ignores_double_taps(Key opens, float secondsBetweenTaps, int taps)
    {
        using var scene = new UiScene("""
            <Object name="Buy" size="100"><Image/><Button/><Shortcut key="Enter" otherKey="H"/></Object>
            <Object name="Question" size="300" active="false"><Image/>
              <Object name="Pay" size="100"><Image/><Counter/><Button onClick="Counter.Add(1)"/><Shortcut key="Enter" ignoresDoubleTap="true"/></Object>
            </Object>
            """);
        var game = scene.Game;
        game.Find<Button>("Buy").Clicked = () => game.Find("Canvas").Find("Question")!.SetActive(true);
        game.Press(opens);
        for (var tap = 0; tap < taps; tap++)
        {
            game.Step(secondsBetweenTaps);
            game.Press(Key.Enter);
        }
        return game.Find<Counter>("Question/Pay").Count > 0;
    }

    [Test]
    public void A_click_on_the_question_lets_the_key_pay_at_once()
    {
        using var scene = new UiScene("""
            <Object name="Buy" size="100" position="0,300"><Image/><Button/><Shortcut key="Enter"/></Object>
            <Object name="Pay" size="100"><Image/><Counter/><Button onClick="Counter.Add(1)"/><Shortcut key="Enter" ignoresDoubleTap="true"/></Object>
            <Object name="Row" size="100" position="200,0"><Image/></Object>
            """);
        var game = scene.Game;
        game.Find<Shortcut>("Pay").SceneObject.SetActive(false);
        game.Press(Key.Enter);
        game.Find("Canvas").Find("Pay")!.SetActive(true);
        game.Tap(game.Find("Row"));
        game.Press(Key.Enter);
        Assert.That(game.Find<Counter>("Pay").Count, Is.EqualTo(1));
    }

    [Test]
    public void Walking_and_firing_make_no_garbage()
    {
        using var scene = new UiScene(Hud);
        scene.Game.Hold(Key.D);
        scene.Game.Hold(Key.Space);
        scene.Game.Step(1);
        var before = GC.GetAllocatedBytesForCurrentThread();
        scene.Game.Step(1);
        Assert.That(GC.GetAllocatedBytesForCurrentThread() - before, Is.Zero);
    }

    [Test]
    public void A_cap_follows_the_key_of_its_control()
    {
        using var scene = new UiScene("""
            <Object name="Slot" size="80"><Image/><Shortcut key="Digit5"/>
              <Object name="Cap" size="26"><KeyCap cap="." label="Letter"/><Image/><Object name="Letter"><Text size="14"/></Object></Object>
            </Object>
            """);
        var cap = scene.Game.Find<KeyCap>("Cap");
        Assert.That((cap.label.text, cap.cap.Rect.Size.X), Is.EqualTo(("5", 26f)));
        scene.Game.Find<Shortcut>("Slot").key = Key.Space;
        scene.Game.Step();
        Assert.That((cap.label.text, cap.cap.Rect.Size.X > 40), Is.EqualTo(("Space", true)));
    }

    private static TestCaseData Interruption(string name, Action<TestGame> interrupt) =>
        new TestCaseData(interrupt).SetName($"{name} lets go of all keys");
}
