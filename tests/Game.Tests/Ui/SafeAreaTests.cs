/*
 * Checks how SafeAreaResizer keeps a panel out of a screen notch and how SafeAreaBgExtender
 * stretches a background behind it. Device plays the host that reports the notch as text, and the
 * generic Anchors adds a component to a fresh panel and prints the anchors that result.
 */
namespace KeepTheLamp.Tests.Ui;

public sealed class SafeAreaTests
{
    private TestGame game;
    private SceneObject canvas;

    [SetUp]
    public void Begin()
    {
        game = new TestGame(1000, 500);
        canvas = new SceneObject("Canvas", isUi: true);
        canvas.AddComponent<Canvas>();
    }

    [TearDown]
    public void End()
    {
        // Orientation and host are static and would otherwise carry over into the next test.
        App.Orientation = default;
        GameSDK.Host = null;
        game.Dispose();
    }

    /// <summary>
    /// The screen is 1000 by 500. A gap of 80 in landscape takes 80 / 1000 = 0.08 off the left or
    /// right, one of 50 in portrait 50 / 500 = 0.1 off the top or bottom. The background reaches 5
    /// further than the gap: 85 / 1000 = 0.085 and 55 / 500 = 0.11. An answer that is null or
    /// malformed, or a call that throws, leaves the full area.
    /// </summary>
    [TestCase("true#80#0#0#0", ScreenOrientation.LandscapeLeft, ExpectedResult = "<0.08, 0> <1, 1>, behind it <-0.085, 0> <1, 1>")]
    [TestCase("true#80#0#0#0", ScreenOrientation.LandscapeRight, ExpectedResult = "<0, 0> <0.92, 1>, behind it <0, 0> <1.085, 1>")]
    [TestCase("true#0#0#0#50", ScreenOrientation.Portrait, ExpectedResult = "<0, 0> <1, 0.9>, behind it <0, 0> <1, 1.11>")]
    [TestCase("true#0#0#0#50", ScreenOrientation.PortraitUpsideDown, ExpectedResult = "<0, 0.1> <1, 1>, behind it <0, -0.11> <1, 1>")]
    [TestCase("false#0#0#0#0", ScreenOrientation.LandscapeLeft, ExpectedResult = "<0, 0> <1, 1>, behind it <0, 0> <1, 1>")]
    [TestCase("80#80", ScreenOrientation.LandscapeLeft, ExpectedResult = "<0, 0> <1, 1>, behind it <0, 0> <1, 1>")]
    [TestCase("true#far#0#0#0", ScreenOrientation.LandscapeLeft, ExpectedResult = "<0, 0> <1, 1>, behind it <0, 0> <1, 1>")]
    [TestCase(null, ScreenOrientation.LandscapeLeft, ExpectedResult = "<0, 0> <1, 1>, behind it <0, 0> <1, 1>")]
    [TestCase(Device.Broken, ScreenOrientation.LandscapeLeft, ExpectedResult = "<0, 0> <1, 1>, behind it <0, 0> <1, 1>")]
    public string Anchors(string? answer, ScreenOrientation orientation)
    {
        GameSDK.Host = new Device(answer);
        App.Orientation = orientation;
        return $"{Anchors<SafeAreaResizer>()}, behind it {Anchors<SafeAreaBgExtender>()}";
    }

    [Test]
    public void A_device_that_is_turned_moves_the_gap_to_the_other_side()
    {
        GameSDK.Host = new Device("true#80#0#0#0");
        var panel = new SceneObject("Panel", canvas, isUi: true);
        panel.AddComponent<SafeAreaResizer>();
        App.Orientation = ScreenOrientation.LandscapeRight;
        // The component was added before the turn; the step lets it move the gap from the left to
        // the right, 1 - 0.08 = 0.92.
        game.Step();
        Assert.That((panel.Rect.AnchorMin.X, panel.Rect.AnchorMax.X), Is.EqualTo((0f, 0.92f)));
    }

    private string Anchors<T>() where T : Component, new()
    {
        var panel = new SceneObject("Panel", canvas, isUi: true);
        panel.AddComponent<T>();
        return FormattableString.Invariant($"{panel.Rect.AnchorMin} {panel.Rect.AnchorMax}");
    }

    private sealed class Device(string? answer) : IHostActivity
    {
        public const string Broken = "broken";

        public object? Call(string method, params object[] arguments) =>
            answer == Broken ? throw new InvalidOperationException() : method == "NotchScreen" ? answer : null;
    }
}
