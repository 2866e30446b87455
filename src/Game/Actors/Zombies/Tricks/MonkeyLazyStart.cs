namespace KeepTheLamp;

/// <summary>A thrown monkey does nothing, and can't be clicked, until it has come down.</summary>
public sealed class MonkeyLazyStart : Component
{
    private const float SecondsInTheAir = 1;

    protected override void OnStart() => After(SecondsInTheAir, OnTimeUp);

    private void OnTimeUp()
    {
        GetComponent<Touchable>()!.enabled = true;
        GetComponent<BehaviorTree>()!.enabled = true;
    }
}
