using System.Net;

namespace KeepTheLamp.LocalServer;

/// <summary>
/// Stands behind the game's HTTP client where the network would be. The game sends the same bytes as to a server far away;
/// nothing leaves this machine.
/// </summary>
public sealed class LocalWorld : HttpMessageHandler
{
    // No name server ever answers for ".invalid", so a request that goes astray goes nowhere.
    public const string GameAddress = "https://lamp.invalid/game";
    public const string ContentAddress = "https://lamp.invalid/content/";

    private readonly GameServer server;

    /// <param name="folder">Where the world keeps what must survive the night.</param>
    public LocalWorld(string folder) => server = new GameServer(Path.Combine(folder, "world.json"));

    /// <summary>Logs the player in at the store that comes with this world.</summary>
    /// <returns>What the game hands on when it logs in itself.</returns>
    internal string OpenChannelSession() =>
        Json.Write(new ChannelLogin { data = Json.Write(server.The<Account>().OpenChannelSession()) });

    /// <summary>To be called at every save. The next login gives back what was taken over here.</summary>
    public void TakeOver(SavedAccount account)
    {
        server.The<Account>().saved = account;
        server.Remember();
    }

    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancel)
    {
        var body = request.Content == null ? [] : await request.Content.ReadAsByteArrayAsync(cancel);
        return new HttpResponseMessage(HttpStatusCode.OK) { Content = new ByteArrayContent(server.Answer(body)) };
    }
}
