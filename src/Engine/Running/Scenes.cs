namespace KeepTheLamp.Engine;

/// <summary>A scene that is about to replace the running one.</summary>
public sealed class SceneLoad
{
    internal SceneLoad(string name)
    {
        Name = name;
        // The game clears up one frame after it asked for a scene. The new objects must not be made before that.
        Frame = Time.FrameCount + 1;
    }

    public string Name { get; }

    /// <summary>0 to 1.</summary>
    public float Progress => IsDone ? 1 : Time.FrameCount >= Frame ? 0.9f : 0;

    public bool IsDone { get; internal set; }

    /// <summary>While this is true, the running scene stays.</summary>
    public bool IsHeld { get; set; }

    internal int Frame { get; }
}

/// <summary>The running scene, and the change to the next one.</summary>
public static class Scenes
{
    private static readonly List<SceneObject> roots = [];
    private static readonly HashSet<SceneObject> kept = [];
    private static SceneLoad? next;

    /// <summary>Sent after each change of scene, when all objects of the new one are active.</summary>
    public static readonly Signal<string> Loaded = new();

    /// <summary>Sent when a scene is gone, before the first object of the next one is made.</summary>
    public static readonly Signal<string> Unloaded = new();

    /// <summary>The name of the running scene.</summary>
    public static string Current { get; private set; } = "";

    public static IReadOnlyList<SceneObject> Roots => roots;

    /// <summary>
    /// Changes the scene at the end of the next frame. The old scene is gone entirely before the first object of the new one is made.
    /// </summary>
    public static SceneLoad Load(string name) => next = new SceneLoad(name);

    /// <summary>Keeps an object, with its topmost parent and all below that, when the scene changes.</summary>
    public static void Keep(SceneObject sceneObject)
    {
        while (sceneObject.Parent is { } parent) sceneObject = parent;
        kept.Add(sceneObject);
    }

    /// <summary>
    /// A list to be used for search after search. It is emptied with each scene, since the last finds would else keep the scene in memory.
    /// </summary>
    public static List<T> ScratchList<T>()
    {
        List<T> list = [];
        Unloaded.Add(_ => list.Clear());
        return list;
    }

    internal static void AddRoot(SceneObject root) => roots.Add(root);

    internal static void RemoveRoot(SceneObject root)
    {
        roots.Remove(root);
        kept.Remove(root);
    }

    internal static void ActivateDue()
    {
        if (next == null || next.IsHeld || Time.FrameCount < next.Frame) return;
        var load = next;
        next = null;

        Gestures.Forget();
        Clear(keptToo: false);
        if (Current != "") Guard.Tell(Unloaded.Listeners, Current);
        Current = load.Name;
        var objects = ReadScene(load.Name);
        foreach (var root in objects) root.BringToLife(null);
        Life.Wake(objects);
        load.IsDone = true;
        Guard.Tell(Loaded.Listeners, load.Name);
    }

    internal static void Reset()
    {
        Clear(keptToo: true);
        next = null;
        kept.Clear();
        Current = "";
    }

    private static void Clear(bool keptToo)
    {
        // Objects that are made while others are destroyed go too, but only for ten rounds: two that make each other anew would never end.
        for (var round = 0; round < 10; round++)
        {
            var gone = roots.FindAll(root => keptToo || !kept.Contains(root));
            if (gone.Count == 0) return;
            foreach (var root in gone) root.Destroy();
            World.RemoveDestroyed();
            foreach (var root in gone) root.FallApart();
        }
    }

    private static SceneObject[] ReadScene(string name)
    {
        if (Resources.ReadText("Scenes/" + name, ".xml") is { } text) return ObjectReader.ReadScene($"Scenes/{name}.xml", text);

        Log.Error($"There is no scene \"{name}\".");
        return [];
    }
}
