namespace KeepTheLamp.Engine;

/// <summary>Finds the components that handle an event of the UI, such as a click, and calls them.</summary>
internal static class Listeners
{
    /// <summary>The object itself or the nearest one above it with an active component that listens.</summary>
    public static SceneObject? Nearest<T>(SceneObject? target) where T : class
    {
        for (var at = target; at is not null; at = at.Parent)
        {
            if (at.GetComponent<T>() is Component { IsActive: true }) return at;
        }
        return null;
    }

    /// <summary>Calls all components of the object that handle the event, even when one of them throws.</summary>
    public static void Tell<T, TNews>(SceneObject? listener, TNews news, Action<T, TNews> tell) where T : class
    {
        if (listener == null || listener.IsDoomed) return;
        // A listener may add or remove components while it is told.
        for (var i = 0; i < listener.Components.Count; i++)
        {
            if (listener.Components[i] is T part) Guard.Run(part, news, tell);
        }
    }
}
