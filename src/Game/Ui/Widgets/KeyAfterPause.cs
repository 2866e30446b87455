namespace KeepTheLamp;

/// <summary>
/// Lets the key of its button work only once the player has left that key alone for a moment. This is for a button that pays in a window
/// that opens by itself: the player may still be tapping the key for something else.
/// </summary>
public sealed class KeyAfterPause : Component
{
    private const double PauseSeconds = 0.7;

    private Shortcut shortcut;
    private double pauseSince;

    protected override void OnCreate() => shortcut = GetComponent<Shortcut>()!;

    protected override void OnActive() => (shortcut.enabled, pauseSince) = (false, Time.RealNow);

    protected override void OnFrame()
    {
        if (Input.WasPressed(shortcut.key)) pauseSince = Time.RealNow;
        shortcut.enabled |= Time.RealNow >= pauseSince + PauseSeconds;
    }
}
