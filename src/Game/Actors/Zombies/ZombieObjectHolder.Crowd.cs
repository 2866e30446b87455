namespace KeepTheLamp;

// The dead pass through each other, and are drawn in three lanes, each a little behind the one before.
public partial class ZombieObjectHolder
{
    /// <summary>The animator's parameter, from 0 to 2.</summary>
    public const string LaneParameter = "lane";

    private const float LanesPerSecond = 5;

    private float? shufflesTo;

    /// <summary>It takes a moment to get there, but counts as there at once, or two would make for the same gap.</summary>
    public float Lane
    {
        get => shufflesTo ?? GetComponent<Animator>()!.GetFloat(LaneParameter);
        set => shufflesTo = value;
    }

    /// <summary>When <see cref="TakeTurnInCrowd"/> last let it wind up.</summary>
    public double TookTurnAt { get; set; } = double.MinValue;

    protected override void OnFrame()
    {
        if (shufflesTo is not { } goal) return;

        var animator = GetComponent<Animator>()!;
        var (now, step) = (animator.GetFloat(LaneParameter), LanesPerSecond * Time.Delta);
        var next = Math.Clamp(goal, now - step, now + step);
        animator.SetFloat(LaneParameter, next);
        if (next == goal) shufflesTo = null;
    }
}
