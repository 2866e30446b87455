namespace KeepTheLamp.Bench;

internal static class Figures
{
    /// <summary>The middle figure. Unlike the mean, it takes no notice of the odd moment in which the machine was busy.</summary>
    public static T Median<T>(this IEnumerable<T> figures)
    {
        var sorted = figures.Order().ToList();
        return sorted[sorted.Count / 2];
    }
}
