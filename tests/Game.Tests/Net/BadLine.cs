namespace KeepTheLamp.Tests.Net;

/// <summary>A line to a real server that breaks at one command, and stays dead until it is mended.</summary>
/// <param name="afterItIsDone">The server hears that command, and only its answer is lost.</param>
/// <param name="knowsNumbers">Otherwise the server takes a request for a new one, whatever its number.</param>
internal sealed class BadLine(HttpMessageHandler server, short breaksAt, bool afterItIsDone, bool knowsNumbers = true)
    : DelegatingHandler(server)
{
    private int sent;
    private bool hasBroken;

    public bool IsDead { get; set; }

    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancel)
    {
        var frame = GameRequestFrame.Parse(await request.Content!.ReadAsByteArrayAsync(cancel));
        if (!knowsNumbers) request.Content = new ByteArrayContent((frame with { Uid = --sent }).ToBytes());
        if (!hasBroken && frame.CommandId == breaksAt)
        {
            hasBroken = IsDead = true;
            if (afterItIsDone) await base.SendAsync(request, cancel);
        }
        return IsDead ? throw new HttpRequestException("The line is dead") : await base.SendAsync(request, cancel);
    }
}
