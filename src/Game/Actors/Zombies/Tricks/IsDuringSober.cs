namespace KeepTheLamp;

/// <summary>The nurse is awake.</summary>
public sealed class IsDuringSober : TreeTask
{
    public WitchSwitchSleepSober Target;

    protected override TreeStatus OnUpdate() => SuccessIf(Target.IsSober);
}
