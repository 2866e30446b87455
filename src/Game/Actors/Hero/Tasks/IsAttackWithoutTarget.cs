namespace KeepTheLamp;

/// <summary>Succeeds if the hero's command is an attack without a target.</summary>
public sealed class IsAttackWithoutTarget : HeroTask
{
    protected override TreeStatus OnUpdate() => SuccessIf(Command.currentAttackTarget == null);
}
