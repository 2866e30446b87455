namespace KeepTheLamp;

/// <summary>
/// Notes what the player does. The notes aren't sent anywhere, but written into the log, where they help to
/// understand what went before a fault.
/// </summary>
public sealed class GameStatistics : Singleton<GameStatistics>
{
    public static GameStatistics instance => Instance;

    public void Login() => CustomEvent("Login");

    /// <param name="data">Names and values. The channel is added to them.</param>
    public void CustomEvent(string eventName, params (string Name, string Value)[] data)
    {
        var all = data.Append(("ChannelID", GlobalConfig.CHANNEL_ID)).Select(one => $"{one.Item1}={one.Item2}");
        Log.Info($"[Statistics] {eventName} {string.Join(' ', all)}");
    }
}
