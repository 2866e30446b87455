namespace KeepTheLamp;

/// <summary>Moves a zombie that is covered by another one to a free place near it.</summary>
public sealed class MakeRoomInCrowd : CrowdTask
{
    private const int LastLane = 2;
    private const float SmallestShuffle = 0.25f;
    private const float LaneWidth = 0.2f;

    private static readonly List<float> heads = [];

    protected override TreeStatus OnUpdate()
    {
        heads.Clear();
        foreach (var other in FindNeighbours()) heads.Add(SeenAt(other, other.Lane));

        var mostRoom = RoomIn(holder.Lane);
        for (var lane = 0f; lane <= LastLane && mostRoom < LaneWidth; lane += SmallestShuffle)
        {
            if (RoomIn(lane) is var room && room > mostRoom) (holder.Lane, mostRoom) = (lane, room);
        }
        return TreeStatus.Success;
    }

    private static float SeenAt(ZombieObjectHolder zombie, float lane) => zombie.Transform.Position.X - zombie.Facing.X * lane * LaneWidth;

    private float RoomIn(float lane)
    {
        var (own, room) = (SeenAt(holder, lane), float.MaxValue);
        foreach (var head in heads) room = Math.Min(room, Math.Abs(head - own));
        return room;
    }
}
