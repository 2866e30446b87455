namespace KeepTheLamp.Engine;

/// <summary>A variable of a tree, whatever it holds.</summary>
public abstract class SharedVariable
{
    /// <summary>The field of a task that its file neither binds to a variable nor gives a value.</summary>
    public bool IsNone { get; internal set; }

    public abstract object? GetValue();

    public abstract void SetValue(object? value);
}

/// <summary>As the field of a task, <c>"$name"</c> binds it to that variable of the tree; any other text is a value of its own.</summary>
public sealed class Shared<T> : SharedVariable
{
    public T? Value { get; set; }

    public override object? GetValue() => Value;

    public override void SetValue(object? value) => Value = (T?)value;
}
