namespace KeepTheLamp;

/// <summary>How the power of the story's hero is worked out, which is compared with the power that a place advises.</summary>
public sealed class GSConfig : TableReader<GSConfig>
{
    public GSInfo[] GS = [];

    public void Initialize(string json) => Read("GS", json);

    /// <summary>The power of the hero with his best weapon and all that he wears.</summary>
    public int FightPower(int level, IEnumerable<BagEquipBase> weapons, IEnumerable<BagEquipBase> clothes) =>
        GS[0].Rate(quality: 1, level - 1, stars: 0)
            + weapons.Select(one => one.fight).DefaultIfEmpty().Max() + clothes.Sum(one => one.fight);

    /// <param name="id">1 the hero, 2 weapons, 3 what is worn, 4 back-packs.</param>
    public GSInfo? GetGSInfoById(int id) => GS.ElementAtOrDefault(id - 1);
}

public sealed class GSInfo
{
    public short ID;
    public int BasicValue;

    /// <summary>One factor a quality level, from level 1.</summary>
    public float[] QualityParam = [];

    public float LevelParam;
    public float StarParam;

    /// <param name="quality">Counts from 1.</param>
    public int Rate(int quality, int level, int stars) =>
        Utile.RoundToInt(BasicValue * (QualityParam[quality - 1] + 1 + level * LevelParam + stars * StarParam));
}
