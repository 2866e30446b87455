namespace KeepTheLamp.LocalServer;

/// <summary>
/// Connects the game with its server: the one that the settings name, or else the <see cref="LocalWorld"/> on this machine.
/// </summary>
public static class Connection
{
    /// <returns>The store, whose questions the window has to show to the player.</returns>
    public static LocalHost Open()
    {
        var settings = Settings.Current;
        var world = settings.GameServer.Length == 0 ? new LocalWorld() : null;
        if (world != null) Enter(world);

        GlobalConfig.GAME_SERVER_URL = world == null ? settings.GameServer : LocalWorld.GameAddress;
        GlobalConfig.GAME_PROXY_URL = settings.GameProxy.Length > 0 ? settings.GameProxy : GlobalConfig.GAME_SERVER_URL;
        var host = new LocalHost(world);
        GameSDK.Host = host;
        return host;
    }

    private static void Enter(LocalWorld world)
    {
        Web.ConnectTo(world);
        World.AtReset(() =>
        {
            SaveFile.FinishWriting();
            world.Dispose();
        });
    }
}
