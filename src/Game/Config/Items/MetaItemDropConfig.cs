namespace KeepTheLamp;

/// <summary>What can be found in chests and on bodies, by building and kind of chest, boss or trader.</summary>
public sealed class MetaItemDropConfig : MetaTable<MetaItemDropConfig>
{
    private const string FallbackKey = "Apartment_1_ZombieDrop1";

    private Dictionary<string, MetaItemDropInfo> drops = [];

    public MetaItemDropInfo[] dropList = [];

    public void Initialize(string json)
    {
        Read("ItemDropConfig", json);
        foreach (var drop in dropList) drop.Initialize();
        drops = dropList.ToDictionary(drop => drop.key);
    }

    public List<ItemVo> CreateNewDropList(string key) => Roll(key).ConvertAll(found => found.ToItemVo());

    /// <summary>Rolls the contents of a chest. A key without a list gives what an ordinary neighbour carries.</summary>
    public List<MetaCombineInfo> Roll(string key)
    {
        if (drops.TryGetValue(key, out var drop)) return drop.Roll();

        if (GlobalConfig.IsSurvival) Log.Error("Can't get drop meta with key: " + key);
        return drops.GetValueOrDefault(FallbackKey)?.Roll() ?? [];
    }
}
