namespace KeepTheLamp;

/// <summary>Succeeds when the hero is to strike or shoot at the air.</summary>
public sealed class IsAttackWithoutTarget : HeroTask
{
    protected override TreeStatus OnUpdate() => SuccessIf(Command.currentAttackTarget == null);
}
