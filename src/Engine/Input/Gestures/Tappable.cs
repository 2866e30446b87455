namespace KeepTheLamp.Engine;

/// <summary>A thing of the scene that answers when a finger has come down on its collider and left without moving away.</summary>
public sealed class Tappable : Component
{
    /// <summary>What the template binds: code can't take it away.</summary>
    public Binding? onTap;

    public Action? Tapped { get; set; }

    /// <summary>As if the player had tapped it.</summary>
    public void Tap()
    {
        onTap?.Call();
        Tapped?.Invoke();
    }
}
