using static KeepTheLamp.GlobalConfig;

namespace KeepTheLamp;

// Finds the object templates of weapons.
public sealed partial class Tools
{
    private const int MeleeType = 1;

    /// <summary>The path of a template for a weapon of the story mode. If there is none for a level, the next lower one is used.</summary>
    /// <returns>The path; empty if the weapon has no such part.</returns>
    public string GetWeaponPath(int id, WeaponPart part, int lv)
    {
        var row = WeaponConfig.Instance.GetWeaponInfoById(id)!;
        var name = part switch
        {
            WeaponPart.Weapon => AtLevel(row.prefabPath),
            WeaponPart.Bullet => AtLevel(row.BulletPrefab),
            WeaponPart.Spark => AtLevel(row.SparkPrefab),
            WeaponPart.Hit => AtLevel(row.HitFxPrefab),
            WeaponPart.BulletIcon => row.BulletIconPrefab,
            _ => row.ShellPrefab,
        };
        return name is "" or "null" ? "" : FolderOf(part) + name;

        string AtLevel(string[] names) => names.Length == 0 ? "" : names[Math.Min(lv, names.Length - 1)];
    }

    /// <inheritdoc cref="GetWeaponPath" path="/summary"/>
    public ObjectTemplate? FindWeaponPart(int id, WeaponPart part, int lv) => LoadWeaponPart(GetWeaponPath(id, part, lv));

    /// <summary>The template for a weapon of the survival game. A rebuilt one has its own template if there is one.</summary>
    public ObjectTemplate? CreateWeaponOld(MetaWeaponInfo metaInfo, WeaponPart part, int reformLv)
    {
        var reform = ReformConfig.Instance.GetArmReformInfoByMetaId(metaInfo.Name);
        var (own, rebuilt) = part switch
        {
            WeaponPart.Weapon => (metaInfo.WeaponPrefab, reform?.prefabPath),
            WeaponPart.Bullet => (metaInfo.BulletPrefab, reform?.BulletPrefab),
            WeaponPart.Spark => (metaInfo.SparkPrefab, reform?.SparkPrefab),
            WeaponPart.Hit => (metaInfo.HitPrefab, reform?.HitFxPrefab),
            WeaponPart.BulletIcon => (metaInfo.BulletIconPrefab, null),
            _ => (metaInfo.ShellPrefab, null),
        };
        for (var level = Math.Min(reformLv, rebuilt?.Length ?? 0); level > 0; level--)
        {
            var path = FolderOf(part) + rebuilt![level - 1];
            if (Resources.Load<ObjectTemplate>(path) is { } found) return found;

            Log.Info("There is no template " + path);
        }
        return LoadWeaponPart(own);
    }

    /// <summary>The text key that describes the reach of a weapon of the story mode.</summary>
    public string GetWeaponAttackRangeDesc(int id) =>
        WeaponConfig.Instance.GetWeaponInfoById(id) is { Type: MeleeType } ? "AttributeList_Reach" : "AttributeList_Shot";

    private static ObjectTemplate? LoadWeaponPart(string path)
    {
        if (path == "") return null;

        var template = Resources.Load<ObjectTemplate>(path);
        if (template == null) Log.Error("Load prefab failed at path:" + path);
        return template;
    }

    private static string FolderOf(WeaponPart part) => part switch
    {
        WeaponPart.Weapon => WEAPON_PREFAB_PATH,
        WeaponPart.Bullet => WEAPON_BULLET_PREFAB_PATH,
        WeaponPart.Spark => WEAPON_SPARK_PREFAB_PATH,
        WeaponPart.Hit => WEAPON_HIT_FX_PREFAB_PATH,
        WeaponPart.BulletIcon => WEAPON_BULLET_ICON_PATH,
        _ => WEAPON_SHELL_PREFAB_PATH,
    };
}
