namespace KeepTheLamp;

/// <summary>Succeeds when the hero is as near as his command wants him.</summary>
public sealed class IsNearTarget : HeroTask
{
    protected override TreeStatus OnUpdate() => SuccessIf(Math.Abs(Command.TargetPosV3.X - Transform.Position.X) <= Command.stopDistance);
}
