namespace KeepTheLamp;

/// <summary>Finds ways across tiles: at once, or a little in each frame where the scene has this component.</summary>
public sealed class QBPathFind : Component
{
    private static QBPathFind? instance;

    private readonly List<(QBPathFindAgent Agent, Action<QBPathFindResult> Callback)> searches = [];

    public static QBPathFindResult FindPath(int startX, int startY, int endX, int endY, QBPathFindBasic ground)
    {
        var agent = new QBPathFindAgent(ground, startX, startY, endX, endY);
        while (true)
        {
            if (agent.TickSearch() is { } result) return result;
        }
    }

    public static void FindPath(int startX, int startY, int endX, int endY, QBPathFindBasic ground, Action<QBPathFindResult> found)
    {
        if (instance == null) Log.Error("you should attack QBPathFind to an gameobject and call FindPath after it have been init");
        else instance.searches.Add((new QBPathFindAgent(ground, startX, startY, endX, endY), found));
    }

    protected override void OnCreate() => instance = this;

    protected override void OnFrame()
    {
        if (searches.Count == 0) return;

        // A callback may begin the next search.
        foreach (var search in searches.ToArray())
        {
            if (search.Agent.TickSearch() is not { } result) continue;
            searches.Remove(search);
            search.Callback(result);
        }
    }

    protected override void OnDestroy()
    {
        if (ReferenceEquals(instance, this)) instance = null;
    }
}
