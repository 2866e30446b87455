/*
 * Plays the login against a server whose answers the test writes by hand, and looks at the windows
 * that follow. LogIn starts GameLoginLogic and answers its request; OpenForm and FillForm go on
 * from there to the form for name and number. The finish callback counts in logins, so a test can
 * tell being let in from merely being answered. Requests pile up in server.Received, and their
 * number shows whether a tap sent something. SlowStore takes the place of the store where the
 * account itself is late.
 */
using Google.Protobuf;
using KeepTheLamp.LocalServer;
using KeepTheLamp.Tests.Content;
using Pb;

namespace KeepTheLamp.Tests.Net;

/// <summary>What the player sees when the server doesn't accept the login.</summary>
public sealed class LoginScreenTests : PlayedTest
{
    // The server's answers to a login, by GameLoginResponse.Status
    private const uint OnlyToRead = 2, WantsName = 3, TooYoung = 4, Closed = 5;

    private MadeUpServer server;
    /// <summary>
    /// How often the login has finished, not how often it was asked for.
    /// </summary>
    private int logins;

    [SetUp]
    public void Open()
    {
        TestTables.SpeakEnglish();
        Connection.Open();
        // Comes after Connection.Open, which connects to a server of its own and would take this
        // one's place.
        server = new MadeUpServer();
        Web.ConnectTo(server);
        new SceneObject("Notices").AddComponent<ServerNotices>();
        logins = 0;
        GameLoginLogic.instance.SetLogincFinishCallback(() => logins++);
    }

    [Test]
    public void A_notice_that_is_only_to_be_read_lets_the_player_on()
    {
        LogIn(new GameLoginResponse { Status = OnlyToRead, Notice = "Snow tonight.", Uuid = "me" });
        Assert.That(game.Find<Text>("ServerInfoDialog/Msg").text, Is.EqualTo("Snow tonight."));
        Assert.That(SceneObject.FindActive("ServerInfoDialog/Buttons/Page"), Is.Null);

        // The login is held until the notice is closed, and finishes with the answer already
        // received: nothing more is asked.
        game.Tap("ServerInfoDialog/CloseBtn");
        Assert.That((logins, GlobalConfig.PLAYER_ID), Is.EqualTo((1, "me")));
    }

    [Test]
    public void A_notice_that_keeps_the_player_out_shows_its_page_and_lets_him_knock_again()
    {
        var opened = "";
        // Catches the address, so that no real browser opens during the test.
        Browser.Opener = page => opened = page.AbsoluteUri;
        LogIn(new GameLoginResponse { Status = Closed, Notice = "Closed.", Link = "https://lamp.invalid/news", Uuid = "me" });
        Assert.That(SceneObject.FindActive("ServerInfoDialog/CloseBtn"), Is.Null);

        game.Tap("ServerInfoDialog/Buttons/Page");
        Assert.That(opened, Is.EqualTo("https://lamp.invalid/news"));

        // Sends a new login request. The count stays at zero until that one is answered without a
        // status that stops the player.
        game.Tap("ServerInfoDialog/Buttons/Retry");
        Assert.That(logins, Is.Zero);
        Answer(GameConst.GameLoginRequest, new GameLoginResponse { Uuid = "me" });
        Assert.That(logins, Is.EqualTo(1));
    }

    /// <summary>
    /// The first and last are complete addresses of another kind, the middle one is no complete
    /// address. The notice still appears, just without its button.
    /// </summary>
    [TestCase("file:///usr/bin/reboot")]
    [TestCase("calc.exe")]
    [TestCase("javascript:alert(1)")]
    public void A_link_to_anything_but_a_page_is_not_offered(string link)
    {
        LogIn(new GameLoginResponse { Status = Closed, Notice = "Closed.", Link = link });
        Assert.That(SceneObject.FindActive("ServerInfoDialog/Buttons/Page"), Is.Null);
    }

    [Test]
    public void Whoever_has_to_tell_his_name_is_let_in_once_he_has()
    {
        OpenForm();
        game.Tap("AuthenticationUI/ContentPanel/OkBtn");
        // The one request is the login itself.
        Assert.That(server.Received, Has.Count.EqualTo(1), "an empty form is not sent");

        FillForm();
        var sent = AuthenticationRequest.Parser.ParseFrom(GameRequestFrame.Parse(server.Received[^1]).Message);
        Assert.That((sent.Name, sent.Id, sent.Token), Is.EqualTo(("Mo", "7", SDKDataMgr.Instance.Token)));

        Answer(GameConst.RpgAuthenticationRequest, new AuthenticationResponse { Age = 30 });
        Assert.That(UIMgr.Instance.CheckUIIsOpen("AuthenticationUI"), Is.False);
        // Nothing was tapped in between: once the form is accepted, the game asks for the login
        // again by itself.
        Answer(GameConst.GameLoginRequest, new GameLoginResponse { Uuid = "me" });
        Assert.That((logins, GameVariable.PlayerAge), Is.EqualTo((1, 30)));
    }

    [Test]
    public void Whoever_closes_the_form_is_asked_again()
    {
        OpenForm();
        game.Tap("AuthenticationUI/ContentPanel/CloseBtn");
        // Closing the form asks for the login again. The same status then brings back the tip that
        // leads to the form.
        Answer(GameConst.GameLoginRequest, new GameLoginResponse { Status = WantsName });
        Assert.That(UIMgr.Instance.CheckUIIsOpen("TipsUI"));
    }

    [Test]
    public void Whoever_is_too_young_can_change_the_account_or_leave()
    {
        LogIn(new GameLoginResponse { Status = TooYoung });
        game.Tap("UnderAgeTipsUI/ContentPanel/CancelBtn");
        game.Step(0.5f);
        // Closing the second window must lead back to the notice below it, not into the game and
        // not out of it.
        game.Tap("NewTipUI/ContentPanel/CloseBtn");
        Assert.That(App.IsQuitting, Is.False, "the notice is still there");
        game.Tap("UnderAgeTipsUI/ContentPanel/OkBtn");
        Assert.That(App.IsQuitting);
    }

    [TestCaseSource(nameof(BadAnswers))]
    public void A_login_that_fails_can_be_tried_again(byte[]? answer)
    {
        LogWatch.Expect("[NETWORK]");
        GameLoginLogic.instance.DoLoginLogic();
        game.Step();
        Answer(answer);
        game.Step(0.5f);

        game.Tap("NetworkErrorDialog/OkBtn");
        Answer(GameConst.GameLoginRequest, new GameLoginResponse { Uuid = "me" });
        Assert.That(logins, Is.EqualTo(1));
    }

    [Test]
    public void One_tap_tries_all_again_that_failed_even_after_a_change_of_scene()
    {
        var tries = new List<string>();
        NetworkNotices.OfferRetry(GameHttpRequestProxy.ERROR_HTTP_RESPONSE, () => tries.Add("house"));
        NetworkNotices.OfferRetry(GameHttpRequestProxy.ERROR_HTTP_RESPONSE, () => tries.Add("cannon"));
        game.Step(0.5f);
        // Clears the dialogs as a change of scene does. The two waiting retries must outlive that
        // and bring the dialog back.
        QBDialogManger.Instance.Clear();
        game.Step(0.5f);

        game.Tap("NetworkErrorDialog/OkBtn");
        game.Step(0.5f);

        // Both run from one tap, in the order they were offered.
        Assert.That(tries, Is.EqualTo(new[] { "house", "cannon" }));
        Assert.That(SceneObject.FindActive("NetworkErrorDialog"), Is.Null);
    }

    [TestCaseSource(nameof(BadAnswers))]
    public void A_form_that_did_not_arrive_stays_open(byte[]? answer)
    {
        LogWatch.Expect("[NETWORK]");
        OpenForm();
        FillForm();
        Answer(answer);
        game.Step();

        Assert.That(UIRoot.Layer("DialogRoot/TipsUI").Children, Is.Not.Empty, "the player is told");
        game.Tap("AuthenticationUI/ContentPanel/OkBtn");
        // Login, first form and second form make three. Had the failure closed or locked the form,
        // the count would stay at two.
        Assert.That(server.Received, Has.Count.EqualTo(3), "and can send it again");
    }

    [Test]
    public void An_answer_to_a_form_that_is_gone_gives_back_no_clock_of_others()
    {
        OpenForm();
        FillForm();
        // The form goes while its answer is still out, and then somebody else stops the clock. If
        // the late answer released the clock for the form, the scale would no longer be zero.
        UIMgr.Instance.CloseUI("AuthenticationUI");
        QBTimeScale.instance.Pause();

        Answer(GameConst.RpgAuthenticationRequest, new AuthenticationResponse { Age = 30 });
        Assert.That(Time.Scale, Is.Zero);
    }

    [Test]
    public void A_slow_store_is_waited_for_in_a_window_and_can_be_asked_again()
    {
        var store = new SlowStore();
        GameSDK.Host = store;
        GameLoginLogic.instance.DoLoginLogic();
        game.Step(0.8f);
        Assert.That(SceneObject.FindActive("DuringLoginDialog"), Is.Null, "it would only flash by");
        // Now 1.8 seconds in: the window is there, but not yet its button, which is tapped at 4.8.
        game.Step(1);
        Assert.That(SceneObject.FindActive("DuringLoginDialog/Column/RetryBtn"), Is.Null);
        game.Step(3);
        game.Tap("DuringLoginDialog/Column/RetryBtn");
        game.Step(2);
        Assert.That(store.Logins, Is.EqualTo(2));

        SlowStore.Answer("first");
        // Both logins get their answer in the end. The later token stays, and the login still
        // finishes just once although the server answers twice.
        SlowStore.Answer("second");
        game.Step();
        Assert.That(SceneObject.FindActive("DuringLoginDialog"), Is.Null);
        Answer(GameConst.GameLoginRequest, new GameLoginResponse { Uuid = "me" });
        Answer(GameConst.GameLoginRequest, new GameLoginResponse { Uuid = "me" });
        Assert.That((logins, SDKDataMgr.Instance.Token), Is.EqualTo((1, "second")));
    }

    private static IEnumerable<TestCaseData> BadAnswers()
    {
        var whole = new GameResponseFrame(
            0, GameConst.GameLoginRequest, new GameLoginResponse { Uuid = "me", Notice = "Hello" }.ToByteArray()).ToBytes();
        yield return Bad("nobody answers", null);
        yield return Bad("an empty answer", []);
        // The head takes eight bytes, two for the error, two for the command and four for the
        // length, so five end within the length.
        yield return Bad("an answer cut in its head", whole[..5]);
        yield return Bad("an answer cut in its message", whole[..^2]);
        // Its first two bytes stand where the error code belongs: 0x3C and 0x68 read as 26684,
        // which is not zero.
        yield return Bad("a page instead of an answer", "<html>Please log in to this network</html>"u8.ToArray());
        yield return Bad("an error code", new GameResponseFrame(9, 0, []).ToBytes());

        static TestCaseData Bad(string what, byte[]? answer) => new TestCaseData([answer]).SetArgDisplayNames(what);
    }

    /// <summary>
    /// The step lets the store's account arrive, which takes a frame, before the request can be
    /// answered. The half second gives the window time to open.
    /// </summary>
    private void LogIn(GameLoginResponse answer)
    {
        GameLoginLogic.instance.DoLoginLogic();
        game.Step();
        Answer(GameConst.GameLoginRequest, answer);
        game.Step(0.5f);
    }

    /// <summary>
    /// Steps before, so that a request due in this frame is out, and after, because an answer
    /// reaches the game with the next frame.
    /// </summary>
    private void Answer(short command, IMessage answer)
    {
        game.Step();
        server.Answer(new GameResponseFrame(0, command, answer.ToByteArray()).ToBytes());
        game.Step();
    }

    /// <summary>
    /// Takes raw bytes, or null for a broken line, and moves no clock: the caller has to step.
    /// </summary>
    private void Answer(byte[]? body)
    {
        if (body == null) server.HangUp();
        else server.Answer(body);
    }

    /// <summary>
    /// Leaves exactly one request in server.Received, which the counts in the tests build on.
    /// </summary>
    private void OpenForm()
    {
        LogIn(new GameLoginResponse { Status = WantsName });
        game.Tap("TipsUI/ContentPanel/OkBtn");
        game.Step(0.5f);
    }

    /// <summary>
    /// A tap on a field sends the typing there, so the order matters. The last tap sends the form.
    /// </summary>
    private void FillForm()
    {
        game.Tap("AuthenticationUI/ContentPanel/Name");
        game.Write("Mo");
        game.Tap("AuthenticationUI/ContentPanel/Number");
        game.Write("7");
        game.Tap("AuthenticationUI/ContentPanel/OkBtn");
    }

    /// <summary>
    /// Counts the logins it is asked for and lets them wait until a test calls Answer.
    /// </summary>
    private sealed class SlowStore : IHostActivity
    {
        public int Logins { get; private set; }

        /// <summary>
        /// The account is written as text and that text is written again inside the outer message,
        /// so it has to be read twice.
        /// </summary>
        public static void Answer(string token) => GameSDK.Instance.SDKCallback(
            "LOGIN_SUCCESS#" + Json.Write(new ChannelLogin { data = Json.Write(new ChannelAccount { token = token }) }));

        public object? Call(string method, params object[] arguments)
        {
            if (method == "Login") Logins++;
            return null;
        }
    }
}
