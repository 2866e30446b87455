namespace KeepTheLamp;

/// <summary>
/// Plays videos of an advert network. None is connected, so the buttons for them are hidden. The adverts that can be watched come from
/// the store, through <see cref="GameSDK.ShowAd"/>.
/// </summary>
public sealed class IADFacade : Singleton<IADFacade>
{
    private bool isReady;

    public static IADFacade instance => Instance;

    public IIADAgent Agent { get; set; } = new IADDummyAgent();

    public void Initialize()
    {
        if (isReady) return;

        isReady = true;
        Agent.Initialize();
    }

    public bool IsHaveAD() => isReady && Agent.IsHaveAD();

    public void PlayAD(Action<bool> finishCallback)
    {
        if (isReady) Agent.PlayAD(finishCallback);
        else finishCallback(false);
    }
}
