namespace KeepTheLamp.Engine;

/// <summary>
/// A grid full of tiles, of which any can be erased. Cell (0, 0) has its lower left corner where the object is. A tile keeps
/// the size of its picture, so one that is larger than a cell lies over its neighbours.
/// </summary>
public sealed class TileMap : SceneGraphic
{
    public int columns;
    public int rows;

    /// <summary>In units.</summary>
    public float cellSize = 1;

    /// <summary>Each cell shows one of these, always the same.</summary>
    public Picture[] tiles = [];

    private readonly HashSet<(int X, int Y)> erased = [];

    public bool HasTile(int x, int y) => x >= 0 && x < columns && y >= 0 && y < rows && !erased.Contains((x, y));

    /// <summary>Seen in the next picture. Harmless outside the grid, or for a second time.</summary>
    public void Erase(int x, int y) => erased.Add((x, y));

    protected internal override void Draw(Painter painter, Color tint)
    {
        if (tiles.Length == 0) return;
        var place = Matrix3x2.CreateScale(Sprite.UnitsPerPixel) * Transform.ToWorld;
        for (var y = rows - 1; y >= 0; y--)
        for (var x = 0; x < columns; x++)
        {
            if (!HasTile(x, y)) continue;
            var tile = TileAt(x, y);
            var middle = new Vector2(x + 0.5f, y + 0.5f) * (cellSize / Sprite.UnitsPerPixel);
            painter.Draw(tile, new Area(middle - tile.Pivot * tile.Size, tile.Size), place, tint, material);
        }
    }

    // Two large primes scatter the pictures, so that the eye finds no pattern.
    private Picture TileAt(int x, int y) => tiles[((uint)(x * 73856093 ^ y * 19349663) >> 8) % tiles.Length];
}
