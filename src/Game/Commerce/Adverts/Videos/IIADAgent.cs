namespace KeepTheLamp;

/// <summary>A network that delivers videos which pay for being watched.</summary>
public interface IIADAgent
{
    void Initialize();

    bool IsHaveAD();

    /// <param name="finishCallback">Called once: true when the player has earned the reward.</param>
    void PlayAD(Action<bool> finishCallback);
}
