namespace KeepTheLamp;

/// <summary>
/// The dead pass through each other, and are drawn in three lanes, each a little behind the one before. One whose head is
/// hidden by another shuffles into the lane with the most room.
/// </summary>
public sealed class MakeRoomInCrowd : ActorTask<ZombieObjectHolder>
{
    /// <summary>The animator's parameter.</summary>
    public const string Lane = "lane";

    private const int Lanes = 3;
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

    private void FindHeads()
    {
        heads.Clear();
        Physics.FindAt(Transform.Position, 1 << SceneObject.Layer, around);
        foreach (var body in around)
        {
            var other = body.GetComponent<ZombieObjectHolder>();
            if (other != null && other != holder && !other.IsMoveActorBySpeed)
                heads.Add(SeenAt(other, other.GetComponent<Animator>()!.GetFloat(Lane)));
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
        animator.KillTweens();
        animator.TweenValue(() => animator.GetFloat(Lane), between => animator.SetFloat(Lane, between), lane, ShuffleSeconds);
    }
}
