namespace KeepTheLamp;

/// <summary>
/// Plays videos of an advert network. None is connected, so the buttons for them are hidden. The adverts that can be watched come from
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
