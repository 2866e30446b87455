namespace KeepTheLamp.Engine.Tests;

/// <summary>Hears what is logged until it is disposed.</summary>
public sealed class HeardLog : IDisposable
{
    private readonly List<LogMessage> messages = [];

    public HeardLog() => Log.Received += messages.Add;

    public IEnumerable<string> Errors => messages.Where(message => message.Kind == LogKind.Error).Select(message => message.Text);

    public IEnumerable<string> Texts => messages.Select(message => message.Text);

    public void Dispose() => Log.Received -= messages.Add;
}
