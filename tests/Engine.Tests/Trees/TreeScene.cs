namespace KeepTheLamp.Engine.Tests.Trees;

/// <summary>
/// A task whose answers are given by letters, one for each tick (Running, Success, Failure); the last one is repeated. It notes all its
/// callbacks.
/// </summary>
public sealed class Act : TreeTask
{
    public string id = "";
    public string answers = "S";

    private int ticks;

    protected override void OnStart() => TreeScene.Write("+" + id);

    protected override TreeStatus OnUpdate()
    {
        TreeScene.Write(id);
        return answers[Math.Min(ticks++, answers.Length - 1)] switch
        {
            'R' => TreeStatus.Running,
            'S' => TreeStatus.Success,
            'F' => TreeStatus.Failure,
            _ => throw new InvalidOperationException("stumbled"),
        };
    }

    protected override void OnEnd() => TreeScene.Write("-" + id);
}

public sealed class Say : TreeTask
{
    public Shared<string> word;

    protected override TreeStatus OnUpdate()
    {
        TreeScene.Write(word.IsNone ? "nothing" : word.Value!);
        return TreeStatus.Success;
    }
}

public sealed class Report : Decorator
{
    protected override TreeStatus Decorate(TreeStatus status)
    {
        TreeScene.Write(status.ToString());
        return status;
    }
}

public sealed class SwitchOff : TreeTask
{
    protected override TreeStatus OnUpdate()
    {
        Tree.enabled = false;
        return TreeStatus.Success;
    }

    protected override void OnBehaviorComplete() => TreeScene.Write("complete");
}

/// <summary>A scene with one actor that runs the tree "Main", and the notes of its tasks.</summary>
public sealed class TreeScene : IDisposable
{
    private static readonly List<string> diary = [];

    private readonly ContentFixture content;

    public TreeScene(string tasks, params (string, string)[] files)
    {
        World.Reset();
        ComponentTypes.Add(typeof(Act).Assembly);
        content = new ContentFixture(
            [("Main.tree", $"<Tree>{tasks}</Tree>"), ("Actor.xml", """<Object><BehaviorTree tree="Main"/></Object>"""), .. files]);
        Tree = AddActor();
    }

    public HeardLog Log { get; } = new();

    public BehaviorTree Tree { get; }

    public static void Write(string entry) => diary.Add(entry);

    public static BehaviorTree AddActor() => Resources.Load<ObjectTemplate>("Actor")!.Copy<BehaviorTree>();

    /// <summary>Runs some frames of a tenth of a second, and gives what the tasks have noted, with a bar between frames.</summary>
    public static string Play(int frames) => string.Join(" | ", Enumerable.Range(0, frames).Select(_ => During(() => World.Step(0.1f))));

    public static string During(Action deed)
    {
        diary.Clear();
        deed();
        return diary.Count == 0 ? "." : string.Join(' ', diary);
    }

    public void Dispose()
    {
        World.Reset();
        Log.Dispose();
        content.Dispose();
    }
}
