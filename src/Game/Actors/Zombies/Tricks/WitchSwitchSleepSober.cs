namespace KeepTheLamp;

/// <summary>Wakes the nurse if she sleeps, and lets her sleep if she is awake. The first time is random.</summary>
public sealed class WitchSwitchSleepSober : TreeTask
{
    public bool IsSober { get; private set; }

    protected override void OnAwake() => IsSober = Dice.Range(0f, 1f) < 0.5f;

    protected override TreeStatus OnUpdate()
    {
        IsSober = !IsSober;
        GetComponent<Animator>()!.SetBool("isSober", IsSober);
        return TreeStatus.Success;
    }
}
