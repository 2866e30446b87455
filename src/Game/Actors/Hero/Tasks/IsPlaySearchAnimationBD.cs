namespace KeepTheLamp;

/// <summary>Succeeds if the thing that the hero is going to use has to be searched first.</summary>
public sealed class IsPlaySearchAnimationBD : HeroTask
{
    protected override TreeStatus OnUpdate() => SuccessIf(Command.searchItem is { IsPlayUseInteractiveItemAnimation: true });
}
