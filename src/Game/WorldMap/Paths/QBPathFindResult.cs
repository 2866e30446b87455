namespace KeepTheLamp;

/// <summary>The path that a search has found.</summary>
/// <param name="paths">All tiles from the start to the goal, both included; empty if there is no way.</param>
public sealed record QBPathFindResult(QBIntVector2[] paths)
{
    public bool isHavePath => paths.Length > 0;

    /// <summary>The number of steps; -1 if there is no way.</summary>
    public int Steps => paths.Length - 1;

    public override string ToString() =>
        $"IsHavePath: {isHavePath}\n" + string.Concat(paths.Select((tile, i) => $"Step {i}:   ( {tile.x} , {tile.y} )\n"));
}
