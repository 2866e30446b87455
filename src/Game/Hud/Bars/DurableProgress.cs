namespace KeepTheLamp;

/// <summary>A bar that goes from green over yellow to red as something is used up.</summary>
public sealed class DurableProgress : QBProgress
{
    public const float RED_PERCENT = 0.3f;
    public const float YELLOW_PERCENT = 0.5f;

    public static readonly Color GREEN_COLOR = new(150 / 255f, 1, 0);
    public static readonly Color YELLOW_COLOR = new(1, 138 / 255f, 0);
    public static readonly Color RED_COLOR = new(1, 0, 0);

    public static Color ColorOf(float share) => share <= RED_PERCENT ? RED_COLOR : share <= YELLOW_PERCENT ? YELLOW_COLOR : GREEN_COLOR;

    protected override void OnProgressValueChange() => progress!.color = ColorOf(progress.fillAmount);
}
