using System.Runtime.CompilerServices;

namespace KeepTheLamp.Engine;

/// <summary>
/// A scene object or a component. Once it is destroyed and its last frame is over, every reference to it equals null:
/// write <c>if (x != null)</c>, since <c>x?.</c> and <c>x is null</c> would not notice. Outside the engine the build says so.
/// </summary>
public abstract class EngineObject
{
    /// <summary>Destroyed in this frame: out of every look-up, but still readable.</summary>
    internal bool IsDoomed { get; set; }

    internal bool IsGone { get; set; }

    /// <summary>True at once, while a reference to it equals null only when the frame is over.</summary>
    public bool IsDestroyed => IsDoomed || IsGone;

    public abstract void Destroy();

    public static bool operator ==(EngineObject? a, EngineObject? b)
    {
        var aIsNull = a is null || a.IsGone;
        var bIsNull = b is null || b.IsGone;
        return aIsNull || bIsNull ? aIsNull && bIsNull : ReferenceEquals(a, b);
    }

    public static bool operator !=(EngineObject? a, EngineObject? b) => !(a == b);

    public sealed override bool Equals(object? other) => ReferenceEquals(this, other);

    public sealed override int GetHashCode() => RuntimeHelpers.GetHashCode(this);
}
