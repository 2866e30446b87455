namespace KeepTheLamp;

/// <summary>Rebuilding the weapons of the survival game: how often, at what price, and what it improves.</summary>
public sealed class ReformConfig : TableReader<ReformConfig>
{
    public ArmsReformInfo[] Arms = [];

    private readonly Dictionary<string, ArmsReformInfo> reformsByWeapon = [];

    public void Initialize(string json)
    {
        Read("ReformConfig", json);
        foreach (var row in Arms) reformsByWeapon.TryAdd(row.ID, row);
    }

    public ArmsReformInfo? GetArmReformInfoByMetaId(string id) => reformsByWeapon.GetValueOrDefault(id);

    public float GetWeaponAttackMultiple(string id, int reformLv) => AtLevel(GetArmReformInfoByMetaId(id)?.ATK, reformLv);

    public float GetWeaponRangeMultiple(string id, int reformLv) => AtLevel(GetArmReformInfoByMetaId(id)?.Range, reformLv);

    public float GetWeaponCriticalMultiple(string id, int reformLv) => AtLevel(GetArmReformInfoByMetaId(id)?.Critical, reformLv);

    private static float AtLevel(float[]? multiples, int reformLv) =>
        multiples is not { Length: > 0 } || reformLv < 1 ? 1 : multiples[Math.Min(reformLv, multiples.Length) - 1];
}

/// <summary>The rebuilding of one weapon. Its lists have one entry for each time.</summary>
public sealed class ArmsReformInfo
{
    public string ID = "";
    /// <summary>The frame of its picture, from 1 (plain) to 6.</summary>
    public int quality;
    /// <summary>How often it can be rebuilt.</summary>
    public int time;
    public string[] name { get => Array.ConvertAll(field, Phrases.Say); set; } = [];
    public MetaCombineInfo[] makeId1 = [];
    public MetaCombineInfo[] makeId2 = [];
    public float[] Range = [];
    public float[] ATK = [];
    public float[] Critical = [];
    /// <summary>The object templates after rebuilding. If the list is empty, the weapon keeps its own one.</summary>
    public string[] prefabPath = [];
    public string[] BulletPrefab = [];
    public string[] SparkPrefab = [];
    public string[] HitFxPrefab = [];
    public float[] HitRange = [];

    /// <returns>The price of that level; null if the weapon has no such level.</returns>
    public MetaCombineInfo[]? MaterialsFor(int level) => level > time ? null : level switch { 1 => makeId1, 2 => makeId2, _ => null };
}
