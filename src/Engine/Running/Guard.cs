namespace KeepTheLamp.Engine;

/// <summary>One faulty callback is logged and must not stop the others.</summary>
internal static class Guard
{
    /// <param name="callback">Static, so that calling it a thousand times a second makes no garbage.</param>
    public static void Run(Component component, Action<Component> callback)
    {
        try
        {
            callback(component);
        }
        catch (Exception fault)
        {
            Log.Exception(fault);
        }
    }

    public static void Run(Action callback)
    {
        try
        {
            callback();
        }
        catch (Exception fault)
        {
            Log.Exception(fault);
        }
    }
}
