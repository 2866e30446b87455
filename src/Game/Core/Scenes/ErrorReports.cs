using System.Runtime.InteropServices;

namespace KeepTheLamp;

/// <summary>Tells the server of every error in the log, but not of the same one twice in a row.</summary>
internal sealed class ErrorReports
{
    private static readonly string device =
        $"deviceName: {Environment.MachineName}\ndeviceModel: {RuntimeInformation.OSArchitecture}\n"
        + $"operatingSystem:{RuntimeInformation.OSDescription}\ngraphicsDeviceName: {App.GraphicsDevice}\n";

    private LogMessage last;
    private bool isReporting;

    public void HandleMessage(LogMessage message)
    {
        // Whatever goes wrong on the way must not become the next report.
        if (isReporting || message == last || message is { Text: "", Stack: "" } or { Kind: LogKind.Warning or LogKind.Info }) return;

        last = message;
        isReporting = true;
        try
        {
            ServerDataMgr.Instance.OnErrorStackTraceRequest($"{Describe(message)} playerId:{VoManger.instance.appVo.playerID}");
        }
        finally
        {
            isReporting = false;
        }
    }

    private static string Describe(LogMessage message) => message.Kind switch
    {
        LogKind.Exception => $"device: {device}\nException: {message.Text}\nstack trace: {message.Stack}",
        LogKind.Assertion => $"Assert: {message.Text}\nstack trace: {message.Stack}",
        _ => $"Error: {message.Text}\nstack trace: {message.Stack}",
    };
}
