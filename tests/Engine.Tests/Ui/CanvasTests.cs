/*
 * Checks how canvases fit the screen, how they are drawn and stacked, and how places are converted
 * between the cameras of the scene and of the HUD. Small cases build a UiScene from a few tags;
 * the camera tests load SceneWithHud as a whole scene. Results are read as screen places, as a
 * drawn pixel, or as the object found at a point.
 */
using KeepTheLamp.Engine.Tests.Drawing;

namespace KeepTheLamp.Engine.Tests.Ui;

/// <summary>
/// A graphic that fails at the worst moment: it has narrowed the clip and throws before taking that
/// back.
/// </summary>
public sealed class TornPoster : Graphic
{
    protected internal override void Draw(Painter painter)
    {
        painter.PushClip(Rect.LocalArea, Transform.ToWorld);
        throw new InvalidOperationException("torn");
    }
}

public sealed class CanvasTests
{
    private const string SceneWithHud = """
        <Scene>
          <Object name="Main Camera" position="30,4"><Camera size="7.5"/></Object>
          <Object name="Trader" position="32,5">
            <Object name="Bar" position="0,2"><SceneCanvas/>
              <Object name="Talk" scale="0.01" size="120,50"><Image/><Counter/><Button onClick="Counter.Add(1)"/></Object>
            </Object>
          </Object>
          <Object name="UIRoot">
            <Object name="UICamera"><Camera showsScene="false" depth="5"/></Object>
            <Object name="HUDRoot"><Canvas camera="UICamera"/><Object name="Mark" size="10"><Image/></Object></Object>
          </Object>
        </Scene>
        """;

    /// <summary>
    /// The design is 1280 by 720, and a screen of another shape makes the canvas longer in one
    /// direction instead of cutting it. At 1920 by 1080 the scale is 1.5, so the middle of the
    /// corner object, 50 inside both edges, lies 75 pixels from them, at 1845,1005.
    /// </summary>
    [TestCase(1920, 1080, 1280, 720, TestName = "A larger screen of the same shape")]
    [TestCase(1280, 960, 1280, 960, TestName = "A higher one has more room above")]
    [TestCase(1720, 720, 1720, 720, TestName = "A wider one has more at the sides")]
    public void A_canvas_shows_all_of_its_design(int width, int height, float canvasWidth, float canvasHeight)
    {
        using var scene = new UiScene("<Object name=\"Corner\" anchor=\"TopRight\" size=\"100\"><Image/><Button/></Object>");
        App.ScreenSize = new Vector2(width, height);
        scene.Game.Step();
        Assert.That(scene.Game.Find("Canvas").Rect.Size, Is.EqualTo(new Vector2(canvasWidth, canvasHeight)));
        var scale = width / canvasWidth;
        Assert.That(TestGame.PlaceOf(scene.Game.Find("Corner")), Is.EqualTo(new Vector2(width - 50 * scale, height - 50 * scale)));
    }

    [Test]
    public void What_fails_to_draw_itself_leaves_the_others_on_the_screen()
    {
        LogWatch.Expect("torn");
        using var scene =
            new UiScene("<Object size=\"10\"><TornPoster/></Object><Object size=\"1280,720\"><Fill color=\"#ff0000\"/></Object>");
        using var sheet = new Sheet(1280, 720);
        Screen.Draw(sheet.Canvas, App.ScreenSize);
        // This pixel lies far outside the small torn object, so it turns red only if the clip that
        // was left behind no longer applies.
        Assert.That(sheet[5, 5], Is.EqualTo("#ff0000"));
    }

    [Test]
    public void A_canvas_may_be_lifted_above_another_at_any_time()
    {
        using var scene = new UiScene("");
        var lower = MakeCanvas("Lower");
        MakeCanvas("Upper");

        // The order changes only after both canvases exist, so a sorting done once at creation
        // would not be enough. Both cover the middle of the screen, where the topmost is asked
        // for.
        lower.order = 1;
        scene.Game.Step();
        Assert.That(Canvases.ObjectAt(App.ScreenSize / 2), Is.SameAs(lower.SceneObject));

        static Canvas MakeCanvas(string name)
        {
            var canvas = new SceneObject(name, isUi: true).AddComponent<Canvas>();
            canvas.SceneObject.AddComponent<Fill>();
            return canvas;
        }
    }

    [Test]
    public void A_mark_of_the_hud_stands_over_what_it_follows()
    {
        using var content = new ContentFixture(("Scenes/Hall.xml", SceneWithHud));
        using var game = TestGame.Load("Hall");
        var (main, hud) = (game.Find<Camera>("Main Camera"), game.Find<Camera>("UICamera"));
        // The UI camera has the depth 5, yet it must not become the main one, as it doesn't show
        // the scene.
        Assert.That(Camera.Main, Is.SameAs(main), "the camera of a canvas is not the one of the scene");

        var trader = main.WorldToScreen(game.Find("Trader").Transform.Position);
        var mark = game.Find("HUDRoot/Mark");
        // The two cameras share only the screen, so the trader's place goes to pixels through one
        // and back into the world through the other.
        mark.Transform.Position = hud.ScreenToWorld(trader);
        Assert.That(Vector2.Distance(TestGame.PlaceOf(mark), trader), Is.LessThan(0.01f));
    }

    [Test]
    public void Buttons_in_the_scene_can_be_tapped_wherever_the_camera_is()
    {
        ComponentTypes.Add(typeof(Counter).Assembly);
        using var content = new ContentFixture(("Scenes/Hall.xml", SceneWithHud));
        using var game = TestGame.Load("Hall");
        // The camera moves after loading, so the tap finds the button only if its place is worked
        // out from where the camera is now.
        game.Find("Main Camera").Transform.Position += new Vector2(1, -1);
        game.Tap("Bar/Talk");
        Assert.That(game.Find<Counter>("Bar/Talk").Count, Is.EqualTo(1));
    }
}
