namespace KeepTheLamp.LocalServer;

/// <summary>The server's calendar. It follows this machine's, but no day comes twice, wherever the clock is put.</summary>
internal sealed class Days : Topic
{
    /// <summary>A clock that goes back further than this was wrong before, and the player shouldn't wait for it to catch up.</summary>
    private const int LongestWait = 7;

    public SortedSet<DateOnly> lived = [];
    public DateOnly current;

    /// <summary>The day as one number, such as 20250131.</summary>
    internal int Stamp
    {
        get
        {
            var date = DateOnly.FromDateTime(Clock.LocalNow);
            if (IsNew(date, lived)) lived.Add(current = date);
            return current.Year * 10000 + current.Month * 100 + current.Day;
        }
    }

    internal static bool IsNew(DateOnly date, SortedSet<DateOnly> past) => past.GetViewBetween(date, date.AddDays(LongestWait)).Count == 0;
}
