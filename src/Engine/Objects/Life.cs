namespace KeepTheLamp.Engine;

/// <summary>Takes whole trees through their life: parents first, each step over the whole tree before the next one.</summary>
internal static class Life
{
    private static readonly Stack<List<Component>> spareLists = new();

    /// <summary>All <c>OnCreate</c>, then all <c>OnActive</c>.</summary>
    public static void Wake(params ReadOnlySpan<SceneObject> roots)
    {
        var woken = TakeList();
        foreach (var root in roots) AddActive(root, woken);
        foreach (var component in woken) component.Create();
        foreach (var component in woken) component.Activate();
        GiveBack(woken);
    }

    /// <summary>Deactivates all components of a tree that has just become inactive.</summary>
    public static void Rest(SceneObject root)
    {
        var resting = TakeList();
        AddAll(root, resting);
        foreach (var component in resting)
        {
            // One of them may have woken the tree again.
            if (component.SceneObject.IsActive) continue;
            component.Deactivate();
            Routines.StopAll(component);
        }
        GiveBack(resting);
    }

    public static void Doom(SceneObject root)
    {
        root.IsDoomed = true;
        foreach (var component in root.Components) component.Doom();
        foreach (var child in root.Children) Doom(child);
    }

    /// <summary>The last callback; then every reference into the tree turns into null.</summary>
    public static void End(SceneObject root)
    {
        var ended = TakeList();
        AddAll(root, ended);
        foreach (var component in ended) component.End();
        foreach (var component in ended)
        {
            component.IsGone = true;
            component.SceneObject.IsGone = true;
        }
        GiveBack(ended);
    }

    private static void AddActive(SceneObject root, List<Component> list)
    {
        if (!root.IsActiveSelf) return;
        list.AddRange(root.Components);
        for (var i = 0; i < root.Children.Count; i++) AddActive(root.Children[i], list);
    }

    private static void AddAll(SceneObject root, List<Component> list)
    {
        list.AddRange(root.Components);
        for (var i = 0; i < root.Children.Count; i++) AddAll(root.Children[i], list);
    }

    // Callbacks can wake and end other trees meanwhile, so each call needs a list of its own.
    private static List<Component> TakeList() => spareLists.TryPop(out var list) ? list : [];

    private static void GiveBack(List<Component> list)
    {
        list.Clear();
        spareLists.Push(list);
    }
}
