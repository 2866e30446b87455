namespace KeepTheLamp;

/// <summary>Stands in where there is no network: it never has a video.</summary>
public sealed class IADDummyAgent : IIADAgent
{
    public void Initialize() { }

    public bool IsHaveAD() => false;

    public void PlayAD(Action<bool> finishCallback) => finishCallback(false);
}
