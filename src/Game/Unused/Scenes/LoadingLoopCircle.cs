namespace KeepTheLamp;

/// <summary>A turning circle, which shows that the game is loading.</summary>
public sealed class LoadingLoopCircle : Component
{
    protected override void OnFrame() => Transform.LocalAngle -= 2;
}
