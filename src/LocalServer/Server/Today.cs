namespace KeepTheLamp.LocalServer;

/// <summary>The day on this machine's calendar as one number, such as 20250131.</summary>
internal static class Today
{
    public static int Stamp
    {
        get
        {
            var now = Clock.LocalNow;
            return now.Year * 10000 + now.Month * 100 + now.Day;
        }
    }
}
