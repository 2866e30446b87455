/*
 * Checks that GamePingProxy keeps the server's address when the server answers, and puts the
 * proxy's address into GAME_SERVER_URL when the line fails or two seconds pass.
 */
namespace KeepTheLamp.Tests.Net;

public sealed class GamePingProxyTests
{
    [TestCase(true, 0.1f, ExpectedResult = "https://server/game", TestName = "A server that answers is used")]
    [TestCase(false, 0.1f, ExpectedResult = "https://proxy/game", TestName = "Without a line the proxy takes over")]
    [TestCase(null, 2.1f, ExpectedResult = "https://proxy/game", TestName = "Nobody waits longer than two seconds")]
    public string Ping(bool? isReached, float seconds)
    {
        if (isReached != true) LogWatch.Expect("Can't reach server");
        using var game = new TestGame();
        var server = new MadeUpServer();
        Web.ConnectTo(server);
        GlobalConfig.GAME_SERVER_URL = "https://server/game";
        GlobalConfig.GAME_PROXY_URL = "https://proxy/game";

        var isDone = false;
        new SceneObject("Start").AddComponent<GamePingProxy>().StartPing(() => isDone = true);
        game.Step();
        Assert.That(isDone, Is.False);

        // With null neither line runs, so the wait can end by time alone: 2.1 seconds are just
        // past the limit, while 0.1 would not be.
        if (isReached == true) server.Answer(0);
        if (isReached == false) server.HangUp();
        game.Step(seconds);
        Assert.That(isDone, Is.True);
        return GlobalConfig.GAME_SERVER_URL;
    }
}
