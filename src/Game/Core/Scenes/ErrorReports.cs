using System.Runtime.InteropServices;

namespace KeepTheLamp;

/// <summary>Tells the server of every error in the log, but not of the same one twice in a row.</summary>
internal sealed class ErrorReports
{
    private static readonly string device =
        $"deviceName: {Environment.MachineName}\ndeviceModel: {RuntimeInformation.OSArchitecture}\n"
        + $"operatingSystem:{RuntimeInformation.OSDescription}\ngraphicsDeviceName: {App.GraphicsDevice}\n";

    private LogMessage last;

    public void HandleMessage(LogMessage message)
    {
        if (message is { Text: "", Stack: "" } or { Kind: LogKind.Warning or LogKind.Info }) return;

        // Whatever loads in the background logs from there.
        World.Post(() => Report(message));
    }

    private void Report(LogMessage message)
    {
        if (message == last) return;

        last = message;
        ServerDataMgr.Instance.OnErrorStackTraceRequest($"{Describe(message)} playerId:{VoManger.instance.appVo.playerID}");
    }

    private static string Describe(LogMessage message) => message.Kind switch
    {
        LogKind.Exception => $"device: {device}\nException: {message.Text}\nstack trace: {message.Stack}",
        LogKind.Assertion => $"Assert: {message.Text}\nstack trace: {message.Stack}",
        _ => $"Error: {message.Text}\nstack trace: {message.Stack}",
    };
}
