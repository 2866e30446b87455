namespace KeepTheLamp;

// The orders in which the screens show the bag.
public sealed partial class BagMgr
{
    /// <summary>Ids, the best first.</summary>
    public List<int> GetItemListByItemType(BagItemType type) => type switch
    {
        BagItemType.Weapon => [.. bagWeapons.Values.OrderByDescending(one => (one.Quality, one.fight, -one.id)).Select(one => one.id)],
        BagItemType.Equip => [.. bagEquips.Values
            .OrderByDescending(one => (one.Quality, one.star, one.intensify, -one.id)).Select(one => one.id)],
        _ => [.. (type == BagItemType.Item ? bagItems : bagChips).Values
            .OrderByDescending(one => (one.config?.level, -one.id)).Select(one => one.id)],
    };

    /// <summary>What the hero has on him, and the chips that are enough for something, come before the rest.</summary>
    public IEnumerable<BagShowItem> Listed(BagItemType type) =>
        WornIds(type).Union(GetItemListByItemType(type)).Select(id => new BagShowItem(id, type)).OrderByDescending(one => one.IsComposable);

    /// <summary>All weapons, then all clothes.</summary>
    public IEnumerable<BagShowItem> Pieces => Listed(BagItemType.Weapon).Concat(Listed(BagItemType.Equip));

    /// <summary>What may take the place of <paramref name="id"/> in a slot, after that piece itself.</summary>
    public List<int> GetItemListByEquipType(EquipType slot, int id) =>
        [.. Fitting(slot).Where(one => one == id || !CheckItemEquiped(KindOf(slot), one)).OrderByDescending(one => one == id)];

    /// <summary>Ids of all that such a slot takes, worn or not.</summary>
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
