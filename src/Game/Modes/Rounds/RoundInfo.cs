namespace KeepTheLamp;

/// <summary>A city, and its place on the route.</summary>
public sealed class RoundInfo
{
    /// <summary>From 0 on.</summary>
    public int mapId;

    /// <summary>From 1 on.</summary>
    public int roundId;

    public void SetData(int mapId, int roundId)
    {
        this.mapId = mapId;
        this.roundId = roundId;
    }
}
