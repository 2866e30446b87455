namespace KeepTheLamp;

/// <summary>Turns without end, also while a dialog holds the clock.</summary>
public sealed class ItemRotate : Component
{
    /// <summary>Turns in a second.</summary>
    public float Speed = 1;

    protected override void OnFrame() => Transform.LocalAngle = (Transform.LocalAngle + 360 * Speed * Time.RealDelta) % 360;
}
