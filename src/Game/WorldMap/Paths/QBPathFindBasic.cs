namespace KeepTheLamp;

/// <summary>
/// Tells a path search which tiles can be entered. It must have an outer border, or make every goal reachable: else a search never ends.
/// </summary>
public class QBPathFindBasic
{
    public enum TILE_SERACH_TYPE
    {
        FOUR_DIRECTION = 0,
        EIGHT_DIRECTION = 1,

        /// <summary>In eight directions, but never across the corner of a tile that can't be entered.</summary>
        EIGHT_DIRECTION_FIX_CORNER = 2,
    }

    /// <param name="score">The tile with the lowest is tried next.</param>
    public virtual void GetTileProperty(int x, int y, QBPathFindNode start, QBPathFindNode end, out bool isWalkable, out int score) =>
        (isWalkable, score) = (true, 1);

    public virtual bool isTileWalkable(int x, int y) => true;

    public virtual TILE_SERACH_TYPE GetTileSerachType() => TILE_SERACH_TYPE.EIGHT_DIRECTION_FIX_CORNER;
}
