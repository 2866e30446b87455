namespace KeepTheLamp.Engine;

/// <summary>
/// A thing of the scene that the player can tap: it is called when a finger has come down on its collider and is lifted on the same spot.
/// </summary>
public sealed class Tappable : Component
{
    /// <summary>The method that the template has bound.</summary>
    public Binding? onTap;

    public Action? Tapped { get; set; }

    /// <summary>Does what a tap by the player does.</summary>
    public void Tap()
    {
        onTap?.Call();
        Tapped?.Invoke();
    }
}
