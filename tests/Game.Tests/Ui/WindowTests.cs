/*
 * Plays dialogs, which QBDialogManger opens, and screens, which UIMgr opens, and checks their
 * effect on the clock, their answers and what they leave behind. The clock tests spell their
 * actions as short steps that Do carries out after Enter has changed the scene. The others mostly
 * open a window directly, answer it and look at the callbacks.
 */
using KeepTheLamp.Tests.Content;

namespace KeepTheLamp.Tests.Ui;

/// <summary>Dialogs and screens stop the one game clock together.</summary>
public sealed class WindowTests : PlayedTest
{
    [SetUp]
    public void Begin()
    {
        TestTables.SpeakEnglish();
    }

    /// <summary>
    /// A window takes one lock however often it is opened, and the clock runs again only when the
    /// last lock is gone. In "+a +b -a -b" it therefore stands after the first three steps.
    /// </summary>
    [TestCase("+a -a", ExpectedResult = "stands, runs", TestName = "One dialog")]
    [TestCase("+a +b -a -b", ExpectedResult = "stands, stands, stands, runs", TestName = "Two dialogs, the lower closes first")]
    [TestCase("+a +a -a", ExpectedResult = "stands, stands, runs", TestName = "A dialog opened twice takes one lock")]
    [TestCase("+a +S -S -a", ExpectedResult = "stands, stands, stands, runs", TestName = "A screen over a dialog")]
    [TestCase("+S +a -S -a", ExpectedResult = "stands, stands, stands, runs", TestName = "A dialog over a screen")]
    [TestCase("+S +S -S", ExpectedResult = "stands, stands, runs", TestName = "A screen opened twice")]
    [TestCase("+a +b +S x", ExpectedResult = "stands, stands, stands, runs", TestName = "Everything closed at once")]
    public string The_clock_stands_while_a_window_is_open_in_a_fight(string steps)
    {
        TestGame.StandIn("Scenes/Fight", "<Scene/>");
        Enter("Fight");
        // Join draws the steps one by one, so the clock is read after each step and before the
        // next one is done.
        return string.Join(", ", steps.Split(' ').Select(step =>
        {
            Do(step);
            return Time.Scale == 0 ? "stands" : "runs";
        }));
    }

    [Test]
    public void Outside_a_fight_a_closed_screen_gives_back_a_lock_that_it_never_took()
    {
        KeepTheLamp.LocalServer.Connection.Open();
        Enter(GlobalConfig.SCENE_WELCOME);
        Do("+S");
        Assert.That(Time.Scale, Is.EqualTo(1));
        // Opening the screen took no lock here, so the dialog holds the only one. Closing the
        // screen still gives one back, and the clock runs while the dialog is open.
        Do("+a");
        Do("-S");
        Assert.That(Time.Scale, Is.EqualTo(1), "the dialog's lock went with the screen: others count on this");
    }

    [Test]
    public void A_window_can_be_tapped_as_soon_as_it_is_open()
    {
        var isAgreed = false;
        // No step comes between opening and tap. The braces make the lambda an Action; as a bare
        // assignment it would be inferred as a function that returns a bool.
        QBDialogManger.Instance.PopDialog("CommonMsgDialog", "Open the door?", () => { isAgreed = true; });
        game.Tap("Wrap_CommonMsgDialog/CommonMsgDialog/OkBtn");

        Assert.That(isAgreed);
    }

    [Test]
    public void A_question_is_asked_in_front_and_answered_with_a_tap()
    {
        var answers = new List<string>();
        QBDialogManger.Instance.PopDialog("CommonMsgDialog", "Open the door?", () => answers.Add("yes"), (Action)(() => answers.Add("no")));
        game.Step(0.5f);
        game.Tap("Wrap_CommonMsgDialog/CommonMsgDialog/OkBtn");
        Assert.That((answers.Single(), QBDialogManger.Instance.GetOpenUICount()), Is.EqualTo(("yes", 0)));

        // The same kind of dialog is shown again without a callback, so Escape would add a second
        // answer if the earlier callbacks were still attached.
        QBDialogManger.Instance.Open<CommonMsgDialog>(dialog => dialog.OnShow("And now?", null));
        game.Step(0.5f);
        game.Press(Key.Escape);
        Assert.That(answers, Has.Count.EqualTo(1), "an answer to the question before is forgotten");
    }

    [Test]
    public void A_dialog_that_nobody_made_is_named_and_leaves_nothing_behind()
    {
        using var log = new HeardLog();
        Assert.That(QBDialogManger.Instance.PopDialog("NoSuchDialog"), Is.Null);
        Assert.That((Time.Scale, QBDialogManger.Instance.GetOpenUICount()), Is.EqualTo((1f, 0)));
        Assert.That(log.Errors, Has.Some.Contains("NoSuchDialog"));
    }

    [Test]
    public void A_popup_closes_before_its_button_acts_so_that_it_can_open_again()
    {
        var tip = new NewTipData();
        tip.SetContent("One bullet left. Sell it?");
        // The button's action opens the very screen that the button stands on. Were the screen
        // closed after the action, the new question would go with it.
        tip.SetRightBtn("Sell", () => Show("Really?"));
        var popup = Show("").GetComponent<NewTipUI>()!;
        popup.GenerateTip(tip);
        game.Step(0.5f);

        game.Tap(popup.rightBtn.SceneObject);
        Assert.That(UIMgr.Instance.CheckUIIsOpen("NewTipUI") && popup.content.text == "Really?");

        static SceneObject Show(string content)
        {
            var again = new NewTipData();
            again.SetContent(content);
            var screen = UIMgr.Instance.OpenUI("NewTipUI")!;
            screen.GetComponent<NewTipUI>()!.GenerateTip(again);
            return screen;
        }
    }

    [Test]
    public void What_a_dialog_listens_to_when_it_is_shown_ends_when_it_closes()
    {
        // The component type and the dialog's template must both be known before Open looks for
        // them.
        ComponentTypes.Add(typeof(ListeningDialog).Assembly);
        TestGame.StandIn(QBDialogManger.Folder + nameof(ListeningDialog), "<Object name='ListeningDialog'><ListeningDialog/></Object>");
        var signal = DelegateMgr.Instance.playerPostionChange;
        var dialog = QBDialogManger.Instance.Open<ListeningDialog>();
        dialog.Close();
        signal.Send();
        // The listener from OnCreate outlives the closing; the one from OnShow does not.
        Assert.That(dialog.Heard, Is.EqualTo("from the beginning"));

        QBDialogManger.Instance.Open<ListeningDialog>();
        signal.Send();
        // Opening again reuses the same object: OnCreate does not run twice, while OnShow listens
        // anew, so this signal adds one entry from each.
        Assert.That(dialog.Heard, Is.EqualTo("from the beginning, from the beginning, while shown"));
    }

    private void Enter(string scene)
    {
        SceneMgr.Instance.ChangeOldScene(scene);
        game.Step(0.1f);
    }

    /// <summary>
    /// Steps with a or b open and close two different dialogs, those with S a screen, and x clears
    /// both managers. A step without a case changes nothing.
    /// </summary>
    private static void Do(string step)
    {
        switch (step)
        {
            case "+a": QBDialogManger.Instance.PopDialog<string, Action?>("CommonMsgDialog", "?", null); break;
            case "-a": QBDialogManger.Instance.CloseDialog("CommonMsgDialog"); break;
            case "+b": QBDialogManger.Instance.PopDialog<string, string, Action?>("CommonMsgOneBtnDialog", "!", "OK", null); break;
            case "-b": QBDialogManger.Instance.CloseDialog("CommonMsgOneBtnDialog"); break;
            case "+S": UIMgr.Instance.OpenTips("?"); break;
            case "-S": UIMgr.Instance.CloseUI("TipsUI"); break;
            case "x":
                QBDialogManger.Instance.Clear();
                UIMgr.Instance.Clear();
                break;
        }
    }

    private sealed class ListeningDialog : QBDialogBasic
    {
        private readonly List<string> heard = [];

        public string Heard => string.Join(", ", heard);

        public override void OnShow() => Listen(DelegateMgr.Instance.playerPostionChange, () => heard.Add("while shown"));

        protected override void OnCreate() => Listen(DelegateMgr.Instance.playerPostionChange, () => heard.Add("from the beginning"));
    }
}
