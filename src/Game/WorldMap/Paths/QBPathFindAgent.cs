using static KeepTheLamp.QBPathFindBasic;

namespace KeepTheLamp;

/// <summary>One search for a path. It always goes on from the tile with the best score, so the path isn't always the shortest.</summary>
public sealed class QBPathFindAgent(QBPathFindBasic ground, int startX, int startY, int endX, int endY)
{
    public const int EACH_TICK_SEARCH_NODE_NUM = 50;

    private static readonly (int X, int Y)[] straight = [(1, 0), (-1, 0), (0, 1), (0, -1)];
    private static readonly (int X, int Y)[] diagonal = [(1, 1), (1, -1), (-1, -1), (-1, 1)];

    private readonly QBPathFindNode start = new(startX, startY);
    private readonly QBPathFindNode end = new(endX, endY);
    private readonly PriorityQueue<QBPathFindNode, int> open = new();
    private readonly HashSet<(int X, int Y)> seen = [(startX, startY)];
    private QBPathFindNode? current = new(startX, startY);

    /// <returns>Null while the search isn't over.</returns>
    public QBPathFindResult? TickSearch()
    {
        if (!ground.isTileWalkable(start.x, start.y) || !ground.isTileWalkable(end.x, end.y)) return new([]);

        for (var i = 0; i < EACH_TICK_SEARCH_NODE_NUM && current != null; i++)
        {
            if (current.x == end.x && current.y == end.y) return WayTo(current);
            LookAround(current);
            open.TryDequeue(out current, out _);
        }
        return current == null ? new([]) : null;
    }

    private void LookAround(QBPathFindNode from)
    {
        foreach (var (x, y) in straight) LookAt(from.x + x, from.y + y, from);

        var type = ground.GetTileSerachType();
        if (type == TILE_SERACH_TYPE.FOUR_DIRECTION) return;
        foreach (var (x, y) in diagonal)
        {
            var mayPass = type == TILE_SERACH_TYPE.EIGHT_DIRECTION
                || (ground.isTileWalkable(from.x + x, from.y) && ground.isTileWalkable(from.x, from.y + y));
            if (mayPass) LookAt(from.x + x, from.y + y, from);
        }
    }

    private void LookAt(int x, int y, QBPathFindNode from)
    {
        if (!seen.Add((x, y))) return;

        ground.GetTileProperty(x, y, start, end, out var isWalkable, out var score);
        if (isWalkable) open.Enqueue(new QBPathFindNode(x, y, from), score);
    }

    private static QBPathFindResult WayTo(QBPathFindNode goal)
    {
        var tiles = new Stack<QBIntVector2>();
        for (var node = goal; node != null; node = node.parent) tiles.Push(new QBIntVector2(node.x, node.y));
        return new([.. tiles]);
    }
}
