namespace KeepTheLamp;

// The lists of the bag, sorted as the screens show them.
public sealed partial class BagMgr
{
    /// <summary>The ids of a kind, the best first.</summary>
    public List<int> GetItemListByItemType(BagItemType type) => type switch
    {
        BagItemType.Weapon => [.. bagWeapons.Values.OrderByDescending(one => (one.Quality, one.fight, -one.id)).Select(one => one.id)],
        BagItemType.Equip => [.. bagEquips.Values
            .OrderByDescending(one => (one.Quality, one.star, one.intensify, -one.id)).Select(one => one.id)],
        _ => [.. (type == BagItemType.Item ? bagItems : bagChips).Values
            .OrderByDescending(one => (one.config?.level, -one.id)).Select(one => one.id)],
    };

    /// <summary>The entries of a kind. First come those that the hero wears, and chips that make something, the best of it first.</summary>
    public IEnumerable<BagShowItem> Listed(BagItemType type) =>
        WornIds(type).Union(GetItemListByItemType(type)).Select(id => new BagShowItem(id, type))
            .OrderByDescending(one => (one.IsWorthMaking, one.IsComposable));

    /// <summary>All weapons, then all clothes.</summary>
    public IEnumerable<BagShowItem> Pieces => Listed(BagItemType.Weapon).Concat(Listed(BagItemType.Equip));

    /// <summary>The piece in a slot, then all that could replace it.</summary>
    public List<int> GetItemListByEquipType(EquipType slot, int id) =>
        [.. Fitting(slot).Where(one => one == id || !CheckItemEquiped(KindOf(slot), one)).OrderByDescending(one => one == id)];

    /// <summary>The ids of everything that fits a kind of slot, worn or not.</summary>
    public IEnumerable<int> Fitting(EquipType slot) => GetItemListByItemType(KindOf(slot)).Where(id => slot switch
    {
        EquipType.Weapon => true,
        EquipType.Item => bagItems[id].config?.temType is ItemType.Fight or ItemType.Food,
        _ => bagEquips[id].Slot == slot,
    });

    public bool CheckItemEquiped(BagItemType type, int id) => WornIds(type).Contains(id);

    public static BagItemType KindOf(EquipType slot) => slot switch
    {
        EquipType.Weapon => BagItemType.Weapon,
        EquipType.Item => BagItemType.Item,
        _ => BagItemType.Equip,
    };

    public static IEnumerable<int> WornIds(BagItemType type) => type switch
    {
        BagItemType.Weapon => HeroMgr.Instance.GetWeaponList().Keys,
        BagItemType.Equip => HeroMgr.Instance.GetEquipList().Values.Select(equip => equip.id),
        BagItemType.Item => HeroMgr.Instance.GetItemList().Keys,
        _ => [],
    };
}
