namespace KeepTheLamp;

/// <summary>An advert network whose videos can be watched for a reward.</summary>
public interface IIADAgent
{
    void Initialize();

    bool IsHaveAD();

    /// <param name="finishCallback">Called once at the end, with true if the player gets the reward.</param>
    void PlayAD(Action<bool> finishCallback);
}
