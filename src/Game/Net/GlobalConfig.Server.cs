namespace KeepTheLamp;

public static partial class GlobalConfig
{
    /// <summary>The player's id for the server and for the save on this machine. Empty until the login.</summary>
    public static string PLAYER_ID = "";

    /// <summary>The address of the game server.</summary>
    [NoScripts] public static string GAME_SERVER_URL = "";

    /// <summary>A second address, used until the program ends if the first one can't be reached.</summary>
    [NoScripts] public static string GAME_PROXY_URL = "";
}
