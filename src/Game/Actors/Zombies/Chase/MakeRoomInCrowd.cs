namespace KeepTheLamp;

/// <summary>
/// The dead pass through each other, and are drawn in three lanes, each a little behind the one before. One whose head is
/// hidden by another shuffles to where there is the most room, be it between two lanes.
/// </summary>
public sealed class MakeRoomInCrowd : ActorTask<ZombieObjectHolder>
{
    /// <summary>The animator's parameter.</summary>
    public const string Lane = "lane";

    private const int LastLane = 2;
    private const float SmallestShuffle = 0.25f;
    private const float LaneWidth = 0.2f;
    private const float ShuffleSeconds = 0.3f;

    private static readonly List<Collider> around = [];
    private static readonly List<float> heads = [];

    private Animator animator;

    protected override void OnAwake()
    {
        base.OnAwake();
        animator = GetComponent<Animator>()!;
    }

    protected override TreeStatus OnUpdate()
    {
        FindHeads();
        var now = LaneOf(holder);
        var (best, mostRoom) = (now, RoomIn(now));
        for (var lane = 0f; lane <= LastLane && mostRoom < LaneWidth; lane += SmallestShuffle)
        {
            if (RoomIn(lane) is var room && room > mostRoom) (best, mostRoom) = (lane, room);
        }
        if (best != now) Shuffle(best);
        return TreeStatus.Success;
    }

    /// <summary>One that is on its way counts as there, or two would make for the same gap.</summary>
    private static float LaneOf(ZombieObjectHolder zombie) => zombie.ChosenLane ?? zombie.GetComponent<Animator>()!.GetFloat(Lane);

    private static float SeenAt(ZombieObjectHolder zombie, float lane) => zombie.Transform.Position.X - zombie.Facing.X * lane * LaneWidth;

    private void FindHeads()
    {
        heads.Clear();
        Physics.FindAt(Transform.Position, 1 << SceneObject.Layer, around);
        foreach (var body in around)
        {
            var other = body.GetComponent<ZombieObjectHolder>();
            if (other != null && other != holder && !other.IsMoveActorBySpeed)
                heads.Add(SeenAt(other, LaneOf(other)));
        }
    }

    private float RoomIn(float lane)
    {
        var (own, room) = (SeenAt(holder, lane), float.MaxValue);
        foreach (var head in heads) room = Math.Min(room, Math.Abs(head - own));
        return room;
    }

    private void Shuffle(float lane)
    {
        holder.ChosenLane = lane;
        animator.KillTweens();
        animator.TweenValue(() => animator.GetFloat(Lane), between => animator.SetFloat(Lane, between), lane, ShuffleSeconds);
    }
}
