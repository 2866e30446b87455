using Pb;

namespace KeepTheLamp;

/// <summary>The bag of the story mode. The server keeps it.</summary>
public sealed partial class BagMgr : Singleton<BagMgr>
{
    private readonly Dictionary<int, BagItem> bagItems = [];
    private readonly Dictionary<int, BagItem> bagChips = [];
    private readonly Dictionary<int, BagEquip> bagEquips = [];
    private readonly Dictionary<int, BagWeapon> bagWeapons = [];

    public BagItem? GetItemInfoById(int id) => bagItems.GetValueOrDefault(id);

    public BagItem? GetChipInfoById(int id) => bagChips.GetValueOrDefault(id);

    public BagEquip? GetEquipInfoById(int id) => bagEquips.GetValueOrDefault(id);

    public BagWeapon? GetWeaponInfoById(int id) => bagWeapons.GetValueOrDefault(id);

    /// <summary>Finds a weapon or a garment.</summary>
    public BagEquipBase? GetPiece(int id, BagItemType type) => type switch
    {
        BagItemType.Weapon => GetWeaponInfoById(id),
        BagItemType.Equip => GetEquipInfoById(id),
        _ => null,
    };

    /// <summary>How many of an item or chip the player has.</summary>
    public int GetOwnedCount(int id) => (GetItemInfoById(id) ?? GetChipInfoById(id))?.count ?? 0;

    /// <summary>Whether there are enough of a chip to make its piece, and the player doesn't have that piece yet.</summary>
    public bool CheckItemComposeAbleById(int id)
    {
        // Only chips make something: a weapon or a garment, whose id is relationId.
        if (ItemConfig.Instance.GetItemInfoById(id) is not { make: not 0 } row) return false;

        var isOwned = row.make == ItemInfo.MakesWeapon ? bagWeapons.ContainsKey(row.relationId) : bagEquips.ContainsKey(row.relationId);
        return !isOwned && GetOwnedCount(id) >= StrengthenConfig.Instance.GetRechargeAlevelInfoByLevel(row.level).make;
    }

    public void InitData(BagResponse data)
    {
        Fill(bagItems, data.ItemList, item => item.Id, item => new BagItem(item.Id, item.Count));
        Fill(bagChips, data.ChipList, chip => chip.Id, chip => new BagItem(chip.Id, chip.Count));
        Fill(bagEquips, data.EquipList, equip => equip.Id, equip => new BagEquip(equip));
        Fill(bagWeapons, data.WeaponList, weapon => weapon.Id, weapon => new BagWeapon(weapon));
        HeroMgr.Instance.FollowBag();
        RefreshRedTips(EquipType.None);
    }

    private static void Fill<TData, T>(Dictionary<int, T> items, IEnumerable<TData> list, Func<TData, int> idOf, Func<TData, T> make)
    {
        items.Clear();
        foreach (var data in list) items[idOf(data)] = make(data);
    }
}
