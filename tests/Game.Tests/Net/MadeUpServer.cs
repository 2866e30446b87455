namespace KeepTheLamp.Tests.Net;

/// <summary>A server that gives the answers that a test chooses, when the test chooses.</summary>
internal sealed class MadeUpServer : HttpMessageHandler
{
    private readonly Queue<TaskCompletionSource<HttpResponseMessage>> waiting = new();

    public List<byte[]> Received { get; } = [];

    public bool IsAsked => waiting.Count > 0;

    public void Answer(params byte[] body) =>
        waiting.Dequeue().SetResult(new HttpResponseMessage { Content = new ByteArrayContent(body) });

    public void HangUp() => waiting.Dequeue().SetException(new HttpRequestException("The line is dead"));

    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancel)
    {
        Received.Add(await request.Content!.ReadAsByteArrayAsync(cancel));
        var answer = new TaskCompletionSource<HttpResponseMessage>();
        waiting.Enqueue(answer);
        return await answer.Task.WaitAsync(cancel);
    }
}
