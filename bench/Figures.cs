namespace KeepTheLamp.Bench;

internal static class Figures
{
    /// <summary>Unlike the mean, it takes no notice of the odd moment in which the machine was busy with something else.</summary>
    public static T Median<T>(this IEnumerable<T> figures)
    {
        var sorted = figures.Order().ToList();
        return sorted[sorted.Count / 2];
    }
}
