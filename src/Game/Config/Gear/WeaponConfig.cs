namespace KeepTheLamp;

/// <summary>The weapons of the story mode and the families that decide how they play.</summary>
public sealed class WeaponConfig : TableReader<WeaponConfig>
{
    public EffectInfo[] effect = [];
    public WeaponInfo[] weapon = [];

    public void Initialize(string json) => Read("Arms", json);

    public WeaponInfo? GetWeaponInfoByIndex(int index) => weapon.At(index, "===================", "==index===", index);

    public WeaponInfo? GetWeaponInfoById(int id) => GetWeaponInfoByIndex(id - 1);

    public WeaponInfo[] GetWeaponInfos() => weapon;

    public EffectInfo? GetEffectInfoById(int id) => effect.At(id - 1, "===================", "==id===", id);
}

/// <summary>A family of weapons.</summary>
public sealed class EffectInfo
{
    public short ID;
    public string name { get => Phrases.Say(field); set; } = "";
    /// <summary>Added to the growth when the hero's attack is worked out.</summary>
    public float amend;
    public string dec { get => Phrases.Say(field); set; } = "";
    public short time;
    public float value;
}
