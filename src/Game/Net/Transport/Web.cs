namespace KeepTheLamp;

/// <summary>Sends all requests of the game. Answers are handed over at the start of a later frame.</summary>
[NoScripts]
public static class Web
{
    private const int LargestAnswer = 64 << 20;
    private const int PieceSize = 64 << 10;

    private static HttpClient client = ClientOver(new SocketsHttpHandler());
    private static List<byte[]>? open;

    static Web() => StartValues.Keep(typeof(Web));

    /// <summary>How many commands have no answer yet, or one that the game is just handling.</summary>
    public static int OpenCommands => open?.Count ?? 0;

    /// <summary>
    /// How long the game waits for the answer to a command, with the screen covered. A file may take longer, but not pause for longer.
    /// </summary>
    internal static TimeSpan Patience { get; set; } = TimeSpan.FromSeconds(30);

    /// <summary>Sends all requests to the server on this machine, or to a test's server, in place of the network.</summary>
    public static void ConnectTo(HttpMessageHandler handler) => client = ClientOver(handler);

    /// <param name="completed">Gets the answer's body, whatever its status, and whether the status is an error. The body is null if there
    /// was no answer.</param>
    public static void Post(string url, byte[] body, Action<byte[]?, bool> completed)
    {
        var isError = false;
        Send(OpenUntil(answer => completed(answer, isError), body), async () =>
        {
            using var patience = new CancellationTokenSource(Patience);
            using var response = await client.PostAsync(url, new ByteArrayContent(body), patience.Token).ConfigureAwait(false);
            isError = !response.IsSuccessStatusCode;
            return await response.Content.ReadAsByteArrayAsync().ConfigureAwait(false);
        });
    }

    /// <param name="completed">Gets the file; null if there is none.</param>
    /// <param name="progress">Gets the share of the bytes that have come, if the server says how many there are.</param>
    public static void Get(string url, Action<byte[]?> completed, Action<float>? progress = null) => Send(completed, async () =>
    {
        using var silence = new CancellationTokenSource(Patience);
        using var response = await client.GetAsync(url, HttpCompletionOption.ResponseHeadersRead, silence.Token).ConfigureAwait(false);
        return response.IsSuccessStatusCode ? await Download(response.Content, progress, silence).ConfigureAwait(false) : null;
    });

    private static Action<byte[]?> OpenUntil(Action<byte[]?> completed, byte[] command)
    {
        var commands = open ??= [];
        commands.Add(command);
        return answer =>
        {
            try
            {
                completed(answer);
            }
            finally
            {
                commands.Remove(command);
            }
        };
    }

    private static async Task<byte[]> Download(HttpContent content, Action<float>? progress, CancellationTokenSource silence)
    {
        var size = content.Headers.ContentLength;
        using var line = await content.ReadAsStreamAsync().ConfigureAwait(false);
        var (file, piece) = (new MemoryStream(), new byte[PieceSize]);
        while (await line.ReadAsync(piece, silence.Token).ConfigureAwait(false) is > 0 and var count)
        {
            silence.CancelAfter(Patience);
            file.Write(piece, 0, count);
            if (file.Length > LargestAnswer) throw new HttpRequestException("The file is too large");
            if (progress != null && (float)file.Length / size is { } share) World.Post(() => progress(share));
        }
        return file.ToArray();
    }

    private static async void Send(Action<byte[]?> completed, Func<Task<byte[]?>> send)
    {
        var resets = World.Resets;
        byte[]? answer = null;
        try
        {
            answer = await send().ConfigureAwait(false);
        }
        catch (Exception fault)
        {
            // Any exception counts as no answer, because the code that asked is waiting.
            Hand(() => Log.Warning("[Network] " + fault.Message));
        }
        Hand(() => completed(answer));

        // After a reset the code that asked no longer exists.
        void Hand(Action news) => World.Post(() =>
        {
            if (resets == World.Resets) news();
        });
    }

    private static HttpClient ClientOver(HttpMessageHandler handler) => new(handler) { MaxResponseContentBufferSize = LargestAnswer };
}
