namespace KeepTheLamp.Engine.Tests.Ui;

public sealed class PointerTests
{
    private const string TwoBoxes = """
        <Object name="Left" size="100" position="-200,0"><Image/><TouchDiary/></Object>
        <Object name="Right" size="100" position="200,0"><Image/><TouchDiary/><Object name="Label" size="40"><Image/></Object></Object>
        """;

    private static readonly Vector2 left = new(440, 360);
    private static readonly Vector2 right = new(840, 360);

    [SetUp]
    public void Begin() => TouchDiary.Lines.Clear();

    [Test]
    public void A_tap_on_a_label_belongs_to_what_it_stands_on()
    {
        using var scene = new UiScene(TwoBoxes);
        scene.Game.Tap("Canvas/Right/Label");
        Assert.That(TouchDiary.Lines, Is.EqualTo(new[] { "Right enter", "Right down", "Right up", "Right click" }));
    }

    [Test]
    public void Whoever_got_the_press_gets_the_release_wherever_the_finger_goes()
    {
        using var scene = new UiScene(TwoBoxes);
        scene.Game.Press(scene.Game.Find("Canvas/Left"), finger: 1);
        Input.Move(1, right);
        scene.Game.Step();
        scene.Game.Release(right, finger: 1);
        scene.Game.Step();
        Assert.That(TouchDiary.Lines,
            Is.EqualTo(new[] { "Left enter", "Left down", "Left exit", "Right enter", "Left up", "Right exit" }), "and no click");
    }

    [Test]
    public void An_object_switched_off_under_the_finger_hears_that_it_was_released_and_what_lies_below_gets_no_click()
    {
        using var scene = new UiScene("""
            <Object name="Below" size="300">
              <Image/>
              <TouchDiary/>
            </Object>
            <Object name="Above" size="100">
              <Image/>
              <TouchDiary/>
            </Object>
            """);
        var above = scene.Game.Find("Canvas/Above");
        scene.Game.Press(above);
        above.SetActive(false);
        scene.Game.Step();
        scene.Game.Release(new Vector2(640, 360));
        Assert.That(TouchDiary.Lines, Is.EqualTo(new[] { "Above enter", "Above down", "Above exit", "Below enter", "Above up" }));
    }

    [Test]
    public void A_destroyed_object_hears_nothing_and_the_mouse_is_over_what_comes_in_its_place()
    {
        using var scene = new UiScene(TwoBoxes);
        Input.Move(Input.Mouse, left);
        scene.Game.Step();
        scene.Game.Find("Canvas/Left").Destroy();
        scene.Game.Find("Canvas/Right").Rect.AnchoredPosition = new Vector2(-200, 0);
        scene.Game.Step();
        Assert.That(TouchDiary.Lines, Is.EqualTo(new[] { "Left enter", "Right enter" }));
    }

    [TestCase("<Image/>", ExpectedResult = true, TestName = "A picture stops the finger")]
    [TestCase("<Image isTouchable=\"false\"/>", ExpectedResult = false, TestName = "A decoration lets it through")]
    [TestCase("<Image/><CanvasGroup isTouchable=\"false\"/>", ExpectedResult = false, TestName = "So does all of a switched off group")]
    [TestCase("<Object name=\"Window\" size=\"10\" position=\"300,0\"><Mask/><Object size=\"900\"><Image/></Object></Object>",
        ExpectedResult = false, TestName = "What a mask hides can't be touched")]
    public bool Is_the_finger_over_the_ui(string parts)
    {
        using var scene = new UiScene($"<Object size=\"100\">{parts}</Object>");
        Input.Press(4, new Vector2(640, 360));
        scene.Game.Step();
        return Pointers.IsOverUi(4);
    }

    [TestCase(620, ExpectedResult = true, TestName = "On the painted half of a picture")]
    [TestCase(660, ExpectedResult = false, TestName = "On its clear half")]
    public bool Is_a_city_of_the_map_felt(int x)
    {
        using var scene = new UiScene("<Object name=\"City\" size=\"100\"><Image touchOpacity=\"0.1\"/></Object>",
            ("Img/City.svg", "<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 10 10'><path d='M0 0H5V10H0z'/></svg>"));
        scene.Game.Find<Image>("City").picture = Resources.Load<Picture>("Img/City");
        return Canvases.ObjectAt(new Vector2(x, 360)) != null;
    }
}
