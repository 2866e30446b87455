namespace KeepTheLamp;

/// <summary>The sounds of weapons and items, and how many sounds may play at once.</summary>
public sealed class SoundConfig : TableReader<SoundConfig>
{
    public WeaponSoundInfo[] weaponsound = [];
    public ItemSoundInfo[] itemsound = [];
    public SoundSettingInfo[] setting = [];
    public SoundVolume[] volume = [];

    private Dictionary<string, WeaponSoundInfo> weaponSounds = [];
    private Dictionary<string, ItemSoundInfo> itemSounds = [];
    private Dictionary<string, float> volumes = [];

    public void Initialize(string json)
    {
        Read("Sound", json);
        weaponSounds = weaponsound.ToDictionary(row => row.ID);
        itemSounds = itemsound.ToDictionary(row => row.ID);
        volumes = volume.Where(row => row.name.Length > 0).ToDictionary(row => row.name, row => row.volume);
    }

    public WeaponSoundInfo? GetSoundByWeaponID(string id) => Find(weaponSounds, id);

    public ItemSoundInfo? GetSoundByItemID(string id) => Find(itemSounds, id);

    public WeaponSoundInfo[] GetWeaponInfos() => weaponsound;

    public ItemSoundInfo[] GetItemInfos() => itemsound;

    /// <param name="id">The place in the table, from 1.</param>
    public SoundSettingInfo GetSoundSettingInfoID(int id) => setting[id - 1];

    /// <summary>The volume of a clip; 1 leaves it as it is.</summary>
    public float GetSoundVolume(string clipName) =>
        volumes.TryGetValue(clipName, out var percent) ? percent / 100 : 1;

    private static Row? Find<Row>(Dictionary<string, Row> rows, string id) where Row : class
    {
        if (rows.TryGetValue(id, out var row)) return row;

        Log.Info($"===================no sounds==id==={id}");
        return null;
    }
}

/// <summary>Names of clips below "Sound/Fx/". The second hit sound is for enemies in metal.</summary>
public sealed class WeaponSoundInfo
{
    public string ID = "";
    public string sound_atk = "";
    public string sound_hit = "";
    public string sound_hit2 = "";
}

public sealed class ItemSoundInfo
{
    public string ID = "";
    public string common = "";
}

public sealed class SoundSettingInfo
{
    public short ID;
    public float value;
}

public sealed class SoundVolume
{
    public string name = "";

    /// <summary>Per cent.</summary>
    public float volume;
}
