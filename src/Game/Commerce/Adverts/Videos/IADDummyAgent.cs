namespace KeepTheLamp;

/// <summary>Used when no advert network is connected. It never has a video.</summary>
public sealed class IADDummyAgent : IIADAgent
{
    public void Initialize() { }

    public bool IsHaveAD() => false;

    public void PlayAD(Action<bool> finishCallback) => finishCallback(false);
}
