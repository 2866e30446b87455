using System.Net;

namespace KeepTheLamp.Tests.Net;

/// <summary>A connection to a real server that breaks at one command, and stays broken until the test repairs it.</summary>
/// <param name="afterItIsDone">Whether the server still gets that command, so that only its answer is lost.</param>
/// <param name="knowsNumbers">Whether the server recognises a repeated request by its number. Otherwise it takes each request for a new
/// one.</param>
internal sealed class BadLine(HttpMessageHandler server, short breaksAt, bool afterItIsDone, bool knowsNumbers = true)
    : DelegatingHandler(server)
{
    private int sent;
    private bool hasBroken;

    public bool IsDead { get; set; }

    /// <summary>Whether something between game and server answers while the line is dead, with a page of its own.</summary>
    public bool HasProxy { get; init; }

    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancel)
    {
        var frame = GameRequestFrame.Parse(await request.Content!.ReadAsByteArrayAsync(cancel));
        if (!knowsNumbers) request.Content = new ByteArrayContent((frame with { Uid = --sent }).ToBytes());
        if (!hasBroken && frame.CommandId == breaksAt)
        {
            hasBroken = IsDead = true;
            if (afterItIsDone) await base.SendAsync(request, cancel);
        }
        if (!IsDead) return await base.SendAsync(request, cancel);

        return HasProxy
            ? new HttpResponseMessage(HttpStatusCode.BadGateway) { Content = new StringContent("<html>502 Bad Gateway</html>") }
            : throw new HttpRequestException("The line is dead");
    }
}
