using System.Net;

namespace KeepTheLamp.LocalServer;

/// <summary>
/// Stands behind the game's HTTP client where the network would be. The game sends the same bytes as to a server far away;
/// only what is meant for others, such as a content server in the settings, leaves this machine.
/// </summary>
public sealed class LocalWorld : DelegatingHandler
{
    // The ending ".invalid" never leads anywhere, so a request that should get past this class by mistake reaches nobody.
    public const string GameAddress = $"https://{Host}/game";
    public const string ContentAddress = $"https://{Host}/content/";
    private const string Host = "lamp.invalid";

    // In the background, since it takes a while in which the game can load its title.
    private readonly Task<GameServer> opening = Task.Run(() => new GameServer());

    public LocalWorld() : base(new SocketsHttpHandler()) { }

    /// <summary>Sent when a command has come, before it is answered.</summary>
    internal event Action? Asked;

    /// <summary>Sent when the server has changed something that has to be saved.</summary>
    internal event Action? Changed
    {
        add => Game.Changed += value;
        remove => Game.Changed -= value;
    }

    internal SavedAccount Saved => Game.The<Account>().saved;

    private GameServer Game => opening.Result;

    internal T The<T>() where T : Topic => Game.The<T>();

    internal string Memories() => Game.Memories();

    /// <inheritdoc cref="GameServer.Recall"/>
    internal void Recall(string memories) => Game.Recall(memories);

    /// <summary>Takes over the account from the game's save. The next login gives it back.</summary>
    internal void TakeOver(SavedAccount account) => Game.The<Account>().saved = account;

    /// <summary>Logs the player in at the store that comes with this world.</summary>
    internal ChannelAccount OpenChannelSession() => Game.The<Account>().OpenChannelSession();

    /// <summary>Called when the player has agreed to pay at the pretend till.</summary>
    internal void ConfirmPayment(string order)
    {
        Game.The<Payments>().Confirm(order);
        Game.Remember();
    }

    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancel)
    {
        if (request.RequestUri!.Host != Host) return await base.SendAsync(request, cancel);

        if (request.Content != null) Asked?.Invoke();
        var body = request.Content == null
            ? ContentServer.Find(request.RequestUri.AbsolutePath)
            : Game.Answer(await request.Content.ReadAsByteArrayAsync(cancel));
        return new HttpResponseMessage(body == null ? HttpStatusCode.NotFound : HttpStatusCode.OK)
        {
            Content = new ByteArrayContent(body ?? []),
        };
    }
}
