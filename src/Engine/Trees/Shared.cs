namespace KeepTheLamp.Engine;

/// <summary>
/// A variable of a behaviour tree, which its tasks share. This class is for code that doesn't know the type of the value.
/// </summary>
public abstract class SharedVariable
{
    /// <summary>True for a field of a task to which the tree file gives neither a variable nor a value.</summary>
    public bool IsNone { get; internal set; }

    public abstract object? GetValue();

    public abstract void SetValue(object? value);
}

/// <summary>
/// A variable of a behaviour tree. In a tree file, <c>"$name"</c> binds the field of a task to that variable; any other text is a fixed
/// value.
/// </summary>
public sealed class Shared<T> : SharedVariable
{
    public T? Value { get; set; }

    public override object? GetValue() => Value;

    public override void SetValue(object? value) => Value = (T?)value;
}
