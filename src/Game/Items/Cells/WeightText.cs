namespace KeepTheLamp;

/// <summary>Writes weights for the player.</summary>
public static class WeightText
{
    public static string Of(int weight) => Invariant($"{Tools.Instance.GetWeightByScale(weight)}kg");

    /// <summary>The carried weight and its limit. Too much weight is red.</summary>
    public static string Of(int carried, int limit)
    {
        var shown = Invariant($"{Tools.Instance.GetWeightByScale(carried)}");
        return (carried > limit ? $"<color=red>{shown}</color>/" : shown + "/") + Of(limit);
    }
}
