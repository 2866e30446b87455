namespace KeepTheLamp.Engine;

/// <summary>Puts its children into rows, all of the same size, from the upper left.</summary>
public sealed class GridLayout : LayoutGroup
{
    public Vector2 cellSize = new(88);
    public Vector2 spacing = new(8);

    /// <summary>0 puts as many into a row as there is room for.</summary>
    public int fixedColumns;

    protected override Vector2 ContentSize
    {
        get
        {
            var count = CountActiveChildren();
            var columns = Math.Min(Columns, count);
            var rows = columns == 0 ? 0 : (count + columns - 1) / columns;
            return Vector2.Max(Vector2.Zero, new Vector2(columns, rows) * (cellSize + spacing) - spacing);
        }
    }

    private int Columns => fixedColumns > 0 ? fixedColumns : Math.Max(1, (int)((Room.X + spacing.X + 0.01f) / (cellSize.X + spacing.X)));

    internal override void PlaceChildren()
    {
        var (begin, columns, index) = (Begin(ContentSize), Columns, 0);
        for (var i = 0; i < SceneObject.Children.Count; i++)
        {
            var child = SceneObject.Children[i];
            if (!child.IsActiveSelf) continue;
            child.Rect.Size = cellSize;
            Place(child, begin + new Vector2(index % columns, index / columns) * (cellSize + spacing));
            index++;
        }
    }
}
