namespace KeepTheLamp;

/// <summary>Turns, so that the player sees that something is going on.</summary>
public sealed class LoadingLoopCircle : Component
{
    protected override void OnFrame() => Transform.LocalAngle -= 2;
}
