/*
 * Covers the short messages that float over the game: tips from TipsMgr, which stack up and are
 * used again, and the queue of GUIFlyMsgManger, which is fed by broadcasts. Both appear under
 * Layer, so the tests step the clock by set amounts and then read what stands below that object.
 */
using KeepTheLamp.Tests.Content;

namespace KeepTheLamp.Tests.Ui;

public sealed class TipTests : PlayedTest
{
    private static SceneObject Layer => UIRoot.Layer("DialogRoot/TipsUI");

    [SetUp]
    public void Begin()
    {
        TestTables.SpeakEnglish();
    }

    [Test]
    public void A_tip_waits_can_be_read_while_the_game_is_paused_and_is_used_again()
    {
        QBTimeScale.instance.Pause();
        TipsMgr.Instance.OpenTips("The door is locked.", 0.5f);
        var tip = Layer.Children.Single();

        // With its delay of 0.5 the tip is hidden at 0.4 seconds, on view at 2.4 and gone at 3.0,
        // although the game is paused throughout.
        game.Step(0.4f);
        Assert.That(tip.IsActive, Is.False);
        game.Step(2);
        Assert.That(tip.IsActive);
        game.Step(0.6f);
        Assert.That(Layer.Children, Is.Empty);

        TipsMgr.Instance.OpenTips("Still locked.");
        Assert.That(Layer.Children.Single(), Is.SameAs(tip));
    }

    [Test]
    public void Without_their_templates_tips_are_left_out()
    {
        HotFixes.Run("test", "local tips = game.TipsMgr.Instance tips.tipsPrefab = nil tips.artTipsPrefab = nil");
        TipsMgr.Instance.OpenTips("The door is locked.");
        TipsMgr.Instance.OpenArtTips("The cannon is empty.", "Red", 1);

        Assert.That(Layer.Children, Is.Empty);
    }

    [Test]
    public void Several_refusals_at_once_can_all_be_read_and_one_that_is_repeated_stands_there_once()
    {
        const string tooHeavy = "Too heavy. Something has to stay.";
        const string tooDear = "Not enough coins.";
        const string tooSmall = "The house is too small for that. Enlarge the house first.";
        foreach (var refusal in new[] { tooHeavy, tooDear, tooSmall }) TipsMgr.Instance.OpenTips(refusal);
        game.Step(1);
        TipsMgr.Instance.OpenTips(tooHeavy);
        game.Step(1);

        var places = Layer.Children.Select(tip => tip.Rect).ToList();
        // The repeated refusal is not added a second time but moves to the end, behind the two
        // that were opened after it.
        Assert.That(Layer.GetComponentsBelow<Tips>().Select(tip => tip.text.text), Is.EqualTo(new[] { tooDear, tooSmall, tooHeavy }));
        // Neighbours are compared by their centres: heights of 40 and 60, for example, need more
        // than 50 between them, or the tips would overlap.
        foreach (var (upper, lower) in places.Zip(places.Skip(1)))
            Assert.That(upper.Position.Y - lower.Position.Y, Is.GreaterThan((upper.Size.Y + lower.Size.Y) / 2));
    }

    [Test]
    public void A_tip_covers_nothing_of_the_window_that_it_speaks_about()
    {
        UIMgr.Instance.OpenTips("Sell the last bandage?");
        game.Step(0.5f);
        TipsMgr.Instance.OpenTips("There is nobody to buy it.");
        game.Step(0.5f);

        var (tip, title) = (Layer.Children.Single().Rect, TitleBar.Latest!.SceneObject.Rect);
        // The lower edge of the tip must clear the upper edge of the title bar, and its own upper
        // edge must stay on the screen.
        Assert.That(tip.PointToWorld(tip.LocalArea.Min).Y, Is.GreaterThan(title.PointToWorld(title.LocalArea.Max).Y));
        Assert.That(tip.PointToWorld(tip.LocalArea.Max).Y, Is.LessThan(App.ScreenSize.Y));
    }

    [Test]
    public void Messages_follow_each_other_and_an_error_does_not_wait([Values] bool isPaused)
    {
        if (isPaused) Time.Scale = 0;
        var manager = new SceneObject("Messages");
        // The component is added while its object is inactive, so the template is in place before
        // the manager starts work.
        manager.SetActive(false);
        manager.AddComponent<GUIFlyMsgManger>().FlyMsgTemplate = Resources.Load<ObjectTemplate>("Prefab/GUI/FlyMsg")!;
        manager.SetActive(true);
        game.Step();

        foreach (var text in new[] { "one", "two", "three" }) QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.UICOMMON_SHOW_FLY_MSG, text);
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.UICOMMON_SHOW_ERROR_MSG, "ouch");
        game.Step();
        // The error passes the queue, in which "two" and "three" still wait. Each of them follows
        // after about 0.4 seconds, also when the time scale is 0.
        Assert.That(Seen(), Is.EqualTo(new[] { "one", "<color=red>ouch</color>" }));
        game.Step(0.42f);
        Assert.That(Seen(), Has.Length.EqualTo(3).And.Contains("two"));
        game.Step(0.4f);
        Assert.That(Seen(), Contains.Item("three"));

        static string[] Seen() =>
            [.. Layer.GetComponentsBelow<GUIFlyMsg>().Select(msg => msg.msgTF.text)];
    }
}
