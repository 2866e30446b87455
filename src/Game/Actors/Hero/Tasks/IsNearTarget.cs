namespace KeepTheLamp;

/// <summary>Succeeds if the hero is near enough to the target of his command.</summary>
public sealed class IsNearTarget : HeroTask
{
    protected override TreeStatus OnUpdate() => SuccessIf(Math.Abs(Command.TargetPosV3.X - Transform.Position.X) <= Command.stopDistance);
}
