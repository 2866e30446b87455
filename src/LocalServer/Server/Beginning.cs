namespace KeepTheLamp.LocalServer;

/// <summary>
/// Tells how long ago something began, though the clock may be wrong. If the clock shows an earlier time than at the beginning, it is
/// behind now, or it was ahead then, and nobody can tell which. So the time is counted on from there, until the clock is put right.
/// </summary>
internal sealed class Beginning
{
    /// <summary>
    /// The moments from which time is counted, each with the age at that moment. The earliest is in use; the clock hasn't come back to the
    /// others. If something began on 10 May and the clock then falls back to 1 January, both days are here, with an age of 0.
    /// </summary>
    public SortedDictionary<DateTime, TimeSpan> counts = [];
    public DateTime lastAsked;

    /// <param name="noted">What the clock showed at the beginning.</param>
    internal TimeSpan Age(DateTime now, DateTime noted)
    {
        if (counts.Count == 0) counts[lastAsked = noted] = TimeSpan.Zero;

        var (start, before) = counts.First();
        var counted = lastAsked - start;
        lastAsked = now;
        if (now < start) return counts[now] = before + counted;

        // A clock that was behind jumps when it is put right. One that has gone all the way by itself is right, and was ahead before.
        // The day more is for a midnight in between.
        var right = counts.Keys.LastOrDefault(time => time > start && time <= now && now - time + TimeSpan.FromDays(1) >= counted, start);
        foreach (var past in counts.Keys.Where(time => time <= now && time != right).ToList()) counts.Remove(past);
        return counts[right] + (now - right);
    }
}
