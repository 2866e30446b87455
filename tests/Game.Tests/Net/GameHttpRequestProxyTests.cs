/*
 * Checks GameHttpRequestProxy down to the bytes it sends and reads. MadeUpServer keeps what it
 * receives and answers or hangs up when the test says so; World.Step(0) then lets the result reach
 * the game. Connect hooks the notices up to one list, told, so that a test can compare what the
 * player sees and in which order. Ask sends the same small question for most tests, and Disconnect
 * takes the notice handlers off again.
 */
using KeepTheLamp.Tests.Content;
using Pb;

namespace KeepTheLamp.Tests.Net;

public sealed class GameHttpRequestProxyTests
{
    private const int NoAnswer = GameHttpRequestProxy.ERROR_HTTP_RESPONSE, BadAnswer = GameHttpRequestProxy.ERROR_DECODE_DATA;

    /// <summary>No error, the number of the command for diamonds, and no message.</summary>
    private static readonly byte[] emptyAnswer = [0, 0, 0x36, 0x04, 0, 0, 0, 0];

    private MadeUpServer server;
    /// <summary>
    /// Loading cover, failures, retries and, in one test, logged errors, in the order they came.
    /// </summary>
    private List<string> told;
    private Action? retry;

    [SetUp]
    public void Connect()
    {
        // Without a context the answer arrives at once, not some time later on another thread.
        SynchronizationContext.SetSynchronizationContext(null);

        TestTables.SpeakEnglish();
        Web.ConnectTo(server = new MadeUpServer());
        GlobalConfig.GAME_SERVER_URL = "https://made.up/game";
        told = [];
        DelegateMgr.Instance.handleLoadingUI.Add(NoteWaiting);
        NetworkNotices.Failed.Add(NoteFailure);
        NetworkNotices.RetryOffered.Add(NoteRetry);
    }

    [TearDown]
    public void Disconnect()
    {
        NetworkNotices.Failed.Remove(NoteFailure);
        NetworkNotices.RetryOffered.Remove(NoteRetry);
        World.Reset();
    }

    [Test]
    public void A_question_and_its_answer_have_this_form_on_the_wire()
    {
        RpgGetDiamondResponse? received = null;
        Ask(answer => received = answer);

        var sent = server.Received.Single();
        // The command 0x0436 with its low byte first, the message length 4 in four bytes, then
        // field 1 with the two letters "p1". The four bytes after the message are left out of the
        // comparison.
        Assert.That(sent[..^4], Is.EqualTo(new byte[] { 0x36, 0x04, 4, 0, 0, 0, 0x0A, 2, (byte)'p', (byte)'1' }));

        // Error 0, the command, length 2, then field 2 with the value 70. The 0xEE lies beyond the
        // stated length and must be ignored.
        server.Answer(0, 0, 0x36, 0x04, 2, 0, 0, 0, 0x10, 70, 0xEE);
        Assert.That(received, Is.Null, "nothing may arrive in the middle of a frame");

        World.Step(0);
        Assert.That(received!.Diamond, Is.EqualTo(70));
        Assert.That(told, Is.EqualTo(new[] { "cover", "uncover" }));
    }

    private static IEnumerable<TestCaseData> Failures()
    {
        yield return new TestCaseData(null, NoAnswer) { TestName = "Nobody answers" };
        yield return new TestCaseData(new byte[0], BadAnswer) { TestName = "The answer is empty" };
        yield return new TestCaseData(new byte[] { 0, 0, 0x36 }, BadAnswer) { TestName = "The answer is cut off" };
        // The head promises nine bytes but two follow, and those begin a field whose length is
        // itself unfinished.
        yield return new TestCaseData(new byte[] { 0, 0, 0x36, 4, 9, 0, 0, 0, 0x0A, 0xFF }, BadAnswer)
            { TestName = "The answer is garbled" };
        // A signed 16-bit number with its low byte first: 0xFFFD is -3. An error needs neither
        // command nor length after it.
        yield return new TestCaseData(new byte[] { 0xFD, 0xFF }, -3) { TestName = "The server reports a failure" };
    }

    [TestCaseSource(nameof(Failures))]
    public void After_a_failure_the_player_knows_and_can_try_again(byte[]? body, int code)
    {
        LogWatch.Expect("[NETWORK]");
        RpgGetDiamondResponse? received = null;
        Ask(answer => received = answer);

        if (body == null) server.HangUp(); else server.Answer(body);
        World.Step(0);

        Assert.That(received, Is.Null);
        Assert.That(told, Is.EqualTo(new[] { "cover", "uncover", $"failed {code}", $"retry {code}" }));

        retry!();
        // Compares the whole frame with its last four bytes, so a server that knows requests by
        // number can see that this is a repeat.
        Assert.That(server.Received[1], Is.EqualTo(server.Received[0]), "the same question with the same number");
        // A message of length zero is a valid one with default values, so the callback must still
        // get an object.
        server.Answer(emptyAnswer);
        World.Step(0);
        Assert.That(received, Is.Not.Null);
    }

    [Test]
    public void What_is_earned_is_sent_again_until_the_server_answers_even_if_that_is_an_error()
    {
        LogWatch.Expect("[NETWORK]");
        Ask(_ => Assert.Fail("No such answer"), IfLost.AskUntilAnswered);
        server.HangUp();
        World.Step(0);
        Assert.That(told[^1], Is.EqualTo($"retry {NoAnswer}"));

        retry!();
        server.Answer(0xFD, 0xFF);
        World.Step(0);
        // The failure is the last entry, with no retry after it: an error is an answer too and
        // ends the asking. With AskPlayer a retry would follow.
        Assert.That(told[^1], Is.EqualTo("failed -3"));
    }

    [Test]
    public void An_answer_after_the_asker_is_gone_reaches_nobody()
    {
        var proxy = Ask(_ => Assert.Fail("he is gone"));

        // The question is already on its way, so the proxy itself has to drop the answer that
        // comes after Dispose.
        proxy.Dispose();
        server.Answer(emptyAnswer);
        World.Step(0);
    }

    [Test]
    public void An_error_report_that_fails_is_no_reason_for_another_one()
    {
        // Errors in the log count here as well. If a failed report logged one, that could set off
        // the next report, and so on without end.
        Log.Received.Add(NoteError);
        new GameHttpRequestProxy().SendRequest(
            GameConst.ErrorStackTraceRequest, new ErrorStackTraceRequest(), ErrorStackTraceResponse.Parser, onFinish: null);
        server.HangUp();
        World.Step(0);
        Log.Received.Remove(NoteError);

        Assert.That(told, Is.Empty);
    }

    [Test]
    public void The_log_never_tells_who_somebody_is()
    {
        var login = new SeverLoginRequest { Uuid = "secret-1", Token = "secret-2", UserId = "secret-3" };
        var identity = new AuthenticationRequest { Id = "secret-4", Name = "secret-5" };
        var device = new GameLoginRequest { Device = "secret-7" };
        // A name in the ranking may be logged, unlike the name in the identity form; the player's
        // id is hidden in both login and ranking.
        var ranks = new RankListResponse { RankList = { new PlayerRankData { Uuid = "secret-6", Name = "Lin" } } };

        var log = MessageLog.Text(login) + MessageLog.Text(identity) + MessageLog.Text(device) + MessageLog.Text(ranks);

        Assert.That(log, Does.Not.Contain("secret").And.Contains("Lin"));
        // Hiding must not touch the message itself, or the server would get a login without its
        // token.
        Assert.That(login.Token, Is.EqualTo("secret-2"), "what is sent stays as it is");
    }

    /// <summary>
    /// SetProperty comes before SendRequest, so that the cover and the way of retrying hold for
    /// this request. Returns while the answer is still out.
    /// </summary>
    private static GameHttpRequestProxy Ask(Action<RpgGetDiamondResponse> finish, IfLost ifLost = IfLost.AskPlayer)
    {
        var proxy = new GameHttpRequestProxy();
        proxy.SetProperty(isShowLoadingIcon: true, ifLost);
        proxy.SendRequest(GameConst.RpgGetDiamondRequest, new RpgGetDiamondRequest { Uuid = "p1" }, RpgGetDiamondResponse.Parser, finish);
        return proxy;
    }

    private void NoteWaiting(bool show) => told.Add(show ? "cover" : "uncover");

    /// <summary>
    /// Keeps just the last word, so the text of the notice has to end with the code: "... -3"
    /// becomes "failed -3".
    /// </summary>
    private void NoteFailure(string text) => told.Add("failed " + text.Split(' ').Last());

    private void NoteRetry(int code, Action again)
    {
        told.Add($"retry {code}");
        retry = again;
    }

    /// <summary>
    /// Takes errors and exceptions; a warning or a plain message leaves the list empty.
    /// </summary>
    private void NoteError(LogMessage message)
    {
        if (message.Kind is LogKind.Error or LogKind.Exception) told.Add(message.Text);
    }
}
