namespace KeepTheLamp.Engine;

/// <summary>A thing of the scene that answers as soon as a finger comes down on its collider.</summary>
public sealed class Touchable : Component
{
    /// <summary>What the template binds: code can't take it away.</summary>
    public Binding? onTouch;

    public Action? Touched { get; set; }

    /// <summary>As if the player had touched it.</summary>
    public void Touch()
    {
        onTouch?.Call();
        Touched?.Invoke();
    }
}
