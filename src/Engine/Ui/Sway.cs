namespace KeepTheLamp.Engine;

/// <summary>Swings its object around its pivot, also while the game is paused.</summary>
public sealed class Sway : Component
{
    public float degrees = 10;

    /// <summary>There and back again.</summary>
    public float seconds = 2;

    protected override void OnFrame() => Transform.LocalAngle = degrees * (float)Math.Sin(Time.RealNow / seconds * 2 * Math.PI);
}
