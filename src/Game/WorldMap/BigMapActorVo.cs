namespace KeepTheLamp;

/// <summary>Where the player or a boss is on the world map.</summary>
public sealed class BigMapActorVo : IJsonSerializable
{
    public int x;
    public int y;

    /// <summary>The boss; empty for the player.</summary>
    public string metaID = "";

    /// <summary>How many steps a boss still sleeps.</summary>
    public int bossRemainSleepRoundNum;

    public ActorVo bossVo = new();

    /// <summary>Whether the player has seen the boss arrive in the city.</summary>
    public bool isPlayedShowTimeCG;

    public QBIntVector2 Tile => new(x, y);

    public bool IsLivingBoss => bossVo.blood > 0;

    public void Fields(JsonFields json)
    {
        json.Field("a", ref x);
        json.Field("b", ref y);
        json.Field("c", ref metaID);
        json.Field("d", ref bossRemainSleepRoundNum);
        json.Record("e", bossVo);
        json.Field("f", ref isPlayedShowTimeCG, missing: true);
    }
}
