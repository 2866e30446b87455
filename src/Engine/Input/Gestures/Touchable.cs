namespace KeepTheLamp.Engine;

/// <summary>A thing of the scene that is called as soon as a finger comes down on its collider.</summary>
public sealed class Touchable : Component
{
    /// <summary>The method that the template has bound.</summary>
    public Binding? onTouch;

    /// <summary>Nothing behind it can be touched.</summary>
    public bool hidesOthers;

    public Action? Touched { get; set; }

    /// <summary>Does what a touch by the player does.</summary>
    public void Touch()
    {
        onTouch?.Call();
        Touched?.Invoke();
    }
}
