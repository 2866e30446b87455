namespace KeepTheLamp.Engine;

// The variables that the tasks of a tree share.
public sealed partial class BehaviorTree
{
    private readonly Dictionary<string, SharedVariable> variables = [];

    /// <summary>The value of a variable, or the default of its type when there is no such variable.</summary>
    public T? GetVariable<T>(string name) => FindVariable(name) switch
    {
        null => default,
        Shared<T> typed => typed.Value,
        var other => (T?)other.GetValue(),
    };

    /// <summary>Sets a variable, and adds it if the tree doesn't have it. This may be called before the tree has started.</summary>
    public void SetVariable<T>(string name, T value)
    {
        switch (FindVariable(name))
        {
            case null: variables[name] = new Shared<T> { Value = value }; break;
            case Shared<T> typed: typed.Value = value; break;
            case var other: other.SetValue(value); break;
        }
    }

    internal SharedVariable? FindVariable(string name)
    {
        if (variables.Count == 0 && tree != null) AddVariablesOf(tree);
        return variables.GetValueOrDefault(name);
    }

    /// <summary>Adds the variables that a tree file uses. Those that exist already keep their values.</summary>
    internal void AddVariablesOf(ExternalTree file)
    {
        foreach (var (name, plan) in file.Variables)
        {
            if (!variables.ContainsKey(name)) variables[name] = plan.Make();
        }
    }
}
