using System.Globalization;

namespace KeepTheLamp;

/// <summary>What the store said about the player at the login, and which buttons that store wants the game to show.</summary>
public sealed class SDKDataMgr : Singleton<SDKDataMgr>
{
    /// <summary>A number that several stores share in their logins. The installed package says which of them it is.</summary>
    private const int SharedChannel = 17;

    /// <summary>The row of the channel table for the store whose host logs in by itself.</summary>
    private const int IOSChannel = 10000;

    public string OpenId = "";
    public int UserId;
    public int ChannelId;
    public string Sign = "";
    public string Token = "";
    public string PackageId = "";

    /// <summary>The store that this build came from, as a row of the channel table.</summary>
    public int RealChannelId;
    public bool isShowQQ = true;
    public bool IsShowCdKey = true;

    /// <exception cref="FormatException">The data isn't that of a login.</exception>
    public void InitDataInLogin(string data)
    {
        var account = Json.Read<ChannelAccount>("Login data", Json.Read<ChannelLogin>("Login", data).data);
        OpenId = account.channel_openid;
        UserId = account.user_id;
        ChannelId = account.channel;
        Sign = account.sign;
        Token = account.token;
        PackageId = GameSDK.Instance.GetPackageId();
        RealChannelId = ChannelId == SharedChannel ? int.Parse(PackageId, CultureInfo.InvariantCulture) : ChannelId;

        // In the channel table, 1 hides adverts and the button for the identity, but shows the others.
        var store = ChannelConfig.Instance.GetChannelInfo(RealChannelId);
        GlobalConfig.CHANNEL_NAME = store.name;
        GameVariable.IsShowAdChannel = store.advertising != 1;
        GameVariable.IsShowAuthenBtn = store.showAuthenBtn != 1;
        isShowQQ = store.showQQ == 1;
        IsShowCdKey = true;
    }

    /// <exception cref="FormatException">This is no login.</exception>
    public void InitDataInLoginIOS(string data)
    {
        var account = Json.Read<ChannelAccount>("Login data", data);
        (UserId, Sign, Token) = (account.user_id, account.sign, account.token);

        var store = ChannelConfig.Instance.GetChannelInfo(IOSChannel);
        GameVariable.IsShowAdChannel = store.advertising != 1;
        IsShowCdKey = store.showCdKey == 1;
    }
}
