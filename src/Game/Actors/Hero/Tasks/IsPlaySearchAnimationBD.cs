namespace KeepTheLamp;

/// <summary>Succeeds when the thing that the hero is about to use has to be searched first.</summary>
public sealed class IsPlaySearchAnimationBD : HeroTask
{
    protected override TreeStatus OnUpdate() => SuccessIf(Command.searchItem is { IsPlayUseInteractiveItemAnimation: true });
}
