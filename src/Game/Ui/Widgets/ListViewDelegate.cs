namespace KeepTheLamp;

/// <summary>What a <see cref="ListView"/> shows.</summary>
public interface ListViewDelegate
{
    /// <summary>With the gap to the next one. In a grid all are of one width.</summary>
    Vector2 CellSizeByIndex(int index);

    int CellCount();

    /// <param name="cell">One that has served before and is to be filled anew, or none: then a new one is wanted.</param>
    /// <returns>None leaves a gap.</returns>
    RectTransform? CellAtIndex(RectTransform? cell, int index);

    /// <summary>Before cells are placed.</summary>
    void StartUpdate() { }
}
