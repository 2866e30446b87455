namespace KeepTheLamp;

/// <summary>
/// The world map for path searches. All tiles can be entered, so a path goes diagonally to the row or column of the goal, and then
/// straight.
/// </summary>
public sealed class BigMapPathFindEngine : QBPathFindBasic
{
    public static QBPathFindResult Between(QBIntVector2 from, QBIntVector2 to) =>
        QBPathFind.FindPath(from.x, from.y, to.x, to.y, new BigMapPathFindEngine());

    public override void GetTileProperty(int x, int y, QBPathFindNode start, QBPathFindNode end, out bool isWalkable, out int score) =>
        (isWalkable, score) = (true, (int)(new Vector2(end.x - x, end.y - y).Length() * 100));

    public override TILE_SERACH_TYPE GetTileSerachType() => TILE_SERACH_TYPE.EIGHT_DIRECTION;
}
