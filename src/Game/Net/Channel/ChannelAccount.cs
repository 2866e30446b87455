namespace KeepTheLamp;

/// <summary>What the store tells about a player who has logged in. The token is good until the next login.</summary>
public sealed class ChannelAccount
{
    public string channel_openid = "";
    public int user_id;
    public int channel;
    public string sign = "";
    public string token = "";
}

/// <summary>The same as it travels: a text within a text.</summary>
public sealed class ChannelLogin
{
    public string data = "";
    public string PackageId = "";
}
