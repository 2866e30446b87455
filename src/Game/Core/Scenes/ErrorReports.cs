using System.Runtime.InteropServices;

namespace KeepTheLamp;

/// <summary>Reports errors of the log to the server: not the same one twice in a row, and only so many a minute.</summary>
internal sealed class ErrorReports
{
    private const int MostLetters = 8000;
    private const int MostInAMinute = 20;

    private static readonly string device =
        $"deviceName: {Environment.MachineName}\ndeviceModel: {RuntimeInformation.OSArchitecture}\n"
        + $"operatingSystem:{RuntimeInformation.OSDescription}\ngraphicsDeviceName: {App.GraphicsDevice}\n";

    private LogMessage last;
    private double minuteEnds;
    private int inThisMinute;

    public void HandleMessage(LogMessage message)
    {
        if (message is { Text: "", Stack: "" } or { Kind: LogKind.Warning or LogKind.Info }) return;

        // Posted, since errors can also be logged on background threads.
        World.Post(() => Report(message));
    }

    private void Report(LogMessage message)
    {
        if (message == last) return;

        last = message;
        if (Time.RealNow >= minuteEnds) (minuteEnds, inThisMinute) = (Time.RealNow + 60, 0);
        if (++inThisMinute > MostInAMinute) return;

        var text = Describe(message);
        if (text.Length > MostLetters) text = text[..MostLetters];
        ServerDataMgr.Instance.OnErrorStackTraceRequest($"{text} playerId:{Current.Account.playerID}");
    }

    private static string Describe(LogMessage message) => message.Kind switch
    {
        LogKind.Exception => $"device: {device}\nException: {message.Text}\nstack trace: {message.Stack}",
        LogKind.Assertion => $"Assert: {message.Text}\nstack trace: {message.Stack}",
        _ => $"Error: {message.Text}\nstack trace: {message.Stack}",
    };
}
