namespace KeepTheLamp;

/// <summary>The game's one way out. Answers are handed over at the start of a later frame.</summary>
[NoScripts]
public static class Web
{
    private const int LargestAnswer = 64 << 20;

    private static HttpClient client = ClientOver(new SocketsHttpHandler());

    /// <summary>Puts the world on this machine, or one made up by a test, where the network would be.</summary>
    public static void ConnectTo(HttpMessageHandler handler) => client = ClientOver(handler);

    /// <param name="completed">Gets the body, whatever the status; none where nobody answered.</param>
    public static async void Post(string url, byte[] body, Action<byte[]?> completed)
    {
        byte[]? answer = null;
        try
        {
            using var response = await client.PostAsync(url, new ByteArrayContent(body)).ConfigureAwait(false);
            answer = await response.Content.ReadAsByteArrayAsync().ConfigureAwait(false);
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
