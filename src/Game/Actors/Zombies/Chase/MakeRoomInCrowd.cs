namespace KeepTheLamp;

/// <summary>
/// The dead pass through each other, and are drawn in three lanes, each a little behind the one before. One whose head is
/// hidden by another shuffles into the lane with the most room.
/// </summary>
public sealed class MakeRoomInCrowd : SightTask
{
    /// <summary>The animator's parameter.</summary>
    public const string Lane = "lane";

    private const int Lanes = 3;
    private const float LaneWidth = 0.2f;
    private const float ShuffleSeconds = 0.3f;

    private Animator animator;

    protected override void OnAwake()
    {
        base.OnAwake();
        animator = GetComponent<Animator>()!;
    }

    protected override TreeStatus OnUpdate()
    {
        var now = animator.GetFloat(Lane);
        var (best, mostRoom) = (now, RoomIn(now));
        for (var lane = 0; lane < Lanes && mostRoom < LaneWidth; lane++)
        {
            if (RoomIn(lane) is var room && room > mostRoom) (best, mostRoom) = (lane, room);
        }
        if (best != now) Shuffle(best);
        return TreeStatus.Success;
    }

    private static float SeenAt(ZombieObjectHolder zombie, float lane) => zombie.Transform.Position.X - zombie.Facing.X * lane * LaneWidth;

    private float RoomIn(float lane)
    {
        var room = float.MaxValue;
        // A look of no length meets all whose bodies overlap its middle.
        foreach (var hit in Look(1, range: 0, 1 << SceneObject.Layer, height: 1))
        {
            var other = hit.Part.GetComponent<ZombieObjectHolder>();
            if (other == null || other == holder || other.IsMoveActorBySpeed) continue;
            room = Math.Min(room, Math.Abs(SeenAt(other, other.GetComponent<Animator>()!.GetFloat(Lane)) - SeenAt(holder, lane)));
        }
        return room;
    }

    private void Shuffle(float lane)
    {
        animator.KillTweens();
        animator.TweenValue(() => animator.GetFloat(Lane), between => animator.SetFloat(Lane, between), lane, ShuffleSeconds);
    }
}
