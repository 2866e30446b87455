namespace KeepTheLamp;

/// <param name="paths">From the start to the goal, both included; empty where there is no way.</param>
public sealed record QBPathFindResult(QBIntVector2[] paths)
{
    public bool isHavePath => paths.Length > 0;

    /// <summary>-1 where there is no way.</summary>
    public int Steps => paths.Length - 1;

    public override string ToString() =>
        $"IsHavePath: {isHavePath}\n" + string.Concat(paths.Select((tile, i) => $"Step {i}:   ( {tile.x} , {tile.y} )\n"));
}
