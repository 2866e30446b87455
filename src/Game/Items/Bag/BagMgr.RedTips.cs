namespace KeepTheLamp;

// The red dots that point to something useful in the bag.
public sealed partial class BagMgr
{
    public const int EmptySlot = -1;

    private static readonly EquipType[] clothingSlots = [EquipType.Hat, EquipType.Clothes, EquipType.Shoes, EquipType.BackPack];

    public void CheckHasCompose() => DelegateMgr.Instance.redTipRefresh.Send(RedTipType.Bag, bagChips.Keys.Any(IsWorthMaking));

    /// <summary>
    /// Whether a chip can make something of a higher quality than the hero wears there, or anything for an empty slot.
    /// </summary>
    public bool IsWorthMaking(int chip)
    {
        if (!CheckItemComposeAbleById(chip)) return false;

        var row = ItemConfig.Instance.GetItemInfoById(chip)!;
        var garment = row.make == ItemInfo.MakesWeapon ? null : EquipConfig.Instance.GetEquipmentInfoById(row.relationId);
        var slot = garment?.Type ?? EquipType.Weapon;
        var worn = WornIds(KindOf(slot)).Select(id => GetPiece(id, KindOf(slot))!).Where(piece => piece.Slot == slot).ToList();
        return worn.Count < HeroMgr.Instance.OpenSlots(slot) || worn.Any(piece => piece.Quality < row.level);
    }

    public bool CheckAllBetterEquipment()
    {
        var isOn = CheckAllBetterEquip() || HasBetter(EquipType.Weapon) || HasBetter(EquipType.Item);
        DelegateMgr.Instance.redTipRefresh.Send(RedTipType.HeroInfo, isOn);
        return isOn;
    }

    /// <summary>
    /// Whether the bag has something better for a slot: of a higher quality, or anything for an empty slot. Items are never better than
    /// others.
    /// </summary>
    public bool CheckBetterItem(EquipType slot, int id)
    {
        if (slot == EquipType.Item && id > 0) return false;

        var kind = KindOf(slot);
        var worn = id > 0 ? StoryItem.Of(id, kind).Level : -1;
        return Fitting(slot).Any(other => StoryItem.Of(other, kind).Level > worn && !CheckItemEquiped(kind, other));
    }

    /// <param name="slot">The kind of slot that has changed.</param>
    public void RefreshRedTips(EquipType slot)
    {
        if (SceneMgr.Instance.IsCombateScene()) return;

        CheckHasCompose();
        CheckAllBetterEquipment();
        DelegateMgr.Instance.equipAddRedTipCall.Send(slot);
        StrengthenMgr.Instance.AllCheck();
    }

    private bool CheckAllBetterEquip() =>
        clothingSlots.Any(slot => CheckBetterItem(slot, HeroMgr.Instance.GetEquipList().GetValueOrDefault(slot)?.id ?? EmptySlot));

    private bool HasBetter(EquipType slot) =>
        HeroMgr.Instance.HasRoomFor(slot) ? CheckBetterItem(slot, EmptySlot) : WornIds(KindOf(slot)).Any(id => CheckBetterItem(slot, id));
}
