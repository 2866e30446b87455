namespace KeepTheLamp;

/// <summary>The clothes of the story mode.</summary>
public sealed class EquipConfig : TableReader<EquipConfig>
{
    public EquipmentInfo[] equipment = [];
    public EquipEffect[] effect = [];

    public void Initialize(string json) => Read("Equipment", json);

    public EquipmentInfo? GetEquipmentInfoByIndex(int index) => equipment.At(index, "===================", "==index===", index);

    public EquipmentInfo? GetEquipmentInfoById(int id) => GetEquipmentInfoByIndex(id - 1);

    public EquipEffect? GetEquipEffectByIndex(int index) => effect.At(index, "===================", "==index===", index);

    public EquipEffect? GetEquipEffectById(int id) => GetEquipEffectByIndex(id - 1);

    public EquipmentInfo[] GetEquipList() => equipment;
}

public enum EquipType : short { Weapon = 1, Hat = 2, Clothes = 3, Shoes = 4, BackPack = 5, Item = 6, None = 100 }

public sealed class EquipmentInfo
{
    public short ID;
    public string name { get => Phrases.Say(field); set; } = "";
    public string icon = "";
    public EquipType Type;
    /// <summary>Its quality.</summary>
    public short level;
    public int ATK;
    public int DEF;
    public int HP;
    /// <summary>The share of every blow that it takes.</summary>
    public float ERA;
    [Unread] public short ST;
    /// <summary>Added to the chance of a critical hit.</summary>
    public float CHC;
    /// <summary>Added to the factor of critical hits.</summary>
    public float CHD;
    [Unread] public float DEX;
    [Unread] public float AGI;
    /// <summary>How long it lasts.</summary>
    public short END;
    /// <summary>How much each star and each strengthening add to the base values.</summary>
    public float G_star;
    public float G_up;
    /// <summary>The last star and strengthening that still add something.</summary>
    public short M_star;
    public short M_intensify;
    public string dec { get => Phrases.Say(field); set; } = "";
    /// <summary>The part that it is made from.</summary>
    public short makeId;

    /// <summary>
    /// The share of a blow that the garment takes with so many stars. Worked out with decimals, which don't round 0.1 + 0.2.
    /// </summary>
    public float ReductionWith(int stars) => ERA == 0 ? 0 : (float)((decimal)ERA + (decimal)(G_star * stars));
}

public sealed class EquipEffect
{
    public short ID;
    public string name { get => Phrases.Say(field); set; } = "";
    [Unread] public short damage;
    public string dec { get => Phrases.Say(field); set; } = "";
}
