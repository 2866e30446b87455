using System.Globalization;

namespace KeepTheLamp;

/// <summary>
/// Connects the game with the store or device that it runs on, which logs the player in, takes payments and shows adverts. It
/// answers later, by messages to this object: a word that says what happened, and often "#" and the details.
/// </summary>
public sealed partial class GameSDK : SingletonComponent<GameSDK>
{
    /// <summary>The name of a role, which the host expects with each payment. It is the same for all players.</summary>
    private const string Role = "Varnesh";

    private Action<string>? loggedIn;
    private Action<string>? paid;
    private Action? advertSeen;

    static GameSDK() => StartValues.Keep(typeof(GameSDK));

    /// <summary>The store or device. Without it nothing is asked, and all its texts are empty.</summary>
    public static IHostActivity? Host { get; set; }

    /// <summary>Sent when the player has left the store's account.</summary>
    public readonly Signal LoggedOut = new();

    /// <summary>Sent when the device has given the game the rights that it needs.</summary>
    public readonly Signal Authorized = new();

    public bool IsFirstAuthorization { get; private set; }

    protected override void Init() => IsFirstAuthorization = GetSdkParam("IsFirstAuthorizationSuccess") == "1";

    public string GetSdkParam(string tagName) => Host?.Call("GetSdkParam", tagName) as string ?? "";

    public string GetPackageId() => Host?.Call("GetPackageId") as string ?? "";

    /// <summary>The host may ask the player first. The game ends when it answers "EXIT_SUCCESS".</summary>
    public void ExitApp() => Host?.Call("ExitApp");

    public void Authorize(string permission, bool isForce) => Host?.Call("Authorize", permission, isForce);

    public string ReadMetaDataFromApplication(string tagName) => Host?.Call("ReadMetaDataFromApplication", tagName) as string ?? "";

    /// <summary>Tells the host that the player has agreed to the terms.</summary>
    public void GreementPrivacy() => Host?.Call("GreementPrivacy");

    /// <param name="loginBack">Gets the details of the login once <see cref="SDKDataMgr"/> has read them.</param>
    public void Login(Action<string> loginBack)
    {
        loggedIn = loginBack;
        LoginSDK();
    }

    public void LoginSDK()
    {
        if (!VoManger.instance.isAlreadyLogin) Host?.Call("Login");
    }

    public void Logout() => Host?.Call("Logout");

    /// <param name="payJson">A <see cref="PayData"/>.</param>
    /// <param name="payBack">Called when the player has paid. Not called if the player cancels.</param>
    public void Pay(string payJson, Action<string> payBack)
    {
        paid = payBack;
        var bill = Json.Read<PayData>("Pay data", payJson);
        var amount = (bill.payFee / 100f).ToString("F2", CultureInfo.InvariantCulture);
        Host?.Call(
            "Pay", SDKDataMgr.Instance.OpenId, bill.productName, bill.productID,
            amount, bill.orderID, bill.serverID, bill.serverName, bill.UID, Role, 1);
    }

    public void LoadAd() => Host?.Call("LoadAd", SDKDataMgr.Instance.UserId, "", 1);

    /// <param name="adBack">Gives the reward. Called when the advert was watched to its end.</param>
    public void ShowAd(Action adBack)
    {
        advertSeen = adBack;
        Host?.Call("ShowAd");
    }

    public void SDKCallback(string message)
    {
        // Only the first "#" divides: there may be more in a token.
        if (message.Split('#', 2) is not [var flag, var data]) return;

        Log.Info("========SDKCallback=======" + flag);
        switch (flag)
        {
            case "LOGIN_SUCCESS":
                SDKDataMgr.Instance.InitDataInLogin(data);
                loggedIn?.Invoke(data);
                break;
            case "PAY_SUCCESS":
                paid?.Invoke(data);
                break;
            case "EXIT_SUCCESS":
                App.Quit();
                break;
            case "LOGOUT_SUCCESS":
                LoggedOut.Send();
                break;
            case "FIRST_AUTHORIZATION_SUCCESS":
                SetFirstAuthorization();
                break;
        }
    }

    public void SDKAdCallback(string flag)
    {
        Log.Info("========SDKAdCallback=======" + flag);
        if (flag == "AD_LOAD_SUCCESS") ChangeAdState(true);
        if (flag == "AD_REWARD") Reward();
    }

    private void SetFirstAuthorization()
    {
        IsFirstAuthorization = true;
        Authorized.Send();
    }

    private void Reward()
    {
        ChangeAdState(false);

        // One reward for each advert, even if the host reports it several times.
        var reward = advertSeen;
        advertSeen = null;
        reward?.Invoke();
        DelegateMgr.Instance.adAward.Send();
        LoadAd();
    }

    private static void ChangeAdState(bool isLoad)
    {
        GameVariable.IsHasLoadedAd = isLoad;
        DelegateMgr.Instance.changeLoadAdState.Send();
    }
}
