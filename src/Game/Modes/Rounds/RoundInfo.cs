namespace KeepTheLamp;

/// <summary>A city with its place on the route.</summary>
public sealed class RoundInfo
{
    /// <summary>The number of the city, from 0 on.</summary>
    public int mapId;

    /// <summary>The number of the round, from 1 on.</summary>
    public int roundId;

    public void SetData(int mapId, int roundId)
    {
        this.mapId = mapId;
        this.roundId = roundId;
    }
}
