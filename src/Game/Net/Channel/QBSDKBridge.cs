using System.Collections.Concurrent;

namespace KeepTheLamp;

/// <summary>
/// For a host that answers by calls, from any thread. Its results wait here and go on as messages to <see cref="GameSDK"/>.
/// </summary>
public sealed class QBSDKBridge
{
    private const int Success = 1;
    private const int Cancelled = 2;
    private const int PaidButUnconfirmed = 3;

    private readonly ConcurrentQueue<Action> results = new();

    public void Log(string msg) => results.Enqueue(() => KeepTheLamp.Engine.Log.Info("[Android]: " + msg));

    public void OnReceiveLoginResult(int code, string uid, string extJson) => results.Enqueue(() =>
    {
        if (code == Success) GameSDK.Instance.SDKCallback("LOGIN_SUCCESS#" + extJson);
        else KeepTheLamp.Engine.Log.Error($"Login error code !=1 , code is : {code}");
    });

    public void OnReceivePayResult(int code, string extJson) => results.Enqueue(() =>
    {
        if (code is Success or PaidButUnconfirmed) GameSDK.Instance.SDKCallback("PAY_SUCCESS#" + extJson);
        else if (code == Cancelled) KeepTheLamp.Engine.Log.Info("QBSDK pay failure ,maybe user canceled");
        else KeepTheLamp.Engine.Log.Error($"QBSDK receve sdk pay result code: {code} can't handle the code id");
    });

    /// <summary>On the main thread only.</summary>
    public void OnTimer()
    {
        while (results.TryDequeue(out var handOver)) handOver();
    }
}
