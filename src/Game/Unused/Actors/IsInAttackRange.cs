namespace KeepTheLamp;

/// <summary>Succeeds when the hero's weapon reaches the target, on either side of the hero.</summary>
public sealed class IsInAttackRange : HeroTask
{
    protected override TreeStatus OnUpdate() => SuccessIf(Math.Abs(Command.TargetPosV3.X - Transform.Position.X) <= holder.Weapon.Reach);
}
