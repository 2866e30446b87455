namespace KeepTheLamp.Engine.Trees;

/// <summary>How to set up one task of a tree file for an actor. All texts of the file are already turned into values.</summary>
/// <param name="index">Its place among all tasks of the tree.</param>
internal sealed class TaskPlan(Type type, int index)
{
    public delegate void Setting(TreeTask task, TreeTask[] all, BehaviorTree tree);

    public Type Type => type;

    public int Index => index;

    public bool IsWatched { get; init; }

    public List<TaskPlan> Children { get; } = [];

    public List<Setting> Settings { get; } = [];

    public void SetUp(TreeTask[] all, BehaviorTree tree)
    {
        var task = all[index];
        task.Tree = tree;
        task.IsWatched = IsWatched;
        if (Children.Count > 0) task.Children = new TreeTask[Children.Count];
        for (var i = 0; i < Children.Count; i++)
        {
            task.Children[i] = all[Children[i].Index];
            task.Children[i].Parent = task;
        }
        foreach (var setting in Settings) setting(task, all, tree);
    }
}
