/*
 * Turns the text of a tree file into plans from which tasks can be made for any number of actors.
 * Read makes three passes whose order matters: Add gives each task its index, ReadFields turns
 * attributes into settings and declares the variables they name, and ReadFirstValues fills those
 * variables. Fields come second because they may refer to a task anywhere in the tree, and first
 * values come last because the fields decide the types.
 */
using System.Text;

namespace KeepTheLamp.Engine.Trees;

/// <summary>Reads ".tree" files. Faults are logged with file and line, and the rest still loads.</summary>
internal sealed class TreeReader
{
    private const string Label = "name";

    private readonly ExternalTree tree = new();
    /// <summary>
    /// Runs parallel to tree.Tasks, and keeps the node of each plan for the later passes.
    /// </summary>
    private readonly List<(TaskPlan Plan, Node Node)> tasks = [];
    private readonly TreeText text;

    private TreeReader(TreeText text) => this.text = text;

    /// <exception cref="FormatException">Nothing can be made of the file.</exception>
    public static ExternalTree Read(string path, byte[] bytes) => new TreeReader(new TreeText(path, Encoding.UTF8.GetString(bytes))).Read();

    private ExternalTree Read()
    {
        Add(text.Root, isInCondition: false);
        foreach (var (plan, node) in tasks) ReadFields(plan, node);
        ReadFirstValues();
        return tree;
    }

    private TaskPlan Add(Node node, bool isInCondition)
    {
        if (TaskTypes.Find(node.Name) is not { } type)
            return AddFailing(node, $"there is no task {node.Name}" + Nearest.Hint(node.Name, TaskTypes.Names.Concat(text.DefinedNames)));
        if (BranchesOf(type, node) is not { } branches) return AddFailing(node, $"{node.Name} has too few or too many tasks inside it");

        // The index is the place that the plan takes in both lists on the next lines. Adding it
        // before its children keeps the two in step: a root with two leaves gets 0, 1 and 2.
        var plan = new TaskPlan(type, tasks.Count) { IsWatched = isInCondition && branches.Count == 0 };
        tasks.Add((plan, node));
        tree.Tasks.Add(plan);
        for (var i = 0; i < branches.Count; i++)
            plan.Children.Add(Add(branches[i], isInCondition || (i == 0 && type.IsSubclassOf(typeof(Watch)))));
        return plan;
    }

    /// <summary>Logs a fault, and puts an empty Sel, which always fails, in the place of the task that can't be read.</summary>
    private TaskPlan AddFailing(Node node, string why)
    {
        node.Complain(why);
        // Children of the faulty node are dropped with it, so fields elsewhere can't refer to them
        // either.
        return Add(new Node(nameof(Sel), node.Place, [], []), isInCondition: false);
    }

    /// <returns>Null when the task can't have the children that it is given.</returns>
    private static List<Node>? BranchesOf(Type type, Node node)
    {
        var children = node.Children;
        if (type.IsSubclassOf(typeof(Series))) return children;
        if (type == typeof(Parallel)) return children.Count > 0 ? children : null;
        // The first child is the condition and the rest become one branch: a, b, c turns into a
        // and a sequence of b and c.
        if (type.IsSubclassOf(typeof(Watch))) return children.Count > 1 ? [children[0], Node.Joining(children[1..], node.Place)] : null;
        // Without children this gives an empty sequence, so such a task has exactly one branch in
        // every case.
        if (type.IsSubclassOf(typeof(Decorator)) || type == typeof(Within)) return [Node.Joining(children, node.Place)];
        return children.Count == 0 ? children : null;
    }

    private void ReadFields(TaskPlan plan, Node node)
    {
        var fields = FieldMap.Of(plan.Type);
        foreach (var name in node.Attributes.Keys.Where(name => name != Label && fields.Find(name) == null))
            node.Complain($"{node.Name} has no field {name}" + Nearest.Hint(name, fields.Fields.Select(known => known.Name)));

        foreach (var field in fields.Fields)
        {
            try
            {
                // Caught for each field, so that one bad value doesn't cost the task its other
                // settings.
                if (SettingOf(field, node.Attributes.GetValueOrDefault(field.Name)) is { } setting) plan.Settings.Add(setting);
            }
            catch (FormatException fault)
            {
                node.Complain($"{node.Name}.{field.Name}: {fault.Message}");
            }
        }
    }

    private TaskPlan.Setting? SettingOf(DataField field, string? written)
    {
        // Variables and tasks are handled before the check for null, since they need a setting
        // even when the file doesn't mention the field.
        if (field.Type.IsAssignableTo(typeof(SharedVariable))) return VariableSetting(field, written);
        if (field.Type.IsAssignableTo(typeof(TreeTask)))
        {
            var index = FindTask(field.Type, written).Index;
            // Captures the index and not a task, because each actor has its own array of tasks in
            // this same order.
            return (task, all, _) => field.Set(task, all[index]);
        }
        if (written == null) return null;
        if (field.ItemType is { } itemType) return ListSetting(field, itemType, written);

        // Parsed once while reading, so a bad text is reported here, and each task made from the
        // plan is given this same value.
        var value = FieldValue.Parse(field.Type, written);
        return (task, _, _) => field.Set(task, value);
    }

    private static TaskPlan.Setting ListSetting(DataField field, Type itemType, string written)
    {
        // Empty entries between semicolons are dropped, so "1;;2;" gives two items. One bad item
        // rejects the whole list.
        var items =
            Array.ConvertAll(written.Split(';', StringSplitOptions.RemoveEmptyEntries), item => FieldValue.Parse(itemType, item.Trim()));
        return (task, _, _) =>
        {
            var list = new FieldList(field, task, items.Length);
            for (var i = 0; i < items.Length; i++) list.Setter(i)(items[i]);
        };
    }

    private TaskPlan.Setting VariableSetting(DataField field, string? written)
    {
        var plan = new VariablePlan(field.Type == typeof(SharedVariable) ? typeof(Shared<object>) : field.Type, IsNone: written == null);
        if (written is ['$', .. var name])
        {
            Declare(name, plan, isTyped: field.Type != typeof(SharedVariable));
            // Looked up for each actor by name, so all its fields bound to "$x" share one
            // variable. ExternalTree.MakeTasks adds the variables before it runs the settings.
            return (task, _, owner) => field.Set(task, owner.FindVariable(name));
        }
        // A variable that the task's constructor has put there is kept.
        if (written == null) return (task, _, _) => field.Set(task, field.Get(task) ?? plan.Make());

        var own = plan.Holding(written);
        // Made anew for each task, so a value written in the file isn't shared between actors.
        return (task, _, _) => field.Set(task, own.Make());
    }

    /// <summary>Adds a variable to the tree. It gets its type from the fields that are bound to it.</summary>
    private void Declare(string name, VariablePlan plan, bool isTyped)
    {
        // A field of plain SharedVariable says nothing about the type, so its Shared<object> gives
        // way to the next plan. After Shared<float>, an untyped field changes nothing, while a
        // Shared<int> is a fault, and that field gets no setting.
        if (!tree.Variables.TryGetValue(name, out var known) || known.Type == typeof(Shared<object>)) tree.Variables[name] = plan;
        else if (isTyped && known.Type != plan.Type)
            throw new FormatException($"${name} is a {known.Type.GetGenericArguments()[0].Name} elsewhere");
    }

    /// <param name="name">The label or the class of the task; null when the type alone is enough to find it.</param>
    private TaskPlan FindTask(Type type, string? name)
    {
        // Without a name, any task of a fitting type counts. Exactly one may match: none and
        // several are both faults.
        var found = tasks.FindAll(task =>
            task.Plan.Type.IsAssignableTo(type)
                && (name == null || name == task.Node.Name || name == task.Node.Attributes.GetValueOrDefault(Label)));
        return found is [var only]
            ? only.Plan
            : throw new FormatException($"needs one task {name ?? type.Name}, but the tree has {found.Count}");
    }

    private void ReadFirstValues()
    {
        foreach (var (name, written) in text.FirstValues)
        {
            try
            {
                var plan = tree.Variables.GetValueOrDefault(name)
                    ?? throw new FormatException("no task uses this variable" + Nearest.Hint(name, tree.Variables.Keys));
                // Replaces the plan under the same name; bound fields still get it, since their
                // settings look the variable up by name.
                tree.Variables[name] = plan.Holding(written.Value);
            }
            catch (FormatException fault)
            {
                Log.Error($"{TreeText.PlaceOf(written)}: {name}: {fault.Message}");
            }
        }
    }
}
