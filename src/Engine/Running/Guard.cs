namespace KeepTheLamp.Engine;

/// <summary>Runs callbacks of the game. An exception is logged and doesn't stop the others.</summary>
internal static class Guard
{
    public static void Run(Action callback) => Run(callback, static callback => callback());

    /// <param name="callback">Static, so that calling it a thousand times a second makes no garbage.</param>
    public static void Run<T>(T subject, Action<T> callback) => Run(subject, callback, static (subject, callback) => callback(subject));

    /// <inheritdoc cref="Run{T}"/>
    public static void Run<T, TNews>(T subject, TNews news, Action<T, TNews> callback)
    {
        try
        {
            callback(subject, news);
        }
        catch (Exception fault)
        {
            Log.Exception(fault);
        }
    }

    /// <summary>Calls all listeners, even when one of them throws.</summary>
    public static void Tell<TNews>(Action<TNews>? listeners, TNews news)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners)) Run(news, listener);
    }
}
