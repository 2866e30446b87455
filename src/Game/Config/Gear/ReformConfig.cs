namespace KeepTheLamp;

/// <summary>How often a weapon of the survival game can be rebuilt, what that takes and what it does.</summary>
public sealed class ReformConfig : TableReader<ReformConfig>
{
    public ArmsReformInfo[] Arms = [];

    private readonly Dictionary<string, ArmsReformInfo> armsReformDic = [];

    public void Initialize(string json)
    {
        Read("ReformConfig", json);
        foreach (var row in Arms) armsReformDic.TryAdd(row.ID, row);
    }

    public ArmsReformInfo? GetArmReformInfoByMetaId(string id) => armsReformDic.GetValueOrDefault(id);

    public float GetWeaponAttackMultiple(string id, int reformLv) => AtLevel(GetArmReformInfoByMetaId(id)?.ATK, reformLv);

    public float GetWeaponRangeMultiple(string id, int reformLv) => AtLevel(GetArmReformInfoByMetaId(id)?.Range, reformLv);

    public float GetWeaponCriticalMultiple(string id, int reformLv) => AtLevel(GetArmReformInfoByMetaId(id)?.Critical, reformLv);

    private static float AtLevel(float[]? multiples, int reformLv) =>
        multiples is not { Length: > 0 } || reformLv < 1 ? 1 : multiples[Math.Min(reformLv, multiples.Length) - 1];
}

/// <summary>The lists hold one entry for each time that the weapon is rebuilt.</summary>
public sealed class ArmsReformInfo
{
    public string ID = "";
    /// <summary>Its frame, from 1, the plain one, to 6.</summary>
    public int quality;
    /// <summary>How often it can be rebuilt.</summary>
    public int time;
    public string[] name { get => Array.ConvertAll(field, Phrases.Say); set; } = [];
    public MetaCombineInfo[] makeId1 = [];
    public MetaCombineInfo[] makeId2 = [];
    public float[] Range = [];
    public float[] ATK = [];
    public float[] Critical = [];
    /// <summary>Where a list of templates is empty, the weapon keeps its own.</summary>
    public string[] prefabPath = [];
    public string[] BulletPrefab = [];
    public string[] SparkPrefab = [];
    public string[] HitFxPrefab = [];
    public float[] HitRange = [];

    /// <returns>What it takes to reach that level; null if the weapon has no such level.</returns>
    public MetaCombineInfo[]? MaterialsFor(int level) => level > time ? null : level switch { 1 => makeId1, 2 => makeId2, _ => null };
}
