namespace KeepTheLamp;

/// <summary>Weights as the player reads them.</summary>
public static class WeightText
{
    public static string Of(int weight) => Invariant($"{Tools.Instance.GetWeightByScale(weight)}kg");

    /// <summary>Red where it is too much.</summary>
    public static string Of(int carried, int limit)
    {
        var shown = Invariant($"{Tools.Instance.GetWeightByScale(carried)}");
        return (carried > limit ? $"<color=red>{shown}</color>/" : shown + "/") + Of(limit);
    }
}
