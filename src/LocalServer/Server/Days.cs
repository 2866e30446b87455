namespace KeepTheLamp.LocalServer;

/// <summary>The server's calendar. It follows the clock of this machine, but no day comes twice when that is put back.</summary>
internal sealed class Days : Topic
{
    /// <summary>In days. If the clock goes back further than this, it was wrong before, and the calendar goes back too.</summary>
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
