namespace KeepTheLamp;

/// <summary>What each store that publishes the game wants to be shown or hidden.</summary>
public sealed class ChannelConfig : TableReader<ChannelConfig>
{
    private const int AnyOther = 0;

    public ChannelInfo[] channel = [];

    private Dictionary<int, ChannelInfo> channels = [];

    public void Initialize(string json)
    {
        Read("Channel", json);
        channels = channel.ToDictionary(row => (int)row.ChannelId);
    }

    public ChannelInfo GetChannelInfo(int id) => channels.GetValueOrDefault(id) ?? channels[AnyOther];
}

public sealed class ChannelInfo
{
    public short ID;
    public short ChannelId;
    public string name = "";

    /// <summary>1 = no adverts.</summary>
    public short advertising;

    /// <summary>1 = hidden.</summary>
    public short showAuthenBtn;

    /// <summary>1 = shown.</summary>
    public short showQQ;
    [Unread] public short cancelAggement;
    public short showCdKey;
}
