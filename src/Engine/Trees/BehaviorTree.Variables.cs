namespace KeepTheLamp.Engine;

public sealed partial class BehaviorTree
{
    private readonly Dictionary<string, SharedVariable> variables = [];

    /// <summary>The default of its type when there is no such variable.</summary>
    public T? GetVariable<T>(string name) => FindVariable(name) switch
    {
        null => default,
        Shared<T> typed => typed.Value,
        var other => (T?)other.GetValue(),
    };

    /// <summary>Also before the tree has started, and for a name that only an external tree will read.</summary>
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

    /// <summary>Those that are there already keep their values.</summary>
    internal void AddVariablesOf(ExternalTree file)
    {
        foreach (var (name, plan) in file.Variables)
        {
            if (!variables.ContainsKey(name)) variables[name] = plan.Make();
        }
    }
}
