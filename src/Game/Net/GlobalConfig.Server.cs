namespace KeepTheLamp;

public static partial class GlobalConfig
{
    /// <summary>Names the player to the server and his save on this machine. Empty until the login.</summary>
    public static string PLAYER_ID = "";

    /// <summary>Every command is posted here.</summary>
    [NoScripts] public static string GAME_SERVER_URL = "";

    /// <summary>Takes its place for the rest of the run when the server can't be reached.</summary>
    [NoScripts] public static string GAME_PROXY_URL = "";
}
