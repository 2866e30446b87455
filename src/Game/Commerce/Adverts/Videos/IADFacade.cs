namespace KeepTheLamp;

/// <summary>
/// Videos of an advert network. None is connected, so what asks here stays hidden. The adverts that do play come from
/// the store, through <see cref="GameSDK.ShowAd"/>.
/// </summary>
public sealed class IADFacade : Singleton<IADFacade>
{
    private bool mIsAlreadyInit;

    public static IADFacade instance => Instance;

    public IIADAgent Agent { get; set; } = new IADDummyAgent();

    public void Initialize()
    {
        if (mIsAlreadyInit) return;

        mIsAlreadyInit = true;
        Agent.Initialize();
    }

    public bool IsHaveAD() => mIsAlreadyInit && Agent.IsHaveAD();

    public void PlayAD(Action<bool> finishCallback)
    {
        if (mIsAlreadyInit) Agent.PlayAD(finishCallback);
        else finishCallback(false);
    }
}
