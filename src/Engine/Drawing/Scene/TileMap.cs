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

    /// <summary>Removes a tile. Nothing happens outside the grid, or when the tile is gone already.</summary>
    public void Erase(int x, int y) => erased.Add((x, y));

    protected internal override void Draw(Painter painter, Color tint)
    {
        if (tiles.Length == 0) return;
        var place = Matrix3x2.CreateScale(Sprite.UnitsPerPixel) * Transform.ToWorld;
        var (first, last) = CellsNear(painter.Surroundings);
        for (var y = (int)last.Y; y >= (int)first.Y; y--)
        for (var x = (int)first.X; x <= (int)last.X; x++)
        {
            if (!HasTile(x, y)) continue;
            var tile = TileAt(x, y);
            var middle = new Vector2(x + 0.5f, y + 0.5f) * (cellSize / Sprite.UnitsPerPixel);
            painter.Draw(tile, new Area(middle - tile.Pivot * tile.Size, tile.Size), place, tint, material);
        }
    }

    /// <summary>The lower left and upper right of the cells whose tiles may reach into a part of the world.</summary>
    private (Vector2 First, Vector2 Last) CellsNear(Area view)
    {
        var reach = Vector2.Zero;
        foreach (var tile in tiles) reach = Vector2.Max(reach, tile.Size * Sprite.UnitsPerPixel);
        Matrix3x2.Invert(Transform.ToWorld, out var toLocal);
        var (min, max) = PixelBox.Around(view, toLocal);
        return (Vector2.Max((min - reach) / cellSize, Vector2.Zero),
            Vector2.Min((max + reach) / cellSize, new Vector2(columns - 1, rows - 1)));
    }

    // Two large primes scatter the pictures, so that the eye finds no pattern.
    private Picture TileAt(int x, int y) => tiles[((uint)(x * 73856093 ^ y * 19349663) >> 8) % tiles.Length];
}
