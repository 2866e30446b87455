using System.Diagnostics.CodeAnalysis;
using System.Runtime.CompilerServices;
using System.Text;
using System.Text.Json.Serialization;

namespace KeepTheLamp;

/// <summary>How a weapon of the survival game hits: the resource "Meta/Weapon/" + its item id.</summary>
public sealed class MetaWeaponInfo : Asset
{
    public enum WEAPON_TYPE { NONE = 0, COLD_WEAPON = 1, PISTOL = 2, RIFLE = 3 }

    /// <summary>How far away the target may be.</summary>
    public float attackRange;

    public int attackValue;

    /// <summary>Seconds from one blow to the next.</summary>
    public float coolDown;

    /// <summary>The chance to hit, in spite of its name.</summary>
    public float missRate;

    public float criticalRate;

    /// <summary>How strongly a shot pushes the shooter back.</summary>
    public float recoil;

    // Object templates, by their resource paths. Every gun needs a shell, or it never fires.
    public string BulletPrefab = "";
    public string ShellPrefab = "";
    public string SparkPrefab = "";
    public string HitPrefab = "";
    public string WeaponPrefab = "";

    [JsonConverter(typeof(JsonStringEnumConverter<WEAPON_TYPE>))]
    public WEAPON_TYPE weaponType;

    /// <summary>Item id of the ammunition.</summary>
    public string bulletMetaID = "";

    public string BulletIconPrefab = "";

    /// <summary>How far around the target others are hit too.</summary>
    public float HitRange;

    /// <summary>The sound of a shot or blow by one of the people. For the hero, the table "Sound" says it.</summary>
    [JsonConverter(typeof(JsonStringEnumConverter<SoundManger.FX>))]
    public SoundManger.FX soundFX = SoundManger.FX.NONE;

    public bool isShootBullet => weaponType is WEAPON_TYPE.PISTOL or WEAPON_TYPE.RIFLE;

    public static MetaWeaponInfo? Of(string itemID) =>
        QuillBoxFacade.RES?.GetRes<MetaWeaponInfo>($"{GlobalConfig.WEAPON_META_PATH}/{itemID}", logError: true);

    /// <summary>A copy with the factors for bare hands at a difficulty.</summary>
    public MetaWeaponInfo WithFistFactors(MetaDifficultyInfo difficulty)
    {
        var copy = (MetaWeaponInfo)MemberwiseClone();
        copy.attackValue = (int)MathF.Ceiling(attackValue * difficulty.Fist_Attack);
        copy.attackRange *= difficulty.Fist_Distance;
        copy.coolDown *= difficulty.Fist_Speed;
        copy.missRate *= difficulty.Fist_Hit;
        copy.criticalRate *= difficulty.Fist_Crit;
        return copy;
    }

    [ModuleInitializer]
    [SuppressMessage("Usage", "CA2255", Justification = "Whoever loads the first one needn't have touched this class before.")]
    internal static void TeachResources() =>
        Resources.AddKind(".json", (path, bytes) => Json.Read<MetaWeaponInfo>(path, Encoding.UTF8.GetString(bytes)));
}
