namespace KeepTheLamp;

/// <summary>Carries out payments. They go on when the scene changes, and while the game is paused.</summary>
public sealed class QBSDK : SingletonComponent<QBSDK>
{
    private const float SecondsPerTick = 0.1f;

    private readonly QBSDKPayLogicHelper payments = new();

    public static QBSDK instance => Instance;

    public void ManualInit() => Log.Info("QBSDK Manual Init Complete");

    /// <param name="loginType">What was chosen in the <see cref="LoginDialog"/>. The host's login is the same for all.</param>
    public void OnJXQChoiceLoginType(uint loginType)
    {
        Log.Info("Login with platform " + (loginType == LoginDialog.WeChat ? "wx" : "qq"));
        GameLoginLogic.instance.DoLoginLogic();
    }

    /// <inheritdoc cref="QBSDKPayLogicHelper.RunPayLogic"/>
    public void Pay(string shopMetaID, Action<int> finishCallback) => payments.RunPayLogic(shopMetaID, finishCallback);

    public void PayCheck() => GameSDK.Host?.Call("PayCheck");

    /// <summary>Whether the store itself asks the player before the game ends.</summary>
    public bool IsUseSDKExit() => GameSDK.Host?.Call("IsNeedSDKExit") is true;

    public void UseSDKExit() => GameSDK.Host?.Call("UseSDKExit");

    protected override void Init() => StartRoutine(Tick());

    private IEnumerator<Wait> Tick()
    {
        while (true)
        {
            yield return Wait.RealSeconds(SecondsPerTick);
            payments.OnTimer();
        }
    }
}
