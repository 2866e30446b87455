namespace KeepTheLamp;

// Zombies pass through each other. They are drawn in three lanes, each a little behind the one before, so that a crowd can be seen.
public partial class ZombieObjectHolder
{
    /// <summary>The parameter of the animator for the lane, from 0 to 2.</summary>
    public const string LaneParameter = "lane";

    private const float LanesPerSecond = 5;

    private float? shufflesTo;

    /// <summary>
    /// The lane. The zombie needs a moment to get there, but this value changes at once, so that no other one takes the same place.
    /// </summary>
    public float Lane
    {
        get => shufflesTo ?? GetComponent<Animator>()!.GetFloat(LaneParameter);
        set => shufflesTo = value;
    }

    /// <summary>When <see cref="TakeTurnInCrowd"/> last allowed an attack of this zombie.</summary>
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
