namespace KeepTheLamp;

/// <summary>Turns its object all the time, also while the game is paused.</summary>
public sealed class ItemRotate : Component
{
    /// <summary>How many turns it makes in a second.</summary>
    public float Speed = 1;

    protected override void OnFrame() => Transform.LocalAngle = (Transform.LocalAngle + 360 * Speed * Time.RealDelta) % 360;
}
