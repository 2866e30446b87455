namespace KeepTheLamp;

/// <summary>What the hero has eaten makes him stronger for a while.</summary>
public sealed class UpAtrributeData(int tag, int value, float leftTime)
{
    public const int Attack = 1;
    public const int Defence = 2;

    public readonly int tag = tag;
    public readonly int value = value;

    /// <summary>In seconds.</summary>
    public float leftTime = leftTime;
}
