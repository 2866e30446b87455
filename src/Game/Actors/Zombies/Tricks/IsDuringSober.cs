namespace KeepTheLamp;

/// <summary>Succeeds if the nurse, a boss, is awake.</summary>
public sealed class IsDuringSober : TreeTask
{
    public WitchSwitchSleepSober Target;

    protected override TreeStatus OnUpdate() => SuccessIf(Target.IsSober);
}
