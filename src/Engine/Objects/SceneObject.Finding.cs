namespace KeepTheLamp.Engine;

// How objects and components are found, from anywhere or from one object on.
public sealed partial class SceneObject
{
    /// <summary>The first active object of this name or path ("Canvas/NetworkLoading") in the running scene.</summary>
    public static SceneObject? FindActive(string path)
    {
        foreach (var root in Scenes.Roots)
        {
            if (root.FindActiveBelow(path) is { } found) return found;
        }
        return null;
    }

    /// <summary>All active components of a class or interface in the running scene.</summary>
    public static List<T> FindAll<T>() where T : class
    {
        var found = new List<T>();
        foreach (var root in Scenes.Roots)
        {
            if (root.IsActive) root.Gather(found, inactiveToo: false);
        }
        return found;
    }

    /// <summary>A child by name or path ("Top/WeightTF"), inactive ones included.</summary>
    public SceneObject? Find(string path) => Find(path.AsSpan());

    /// <summary>The first component of this class or interface.</summary>
    public T? GetComponent<T>() where T : class
    {
        foreach (var component in components)
        {
            if (component is T wanted) return wanted;
        }
        return null;
    }

    public Component? GetComponent(Type type) => components.Find(type.IsInstanceOfType);

    /// <summary>On this object or the nearest one above it.</summary>
    public T? GetComponentAbove<T>() where T : class
    {
        for (var at = this; at is not null; at = at.Parent)
        {
            if (at.GetComponent<T>() is { } wanted) return wanted;
        }
        return null;
    }

    /// <summary>On this object or the first one below it, in the order of the tree.</summary>
    public T? GetComponentBelow<T>(bool inactiveToo = false) where T : class
    {
        if (!inactiveToo && IsLive && !IsActive) return null;
        if (GetComponent<T>() is { } own) return own;
        foreach (var child in children)
        {
            if (child.GetComponentBelow<T>(inactiveToo) is { } wanted) return wanted;
        }
        return null;
    }

    /// <summary>On this object and all below it, in the order of the tree.</summary>
    public List<T> GetComponentsBelow<T>(bool inactiveToo = false) where T : class
    {
        var found = new List<T>();
        if (inactiveToo || !IsLive || IsActive) Gather(found, inactiveToo);
        return found;
    }

    private SceneObject? Find(ReadOnlySpan<char> path)
    {
        var at = this;
        foreach (var name in path.Split('/'))
        {
            at = at.Child(path[name]);
            if (at is null) return null;
        }
        return at;
    }

    private SceneObject? Child(ReadOnlySpan<char> name)
    {
        foreach (var child in children)
        {
            if (name.SequenceEqual(child.Name)) return child;
        }
        return null;
    }

    private SceneObject? FindActiveBelow(ReadOnlySpan<char> path)
    {
        if (!IsActiveSelf) return null;
        if (path.SequenceEqual(Name)) return this;
        if (path.StartsWith(Name) && path[Name.Length] == '/' && Find(path[(Name.Length + 1)..]) is { IsActive: true } byPath)
            return byPath;

        foreach (var child in children)
        {
            if (child.FindActiveBelow(path) is { } found) return found;
        }
        return null;
    }

    private void Gather<T>(List<T> found, bool inactiveToo) where T : class
    {
        foreach (var component in components)
        {
            if (component is T wanted) found.Add(wanted);
        }
        foreach (var child in children)
        {
            if (inactiveToo || child.IsActiveSelf) child.Gather(found, inactiveToo);
        }
    }
}
