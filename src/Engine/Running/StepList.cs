namespace KeepTheLamp.Engine;

/// <summary>
/// The components that are called in one kind of step. They may be added and removed during it; a new one is called from the next step on.
/// </summary>
internal sealed class StepList(Action<Component> step)
{
    private readonly List<Component?> members = [];
    private readonly Dictionary<Component, int> places = [];
    private bool hasGaps;

    public void Add(Component component)
    {
        // A component that switches itself off and on in a callback is added twice.
        if (places.TryAdd(component, members.Count)) members.Add(component);
    }

    public void Remove(Component component)
    {
        if (!places.Remove(component, out var place)) return;
        members[place] = null;
        hasGaps = true;
    }

    public void Run()
    {
        var count = members.Count;
        for (var i = 0; i < count; i++)
        {
            if (members[i] is { } component) Guard.Run(component, step);
        }
        if (hasGaps) CloseGaps();
    }

    public void Clear()
    {
        members.Clear();
        places.Clear();
    }

    private void CloseGaps()
    {
        hasGaps = false;
        members.RemoveAll(member => member is null);
        for (var i = 0; i < members.Count; i++) places[members[i]!] = i;
    }
}
