using System.Collections.Concurrent;

namespace KeepTheLamp;

/// <summary>The game's one way out. Answers are handed over on the game's thread, at the start of a later frame.</summary>
[NoScripts]
public static class Web
{
    private const int LargestAnswer = 64 << 20;

    private static readonly ConcurrentQueue<Action> arrived = new();
    private static HttpClient client = ClientOver(new SocketsHttpHandler());

    /// <summary>Puts the world on this machine, or one made up by a test, where the network would be.</summary>
    public static void ConnectTo(HttpMessageHandler handler) => client = ClientOver(handler);

    /// <param name="completed">Gets the body, whatever the status; none where nobody answered.</param>
    public static void Post(string url, byte[] body, Action<byte[]?> completed) =>
        Send(() => client.PostAsync(url, new ByteArrayContent(body)), completed);

    public static void HandOver()
    {
        // Only what is there now: whoever asks again at once gets his answer in a later frame.
        for (var count = arrived.Count; count > 0 && arrived.TryDequeue(out var handOver); count--) handOver();
    }

    private static async void Send(Func<Task<HttpResponseMessage>> send, Action<byte[]?> completed)
    {
        byte[]? body = null;
        string? fault = null;
        try
        {
            using var response = await send().ConfigureAwait(false);
            body = await response.Content.ReadAsByteArrayAsync().ConfigureAwait(false);
        }
        catch (Exception exception)
        {
            fault = exception.Message;
        }

        arrived.Enqueue(() =>
        {
            if (fault != null) Log.Info("[Network] " + fault);
            completed(body);
        });
    }

    private static HttpClient ClientOver(HttpMessageHandler handler) => new(handler) { MaxResponseContentBufferSize = LargestAnswer };
}
