namespace KeepTheLamp;

/// <summary>Gives a <see cref="ListView"/> its entries.</summary>
public interface ListViewDelegate
{
    /// <summary>The size of an entry with the gap after it. In a grid all have the same width.</summary>
    Vector2 CellSizeByIndex(int index);

    int CellCount();

    /// <param name="cell">A used cell that is to be filled again; null if a new one has to be made.</param>
    /// <returns>The cell; null leaves a gap.</returns>
    RectTransform? CellAtIndex(RectTransform? cell, int index);

    /// <summary>Called before the cells are placed.</summary>
    void StartUpdate() { }
}
