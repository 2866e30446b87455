using System.Net;

namespace KeepTheLamp.LocalServer;

/// <summary>
/// Stands behind the game's HTTP client where the network would be. The game sends the same bytes as to a server far away;
/// only what is meant for others, such as a content server in the settings, leaves this machine.
/// </summary>
public sealed class LocalWorld : DelegatingHandler
{
    // No name server ever answers for ".invalid", so a request that goes astray goes nowhere.
    public const string GameAddress = $"https://{Host}/game";
    public const string ContentAddress = $"https://{Host}/content/";
    private const string Host = "lamp.invalid";

    private readonly GameServer game;
    private int answersOnTheirWay;
    private AppVo? waitingSave;

    /// <param name="folder">Where the world keeps what must survive the night.</param>
    public LocalWorld(string folder) : base(new SocketsHttpHandler()) => game = new GameServer(Path.Combine(folder, "world.json"));

    /// <summary>To be called at every save. The next login gives back what was taken over here.</summary>
    public void TakeOver(AppVo account)
    {
        // What an answer is still to tell the game is missing in its save, and would be lost here too.
        if (answersOnTheirWay > 0 && !App.IsQuitting) waitingSave = account;
        else TakeOver(SavedAccount.Of(account));
    }

    internal void TakeOver(SavedAccount account)
    {
        game.The<Account>().saved = account;
        game.Remember();
    }

    /// <summary>Logs the player in at the store that comes with this world.</summary>
    internal ChannelAccount OpenChannelSession() => game.The<Account>().OpenChannelSession();

    /// <summary>The player has agreed to pay at the pretend till.</summary>
    internal void ConfirmPayment(string order)
    {
        game.The<Payments>().Confirm(order);
        game.Remember();
    }

    protected override void Dispose(bool disposing)
    {
        LateFile.FinishWriting();
        base.Dispose(disposing);
    }

    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancel)
    {
        // The game gets the answer at the start of its next frame, so it knows of it in the one after that.
        answersOnTheirWay++;
        World.Post(() => World.Post(OnAnswerHeard));

        if (request.RequestUri!.Host != Host) return await base.SendAsync(request, cancel);

        var body = request.Content == null ? ContentServer.Find(request.RequestUri.AbsolutePath) : game.Answer(await request.Content.ReadAsByteArrayAsync(cancel));
        return new HttpResponseMessage(body == null ? HttpStatusCode.NotFound : HttpStatusCode.OK) { Content = new ByteArrayContent(body ?? []) };
    }

    private void OnAnswerHeard()
    {
        if (--answersOnTheirWay > 0 || waitingSave == null) return;

        TakeOver(waitingSave);
        waitingSave = null;
    }
}
