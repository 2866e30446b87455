/*
 * Exercises a counter, tabs, movie bars, a touch blocker, a panel cover, a delayed hint and a
 * folding sign, all declared in one XML scene. Begin must register the scene and the small sign's
 * template as content before it loads the game. The tests then tap objects by path, broadcast
 * notifications or call the part itself, and read the state that results. End disposes of the game
 * before the content it was loaded from.
 */
namespace KeepTheLamp.Tests.Ui;

/// <summary>The small parts of which screens consist.</summary>
public sealed class WidgetTests
{
    /// <summary>
    /// Attributes such as addBtn="More" refer to other objects of the scene by name, and the tests
    /// find the same objects by path, so a new name has to be changed in both places. The objects
    /// that are tapped have sizes and positions that keep them from covering each other.
    /// </summary>
    private const string Scene = """
        <Scene><Object name="Canvas"><Canvas/>
          <Object name="Counter"><AddOrSubPanel addBtn="More" subBtn="Less" input="Number"/>
            <Object name="More" size="40" position="-100,0"><Image/><Button/></Object>
            <Object name="Less" size="40" position="-50,0"><Image/><Button/></Object>
            <Object name="Number" size="40"><InputField label="."/><Text/></Object>
          </Object>
          <Object name="Tabs"><QBToggleGroup defaultSelectToggle="Guns"/><ToggleGroup/>
            <Object name="Guns" size="40" position="0,100"><Image/><Toggle group="Tabs"/></Object>
            <Object name="Hats" size="40" position="50,100"><Image/><Toggle group="Tabs"/></Object>
            <Object name="Bread" size="40" position="100,100"><Image/><Toggle group="Tabs"/></Object>
          </Object>
          <Object name="Hud"/>
          <Object name="Film">
            <GUIMovieCover guiRoot="Hud" topImg="Film/Top" bottomImg="Film/Bottom"/>
            <Object name="Top"/>
            <Object name="Bottom"/>
          </Object>
          <Object name="Touch"><GUITouchDisable/><Object name="Blocker"/></Object>
          <Object name="Craft"><UIDisablePanel mBlocker="Cover"/><Object name="Cover"/></Object>
          <Object name="Late"><UIDelayPlayer target="Hint" delay="1"/><Object name="Hint"/></Object>
          <Object name="Sign" size="200,50"><SignListItem bigSign="Head" contentRT="Content" subSignPrefab="Small"/>
            <Object name="Head" size="200,50" position="0,-100"><Image/><Button/></Object>
            <Object name="Content" size="200,0"><VerticalLayout/><SizeFitter fitsHeight="true"/></Object>
          </Object>
        </Object></Scene>
        """;

    /// <summary>
    /// Each small sign is 30 high, which the test of the unfolding sign counts on.
    /// </summary>
    private const string SmallSign = """
        <Object name="Small" size="200,30">
          <Image/>
          <Button/>
          <SubSignItem select="Mark" btn="." title="Mark"/>
          <Object name="Mark">
            <Text/>
          </Object>
        </Object>
        """;

    private ContentFixture content;
    private TestGame game;

    [SetUp]
    public void Begin()
    {
        content = new ContentFixture(("Scenes/Widgets.xml", Scene), ("Small.xml", SmallSign));
        game = TestGame.Load("Widgets");
    }

    [TearDown]
    public void End()
    {
        game.Dispose();
        content.Dispose();
    }

    /// <summary>
    /// The count starts at 1: three times plus gives 2, 3 and again 3, since a press at the bound
    /// is still told. In the last case the maximum of 0 wins over the minimum of 1 and holds the
    /// number at 0.
    /// </summary>
    [TestCase(1, 3, "+++-", ExpectedResult = "2 3 3 2", TestName = "The number stays below its upper bound, and every press is told")]
    [TestCase(1, 3, "--+", ExpectedResult = "1 1 2", TestName = "And above its lower one")]
    [TestCase(1, 0, "+-", ExpectedResult = "0 0", TestName = "Where there is nothing, nothing can be chosen")]
    public string Counter(int min, int max, string presses)
    {
        var counter = game.Find<AddOrSubPanel>("Counter");
        var heard = new List<int>();
        counter.Clear();
        // The maximum comes first here, unlike in the test's own parameters. The listener is added
        // last, so that setting the bounds cannot be heard.
        counter.SetMaxMinNum(max, min);
        counter.SetValueChangeAction(heard.Add);
        foreach (var press in presses) game.Tap(press == '+' ? "Counter/More" : "Counter/Less");
        Assert.That(counter.input.text, Is.EqualTo($"{heard[^1]}"));
        return string.Join(' ', heard);
    }

    [Test]
    public void The_highest_number_does_not_turn_over()
    {
        var counter = game.Find<AddOrSubPanel>("Counter");
        // One more than int.MaxValue would wrap round to the lowest negative number.
        counter.Count = int.MaxValue;
        game.Tap("Counter/More");
        Assert.That(counter.Count, Is.EqualTo(int.MaxValue));
    }

    /// <summary>
    /// A tap is told only if it changes the tab. ChangeTab switches without telling, but later taps
    /// are compared with the tab it chose.
    /// </summary>
    [TestCase("tap Hats, tap Hats, tap Bread", ExpectedResult = "Hats Bread", TestName = "Only a new tab is told")]
    [TestCase("go Bread, tap Guns", ExpectedResult = "Guns", TestName = "A change by code is silent")]
    [TestCase("go Hats, tap Hats", ExpectedResult = "", TestName = "The tab that code has chosen is no news")]
    [TestCase("tap Guns", ExpectedResult = "", TestName = "The first tab is chosen from the start")]
    public string Tabs(string steps)
    {
        var tabs = game.Find<QBToggleGroup>("Tabs");
        var heard = new List<string>();
        tabs.AddOnToggleChangeListener(tab => heard.Add(tab.SceneObject.Name));
        foreach (var step in steps.Split(", "))
        {
            var tab = step[(step.IndexOf(' ') + 1)..];
            if (step.StartsWith("tap")) game.Tap("Tabs/" + tab);
            else tabs.ChangeTab(tab);
            Assert.That(tabs.SceneObject.GetComponentsBelow<Toggle>().Single(toggle => toggle.isOn).SceneObject.Name, Is.EqualTo(tab));
        }
        return string.Join(' ', heard);
    }

    /// <summary>
    /// The bars need more than 0.5 and at most 1.1 seconds. While they draw back the interface is
    /// still off, and it returns once they are gone. A show that breaks into a hide ends with full
    /// bars and the interface on view.
    /// </summary>
    [TestCase("show 0.5", ExpectedResult = "half, with the interface")]
    [TestCase("show 1.1, hide 0.5", ExpectedResult = "half, without the interface")]
    [TestCase("show 1.1, hide 1.1", ExpectedResult = "gone, with the interface")]
    [TestCase("show 1.1, hide 0.5, show 1.1", ExpectedResult = "full, with the interface")]
    public string Movie_bars(string steps)
    {
        foreach (var step in steps.Split(", "))
        {
            QuillBoxFacade.NOTIFY.Broadcast(step.StartsWith("show")
                ? NotifyConfig.GUI_MOVIE_COVER_SHOW
                : NotifyConfig.GUI_MOVIE_COVER_HIDE);
            // "show " and "hide " are both five characters long, so the seconds start at index 5.
            game.Step(float.Parse(step[5..], System.Globalization.CultureInfo.InvariantCulture));
        }
        var height = game.Find("Film/Bottom").Transform.LocalScale.Y;
        var bars = height == 0 ? "gone" : height == 1 ? "full" : "half";
        return $"{bars}, {(SceneObject.FindActive("Hud") == null ? "without" : "with")} the interface";
    }

    [Test]
    public void One_word_lets_fingers_through_again_and_one_that_nobody_heard_does_not_keep_them_off()
    {
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.GUI_DISABLE_TOUCH);
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.GUI_DISABLE_TOUCH);
        Assert.That(SceneObject.FindActive("Touch/Blocker"), Is.Not.Null);
        // One call to enable undoes both calls to disable: they are not counted.
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.GUI_ENABLE_TOUCH);
        Assert.That(SceneObject.FindActive("Touch/Blocker"), Is.Null);

        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.GUI_DISABLE_TOUCH);
        // The word to enable arrives while the object is inactive, and the blocker must still be
        // gone when the object comes back.
        Reopen("Touch", () => QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.GUI_ENABLE_TOUCH));
        Assert.That(SceneObject.FindActive("Touch/Blocker"), Is.Null);
    }

    [Test]
    public void A_panel_that_was_closed_and_opened_again_is_still_covered_while_it_must_not_be_disturbed()
    {
        // The signal comes after the reopening, so closing must not cost the panel its
        // subscription for good.
        Reopen("Craft");
        DelegateMgr.Instance.onDisableUI.Send(true);
        Assert.That(SceneObject.FindActive("Craft/Cover"), Is.Not.Null);
        DelegateMgr.Instance.onDisableUI.Send(false);
        Assert.That(SceneObject.FindActive("Craft/Cover"), Is.Null);
    }

    [Test]
    public void A_late_hint_comes_once_each_time_that_its_panel_opens()
    {
        // With a delay of 1 the hint is absent at 0.9 seconds and due by 1.1. It is then hidden by
        // hand, to show that the next 2 seconds do not bring it back. Reopening the panel starts
        // the wait anew for the second round.
        for (var time = 0; time < 2; time++)
        {
            game.Step(0.9f);
            Assert.That(SceneObject.FindActive("Late/Hint"), Is.Null);
            game.Step(0.2f);
            game.Find("Late/Hint").SetActive(false);
            game.Step(2);
            Assert.That(SceneObject.FindActive("Late/Hint"), Is.Null);
            Reopen("Late");
        }
    }

    [Test]
    public void A_sign_unfolds_to_show_its_small_ones()
    {
        var sign = game.Find<SignListItem>("Sign");
        for (var i = 0; i < 3; i++) sign.CreateSubSign();
        game.Tap("Sign/Head");
        game.Step(0.4f);
        // Unfolded, the head of 50 and three small signs of 30 make 140; folded, the head alone
        // counts.
        Assert.That((sign.isOpen, sign.SceneObject.Rect.Size), Is.EqualTo((true, new Vector2(200, 50 + 3 * 30))));
        game.Tap("Sign/Head");
        game.Step(0.4f);
        Assert.That((sign.isOpen, sign.SceneObject.Rect.Size), Is.EqualTo((false, new Vector2(200, 50))));
    }

    private void Reopen(string panel, Action? meanwhile = null)
    {
        var closed = game.Find(panel);
        closed.SetActive(false);
        meanwhile?.Invoke();
        closed.SetActive(true);
    }
}
