namespace KeepTheLamp;

/// <summary>The rules of the chest that goes along to the next city.</summary>
public sealed class RoundChestMgr : Singleton<RoundChestMgr>
{
    /// <summary>The value of <see cref="ItemVo.sourceFrom"/> for things from the bag. All others come from the storage box.</summary>
    public const int FromBag = 0;

    private const int ChestIsFullTip = 16;

    private static ChestVo Chest => VoManger.instance.roundVo.roundChest;

    private static ChestVo StorageBox => Current.Run.storageBox;

    public int GetChestMaxWeight()
    {
        var row = RoundConfig.Instance.GetRoundChestWeightCfg();
        return row.Value_begin + RoundMgr.Instance.GetCurRoundID() * row.Value_increasing;
    }

    /// <summary>Moves everything into the storage box of the new safe house.</summary>
    public void MoveAllToPlayerChest()
    {
        foreach (var item in Chest.itemVoList.ToArray()) MoveToSafeChestFromRoundChest(item, item.num);
    }

    /// <summary>Moves things from the bag or the storage box into the chest.</summary>
    public bool Pack(ItemVo vo, int count) =>
        vo.sourceFrom == FromBag ? TryMoveToRoundChestFromBag(vo, count) : TryMoveToRoundChestFromSafeChest(vo, count);

    /// <summary>Moves things back: into the bag if they came from there and fit, else into the storage box.</summary>
    public void Unpack(ItemVo vo, int count)
    {
        if (!Holds(Chest.itemVoList, vo, count)) return;
        if (vo.sourceFrom != FromBag || !TryMoveToBagFromRoundChest(vo, count)) MoveToSafeChestFromRoundChest(vo, count);
    }

    /// <summary>
    /// Whether a list still has so many of an item. The grids are updated at the end of the frame, so a second tap can come too late.
    /// </summary>
    private static bool Holds(List<ItemVo> list, ItemVo vo, int count) => list.Contains(vo) && vo.num >= count;

    private static void MoveToSafeChestFromRoundChest(ItemVo vo, int count)
    {
        StorageBox.AddItemVoNumInChest(vo, count);
        Chest.SubItemVoNumInChest(vo, count);
    }

    private static bool TryMoveToBagFromRoundChest(ItemVo vo, int count)
    {
        var free = Current.Vitals.maxWeight - Current.Player.GetBagItemTotalWeight();
        if (free <= 0 || free < count * vo.meta!.weight) return false;

        if (vo.meta.isPrestige) Current.Player.AddPrestigeItem(vo.metaID, count, vo.durability);
        else Current.Player.AddItemVoNumInBag(vo.metaID, count, vo.durability, vo.reformLv, ItemVo.FromCity, vo.onlyID);
        Chest.SubItemVoNumInChest(vo, count);
        return true;
    }

    private bool TryMoveToRoundChestFromBag(ItemVo vo, int count)
    {
        if (!Holds(Current.Player.bagList, vo, count) || !TryToAdd(vo, count)) return false;
        Current.Player.SubItemVoNumInBag(vo, count);
        return true;
    }

    private bool TryMoveToRoundChestFromSafeChest(ItemVo vo, int count)
    {
        if (!Holds(StorageBox.itemVoList, vo, count) || !TryToAdd(vo, count)) return false;
        StorageBox.SubItemVoNumInChest(vo, count);
        return true;
    }

    private bool TryToAdd(ItemVo vo, int count)
    {
        if (vo.meta!.isPrestige) return false;

        var fits = VoManger.instance.roundVo.GetRoundChestTotalWeight() + count * vo.meta.weight <= GetChestMaxWeight();
        if (fits) Chest.AddItemVoNumInChest(vo, count);
        else TipsMgr.Instance.OpenTipOfRow(ChestIsFullTip);
        return fits;
    }
}
