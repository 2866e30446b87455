namespace KeepTheLamp;

/// <summary>Lets a thrown monkey do nothing until it has landed. Before that it can't be tapped either.</summary>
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
