using KeepTheLamp.Engine.Trees;

namespace KeepTheLamp.Engine;

/// <summary>A ".tree" file, read once. Every actor that runs it gets tasks of its own.</summary>
public sealed class ExternalTree : Asset
{
    /// <summary>Parents before their children, so the root comes first.</summary>
    internal List<TaskPlan> Tasks { get; } = [];

    internal Dictionary<string, VariablePlan> Variables { get; } = [];

    /// <returns>The root. <see cref="TreeTask.Wake"/> has still to be called.</returns>
    internal TreeTask MakeTasks(BehaviorTree tree)
    {
        tree.AddVariablesOf(this);
        var made = new TreeTask[Tasks.Count];
        for (var i = 0; i < made.Length; i++) made[i] = (TreeTask)Activator.CreateInstance(Tasks[i].Type)!;
        foreach (var plan in Tasks) plan.SetUp(made, tree);
        return made[0];
    }
}
