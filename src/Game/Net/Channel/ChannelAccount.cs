namespace KeepTheLamp;

/// <summary>What the store says about a player who has logged in. The token is valid until the next login.</summary>
public sealed class ChannelAccount
{
    public string channel_openid = "";
    public int user_id;
    public int channel;
    public string sign = "";
    public string token = "";
}

/// <summary>The login as it is sent to the server: a <see cref="ChannelAccount"/> as JSON text within JSON.</summary>
public sealed class ChannelLogin
{
    public string data = "";
    public string PackageId = "";
}
