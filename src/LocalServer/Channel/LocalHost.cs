using System.Reflection;

namespace KeepTheLamp.LocalServer;

/// <summary>The store that comes with the game. Its public methods are what the game calls by name.</summary>
/// <param name="world">None where the game plays on a server far away.</param>
public sealed class LocalHost(LocalWorld? world) : IHostActivity
{
    private const string GuestId = "ChannelGuestId";

    /// <summary>Asks the player whether to pay: the goods, the price, and what happens when he agrees.</summary>
    public event Action<string, string, Action>? PaymentAsked;

    /// <summary>Shows an advert; what it is given happens when the player has seen it all.</summary>
    public event Action<Action>? AdvertAsked;

    public object? Call(string method, params object[] arguments) =>
        GetType().GetMethod(method)?.Invoke(this, BindingFlags.DoNotWrapExceptions, null, arguments, null);

    public string GetSdkParam(string tagName) => tagName == "IsFirstAuthorizationSuccess" ? "1" : "";

    public string GetPackageId() => "0";

    public void Login()
    {
        var login = new ChannelLogin { data = Json.Write(world?.OpenChannelSession() ?? Guest()) };
        Tell("LOGIN_SUCCESS#" + Json.Write(login));
    }

    public void Logout() => Tell("LOGOUT_SUCCESS#");

    public void Pay(
        string openId, string goodName, string goodId, string amount, string tradeNo, string serverId, string serverName, string roleId, string roleName, int level) =>
        PaymentAsked?.Invoke(goodName, amount, () =>
        {
            world?.ConfirmPayment(tradeNo);
            Tell("PAY_SUCCESS#" + tradeNo);
        });

    public void LoadAd(int userId, string reserved, int kind) => TellOfAdvert("AD_LOAD_SUCCESS");

    public void ShowAd() => AdvertAsked?.Invoke(() => TellOfAdvert("AD_REWARD"));

    /// <summary>Somewhere else two players must not be taken for one, so each machine makes up a name of its own.</summary>
    private static ChannelAccount Guest()
    {
        if (!Preferences.Has(GuestId))
        {
            Preferences.Set(GuestId, Guid.NewGuid().ToString("N"));
            Preferences.Save();
        }
        return new ChannelAccount { channel_openid = Preferences.GetString(GuestId) };
    }

    private static void Tell(string message) => World.Post(() => GameSDK.Instance.SDKCallback(message));

    private static void TellOfAdvert(string message) => World.Post(() => GameSDK.Instance.SDKAdCallback(message));
}
