using Google.Protobuf;
using Pb;

namespace KeepTheLamp.Tests.Net;

/// <summary>Logins that other stores and servers need. The title offers none of them.</summary>
public sealed class OtherLoginTests : LoggedInTest
{
    private const string HelpPage = "https://lamp.invalid/help";

    [ScreenState]
    public static void LoginDialog(LoggedInGame game) =>
        QBDialogManger.Instance.Open<LoginDialog>(dialog => dialog.OnShow(QBSDK.instance.OnJXQChoiceLoginType));

    [ScreenState]
    public static void PcLoginDialog(LoggedInGame game) => AskForName(_ => { });

    [ScreenState]
    public static void GameCenterLoginDialog(LoggedInGame game)
    {
        Settings.Current.GameCenterPage = HelpPage;
        QBDialogManger.Instance.Open<GameCenterLoginDialog>();
    }

    [ScreenState]
    public static void LoginChooseUI(LoggedInGame game) => UIMgr.Instance.Open<LoginChooseUI>();

    [ScreenState]
    public static void ClauseUI(LoggedInGame game) => UIMgr.Instance.Open<ClauseUI>();

    [TestCase("NoneBtn", ExpectedResult = 0)]
    [TestCase("WeChatBtn", ExpectedResult = 1)]
    [TestCase("QQBtn", ExpectedResult = 2)]
    public uint? The_chosen_platform_is_passed_on(string button)
    {
        uint? chosen = null;
        QBDialogManger.Instance.Open<LoginDialog>(dialog => dialog.OnShow(type => chosen = type));
        Tap("LoginDialog/" + button);
        Assert.That(SceneObject.FindActive("LoginDialog"), Is.Null);
        return chosen;
    }

    [Test]
    public void A_chosen_platform_starts_the_login()
    {
        var host = LogOut();
        LoginDialog(game);
        Tap("LoginDialog/QQBtn");
        Assert.That(host.Calls, Is.EqualTo(["Login"]));
    }

    [Test]
    public void A_name_is_sent_as_it_was_written_and_can_be_sent_again_after_a_failure()
    {
        LogWatch.Expect("[NETWORK]");
        var server = new MadeUpServer();
        Web.ConnectTo(server);
        var player = "";
        AskForName(answer => player = answer.Uuid);
        Tap("PcLoginDialog/Name");
        game.Write("Mo \"7\"");
        Tap("PcLoginDialog/LoginBtn");
        server.HangUp();
        game.Step(0.5f);
        while (server.IsAsked) server.HangUp(); // the reports of the error
        Tap("PcLoginDialog/LoginBtn");
        server.Answer(new GameResponseFrame(0, GameConst.GameLoginRequest, new GameLoginResponse { Uuid = "me" }.ToByteArray()).ToBytes());
        game.Step(0.5f);

        var sent = GameLoginRequest.Parser.ParseFrom(GameRequestFrame.Parse(server.Received[^1]).Message);
        Assert.That(sent.Data, Is.EqualTo("""{"userName":"Mo \"7\""}"""));
        Assert.That((player, SceneObject.FindActive("PcLoginDialog")), Is.EqualTo(("me", (SceneObject?)null)));
    }

    [Test]
    public void The_server_on_this_machine_lets_nobody_in_by_a_name()
    {
        LogWatch.Expect("[NETWORK]");
        var isAnswered = false;
        AskForName(_ => isAnswered = true);
        Tap("PcLoginDialog/LoginBtn");
        game.WaitForServer();
        Assert.That(isAnswered, Is.False);
    }

    [Test]
    public void The_hint_opens_the_page_that_the_settings_name()
    {
        var opened = "";
        Browser.Opener = page => opened = page.AbsoluteUri;
        GameCenterLoginDialog(game);
        Tap("GameCenterLoginDialog/OkBtn");
        Assert.That(opened, Is.EqualTo(HelpPage));
    }

    [TestCase(1, ExpectedResult = false, TestName = "A second choice of account right away is refused")]
    [TestCase(11, ExpectedResult = true, TestName = "After ten seconds another account may be chosen")]
    public bool Changes_his_mind(float seconds)
    {
        LogOut();
        GameLoginLogic.instance.DoLoginLogic();
        QuillBoxFacade.instance!.StopRoutines();
        Choose("GameCenterBtn");
        game.Step(seconds);
        Choose("MorvelBtn");

        // This answer isn't for a login with Game Center.
        GameSDK.Instance.SDKLoginCallback(Json.Write(game.Server.OpenChannelSession()));
        game.Step(1);
        Assert.That(UIMgr.Instance.CheckUIIsOpen("TipsUI"),
            Is.Not.EqualTo(VoManger.instance.isAlreadyLogin), "he is let in, or told why not");
        return VoManger.instance.isAlreadyLogin;

        void Choose(string button)
        {
            LoginChooseUI(game);
            Tap("LoginChooseUI/ContentPanel/" + button);
        }
    }

    [Test]
    public void Consent_is_kept_and_told_to_the_host_before_the_login()
    {
        var host = LogOut();
        ClauseUI(game);
        Tap("ClauseUI/ContentPanel/PrivacyBtn");
        Tap("AgreementUI/ContentPanel/CloseBtn");
        Assert.That(Preferences.GetInt(GlobalConfig.ClauseAgree), Is.Zero);
        Tap("ClauseUI/ContentPanel/OkBtn");

        Assert.That(host.Calls, Is.EqualTo(["GreementPrivacy", "Login"]));
        Assert.That((Preferences.GetInt(GlobalConfig.ClauseAgree), UIMgr.Instance.CheckUIIsOpen("ClauseUI")), Is.EqualTo((1, false)));
    }

    [TestCase(false, ExpectedResult = GlobalConfig.SCENE_WELCOME)]
    [TestCase(true, ExpectedResult = GlobalConfig.SCENE_MAP)]
    public string The_load_button_goes_on_only_after_consent(bool hasAgreed)
    {
        game.NewRun();
        GameVariable.AgreeAgreement = hasAgreed;
        new SceneObject("LoadBtn").AddComponent<WelcomeSceneLoadGameBtn>().OnClickLoadGameBtn();
        game.Step(3);
        return Scenes.Current;
    }

    private static void AskForName(Action<GameLoginResponse> answered) =>
        QBDialogManger.Instance.PopDialog(DialogConfig.PcLoginDialog, answered);

    private static SilentHost LogOut()
    {
        VoManger.instance.isAlreadyLogin = false;
        var host = new SilentHost();
        GameSDK.Host = host;
        return host;
    }

    private void Tap(string path)
    {
        game.Step(0.4f);
        game.Tap(path);
        game.Step();
    }

    [TestCase(1, "receipt")]
    [TestCase(2, null)]
    [TestCase(3, "receipt")]
    public void A_payment_told_from_another_thread_waits_for_the_main_one(int code, string? expected)
    {
        var bridge = new QBSDKBridge();
        string? receipt = null;
        GameSDK.Host = new SilentHost();
        GameSDK.Instance.Pay(Json.Write(new PayData()), text => receipt = text);

        Task.Run(() => bridge.OnReceivePayResult(code, "receipt")).Wait();
        Assert.That(receipt, Is.Null);
        game.Step();

        Assert.That(receipt, Is.EqualTo(expected));
    }

    [Test]
    public void A_login_told_by_a_call_reaches_the_game_also_after_a_garbled_one()
    {
        var (bridge, token) = (new QBSDKBridge(), "");
        GameSDK.Instance.Login(_ => token = SDKDataMgr.Instance.Token);
        LogWatch.Expect("Login");

        bridge.OnReceiveLoginResult(1, "7", "no login");
        bridge.OnReceiveLoginResult(1, "7", Json.Write(new ChannelLogin { data = Json.Write(new ChannelAccount { token = "new" }) }));
        game.Step();

        Assert.That(token, Is.EqualTo("new"));
    }

    [Test]
    public void A_report_names_the_player_and_then_the_news_in_the_order_that_stores_expect()
    {
        var (sdk, host) = (GameSDK.Instance, new SilentHost());
        var role = new RoleReport(
            OpenId: "open", UserId: 1, RoleId: "role", RoleName: "Ann", Level: 2, ServerId: "s", ServerName: "South", Vip: 3, Yuanbao: 4,
            RoleCTime: "born");
        GameSDK.Host = host;

        sdk.SubmitRoleCreate(role);
        sdk.SubmitRoleLogin(role, "now");
        sdk.SubmitRoleLevel(role, oldLevel: 5, newLevel: 6, "now");
        sdk.SubmitRoleYuanbao(role, old: 7, change: 8, type: 9, time: "now", changeMsg: "why");
        sdk.SubmitRoleLogout(role, "now");

        const string Ann = "open 1 role Ann 2 s South 3 4 born";
        Assert.That(host.Calls.Zip(host.Arguments, (call, arguments) => $"{call} {arguments}"), Is.EqualTo(new[]
        {
            $"SubmitRoleCreate {Ann}", $"SubmitRoleLogin {Ann} now", $"SubmitRoleLevel {Ann} 5 6 now",
            $"SubmitRoleYuanbao {Ann} 7 8 9 now why", $"SubmitRoleLogout {Ann} now",
        }));
    }

    [TestCase("0#a#b", "a#b")]
    [TestCase("1#a", null)]
    [TestCase("x#a", null)]
    [TestCase("0", null)]
    public void Only_code_zero_with_a_receipt_is_a_payment(string message, string? expected)
    {
        string? receipt = null;
        GameSDK.Host = new SilentHost();
        GameSDK.Instance.Pay(Json.Write(new PayData()), text => receipt = text);

        GameSDK.Instance.IOSSDKPayCallback(message);

        Assert.That(receipt, Is.EqualTo(expected));
    }

    private sealed class SilentHost : IHostActivity
    {
        public List<string> Calls { get; } = [];

        public List<string> Arguments { get; } = [];

        public object? Call(string method, params object[] arguments)
        {
            if (method == "NotchScreen") return null;

            Calls.Add(method);
            Arguments.Add(string.Join(' ', arguments));
            return null;
        }
    }
}
