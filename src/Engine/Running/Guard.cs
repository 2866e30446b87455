namespace KeepTheLamp.Engine;

/// <summary>One faulty callback is logged and must not stop the others.</summary>
internal static class Guard
{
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
