namespace KeepTheLamp.Engine.Tests;

/// <summary>Collects all log messages until it is disposed. Errors that a test reads from here don't fail the test.</summary>
public sealed class HeardLog : IDisposable
{
    private readonly List<LogMessage> messages = [];

    public HeardLog() => Log.Received.Add(messages.Add);

    public IEnumerable<string> Errors => Read(messages.FindAll(message => message.Kind == LogKind.Error));

    public IEnumerable<string> Texts => Read(messages);

    public void Dispose() => Log.Received.Remove(messages.Add);

    private static List<string> Read(List<LogMessage> heard)
    {
        heard.ForEach(LogWatch.Excuse);
        return heard.ConvertAll(message => message.Text);
    }
}
