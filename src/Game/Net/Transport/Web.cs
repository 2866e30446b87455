namespace KeepTheLamp;

/// <summary>The game's one way out. Answers are handed over at the start of a later frame.</summary>
[NoScripts]
public static class Web
{
    private const int LargestAnswer = 64 << 20;

    private static HttpClient client = ClientOver(new SocketsHttpHandler());

    static Web() => StartValues.Keep(typeof(Web));

    /// <summary>For the answer to a command: the player sits before a covered screen. Files may take longer.</summary>
    internal static TimeSpan Patience { get; set; } = TimeSpan.FromSeconds(30);

    /// <summary>Puts the world on this machine, or one made up by a test, where the network would be.</summary>
    public static void ConnectTo(HttpMessageHandler handler) => client = ClientOver(handler);

    /// <param name="completed">Gets the body, whatever the status; none where nobody answered.</param>
    public static void Post(string url, byte[] body, Action<byte[]?> completed) =>
        Send(() => client.PostAsync(url, new ByteArrayContent(body), new CancellationTokenSource(Patience).Token), _ => true, completed);

    /// <param name="completed">Gets the file, or none where there isn't one.</param>
    public static void Get(string url, Action<byte[]?> completed) =>
        Send(() => client.GetAsync(url), response => response.IsSuccessStatusCode, completed);

    private static async void Send(Func<Task<HttpResponseMessage>> send, Predicate<HttpResponseMessage> isWanted, Action<byte[]?> completed)
    {
        byte[]? answer = null;
        try
        {
            using var response = await send().ConfigureAwait(false);
            if (isWanted(response)) answer = await response.Content.ReadAsByteArrayAsync().ConfigureAwait(false);
        }
        catch (Exception fault)
        {
            // Whatever it was: somebody is waiting for an end.
            World.Post(() => Log.Warning("[Network] " + fault.Message));
        }
        World.Post(() => completed(answer));
    }

    private static HttpClient ClientOver(HttpMessageHandler handler) => new(handler) { MaxResponseContentBufferSize = LargestAnswer };
}
