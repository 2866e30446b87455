namespace KeepTheLamp.Engine.Trees;

/// <summary>How to make a variable of a tree for an actor.</summary>
/// <param name="Type">A kind of <see cref="Shared{T}"/>.</param>
/// <param name="Value">Its first value; null for the default of its type.</param>
internal sealed record VariablePlan(Type Type, object? Value = null, bool IsNone = false)
{
    public SharedVariable Make()
    {
        var variable = (SharedVariable)Activator.CreateInstance(Type)!;
        variable.IsNone = IsNone;
        if (Value != null) variable.SetValue(Value);
        return variable;
    }

    /// <exception cref="FormatException">The text is no value of this variable's type.</exception>
    public VariablePlan Holding(string text) => this with { Value = FieldValue.Parse(Type.GetGenericArguments()[0], text) };
}
