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

    // Opening takes a while, in which the game can load its title.
    private readonly Task<GameServer> opening = Task.Run(() => new GameServer());

    public LocalWorld() : base(new SocketsHttpHandler()) { }

    /// <summary>A command has come and is about to be answered.</summary>
    internal event Action? Asked;

    /// <summary>The world remembers something new, which must still be true tomorrow.</summary>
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

    /// <summary>The next login gives back what was taken over here.</summary>
    internal void TakeOver(SavedAccount account) => Game.The<Account>().saved = account;

    /// <summary>Logs the player in at the store that comes with this world.</summary>
    internal ChannelAccount OpenChannelSession() => Game.The<Account>().OpenChannelSession();

    /// <summary>The player has agreed to pay at the pretend till.</summary>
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
