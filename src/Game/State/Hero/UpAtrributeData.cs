namespace KeepTheLamp;

/// <summary>A bonus for a limited time, from something that the hero has eaten.</summary>
public sealed class UpAtrributeData(int tag, int value, float leftTime)
{
    public const int Attack = 1;
    public const int Defence = 2;

    public readonly int tag = tag;
    public readonly int value = value;

    /// <summary>The id of the food.</summary>
    public int food { get; init; }

    /// <summary>The remaining time in seconds.</summary>
    public float leftTime = leftTime;
}
