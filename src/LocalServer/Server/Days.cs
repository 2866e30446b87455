namespace KeepTheLamp.LocalServer;

/// <summary>
/// The server's calendar: the days on which the player was here, by the clock of this machine. None comes twice, however the clock is put.
/// </summary>
internal sealed class Days : Topic
{
    public SortedSet<DateOnly> lived = [];
    public DateOnly current;

    /// <summary>The day as one number, such as 20250131.</summary>
    internal int Stamp
    {
        get
        {
            var date = DateOnly.FromDateTime(Clock.LocalNow);
            if (lived.Add(date)) current = date;
            return current.Year * 10000 + current.Month * 100 + current.Day;
        }
    }
}
