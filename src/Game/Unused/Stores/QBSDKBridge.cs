namespace KeepTheLamp;

/// <summary>
/// Takes the answers of a store or advert network, on any thread, and sends them to <see cref="GameSDK"/> in the next frame.
/// </summary>
public sealed class QBSDKBridge
{
    private const int Success = 1;
    private const int Cancelled = 2;
    private const int PaidButUnconfirmed = 3;

    public void Log(string msg) => World.Post(() => Engine.Log.Info("[Android]: " + msg));

    public void OnReceiveLoginResult(int code, string uid, string extJson) => World.Post(() =>
    {
        if (code == Success) GameSDK.Instance.SDKCallback("LOGIN_SUCCESS#" + extJson);
        else Engine.Log.Error($"Login error code !=1 , code is : {code}");
    });

    public void OnReceivePayResult(int code, string extJson) => World.Post(() =>
    {
        if (code is Success or PaidButUnconfirmed) GameSDK.Instance.SDKCallback("PAY_SUCCESS#" + extJson);
        else if (code == Cancelled) Engine.Log.Info("QBSDK pay failure ,maybe user canceled");
        else Engine.Log.Error($"QBSDK receve sdk pay result code: {code} can't handle the code id");
    });
}
