using System.Reflection;

namespace KeepTheLamp.LocalServer;

/// <summary>The store that comes with the game. Its public methods are what the game calls by name.</summary>
/// <param name="world">Null when the game plays on a remote server.</param>
public sealed class LocalHost(LocalWorld? world) : IHostActivity
{
    internal LocalWorld? Server => world;

    private readonly Books? books = world == null ? null : new Books(world);

    public object? Call(string method, params object[] arguments) =>
        GetType().GetMethod(method)?.Invoke(this, BindingFlags.DoNotWrapExceptions, null, arguments, null);

    /// <summary>Says that the player has given the game all rights: on this machine it needs none.</summary>
    public string GetSdkParam(string tagName) => tagName == "IsFirstAuthorizationSuccess" ? "1" : "";

    public string GetPackageId() => "0";

    public void Login()
    {
        books?.Open();

        // On a remote server, each installation needs an id of its own.
        var account = world?.OpenChannelSession() ?? new ChannelAccount { channel_openid = App.InstallationId };
        Tell("LOGIN_SUCCESS#" + Json.Write(new ChannelLogin { data = Json.Write(account) }));
    }

    public void Logout() => Tell("LOGOUT_SUCCESS#");

    public void Pay(
        string openId, string goodName, string goodId, string amount, string tradeNo,
        string serverId, string serverName, string roleId, string roleName, int level) =>
        QBDialogManger.Instance.Open<StoreDialog>(dialog => dialog.OnShow(goodName, amount, () =>
        {
            world?.ConfirmPayment(tradeNo);
            Tell("PAY_SUCCESS#" + tradeNo);
        }));

    public void LoadAd(int userId, string reserved, int kind) => TellOfAdvert("AD_LOAD_SUCCESS");

    public void ShowAd() => QBDialogManger.Instance.Open<AdvertDialog>(dialog => dialog.OnShow(() => TellOfAdvert("AD_REWARD")));

    private static void Tell(string message) => World.Post(() => GameSDK.Instance.SDKCallback(message));

    private static void TellOfAdvert(string message) => World.Post(() => GameSDK.Instance.SDKAdCallback(message));
}
