namespace KeepTheLamp;

/// <summary>Finds out at the start whether the game server can be reached. If not, the game uses the server's second address.</summary>
[NoScripts]
public sealed class GamePingProxy : Component
{
    private const float Patience = 2;

    /// <summary>Whether this was already done since the program started.</summary>
    public static bool IS_ALREADY_PING { get; private set; }

    public void StartPing(Action finishCallback)
    {
        IS_ALREADY_PING = true;
        World.AtReset(() => IS_ALREADY_PING = false);
        StartRoutine(Ping(finishCallback));
    }

    private static IEnumerator<Wait> Ping(Action finishCallback)
    {
        Tools.Instance.ShowLoading(true);
        var timeOut = Time.RealNow + Patience;
        bool? isReached = null;
        Web.Post(GlobalConfig.GAME_SERVER_URL, [], (answer, _) => isReached = answer != null);
        yield return Wait.Until(() => isReached != null || Time.RealNow > timeOut);

        if (isReached != true)
        {
            GlobalConfig.GAME_SERVER_URL = GlobalConfig.GAME_PROXY_URL;
            Log.Error("Can't reach server use proxy");
        }
        Tools.Instance.ShowLoading(false);
        finishCallback();
    }
}
