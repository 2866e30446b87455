namespace KeepTheLamp;

/// <summary>A chest, the storage box of the safe house, or the chest that goes along to the next city.</summary>
public sealed class ChestVo : BuildingStuffVoBasic
{
    /// <summary>Searched and empty.</summary>
    public bool isRemoved;

    public List<ItemVo> itemVoList = [];

    /// <summary>A good searcher still finds something more in it.</summary>
    public bool isExtraGainChest;

    /// <summary>Puts so many of the same kind in. <paramref name="vo"/> itself stays where it is.</summary>
    /// <param name="isBroughtAlong">Keeps them apart from the loot: see <see cref="ItemVo.isBroughtAlong"/>.</param>
    public void AddItemVoNumInChest(ItemVo vo, int addNum, bool isBroughtAlong = false)
    {
        var item = CanStack(vo) ? itemVoList.Find(item => item.metaID == vo.metaID && item.isBroughtAlong == isBroughtAlong) : null;
        if (item == null)
        {
            item = ItemVo.GetNewOne(vo.metaID, 0);
            (item.durability, item.reformLv, item.onlyID, item.isBroughtAlong) = (vo.durability, vo.reformLv, vo.onlyID, isBroughtAlong);
            itemVoList.Add(item);
        }
        item.num += addNum;
        item.sourceFrom = vo.sourceFrom;
        TellChange();
    }

    public void SubItemVoNumInChest(ItemVo vo, int subNum)
    {
        vo.num -= Math.Abs(subNum);
        if (vo.num < 0) Log.Info($"Item ID: {vo.metaID} not enough, sub num is {subNum} result is {vo.num}");
        if (vo.num < 1 && !itemVoList.Remove(vo)) Log.Error("the item try to sub num is not in bag ID: " + vo.metaID);
        TellChange();
    }

    public override string GetVoClassName() => BuildingStuffVoFactory.CLASS_CHEST_VO;

    protected override void OwnFields(JsonFields json)
    {
        json.Field("chest_a", ref isRemoved, missing: true);
        json.Field("chest_c", ref isExtraGainChest);
        json.Records("chest_b", itemVoList, item => item.IsValid);
    }

    private static bool CanStack(ItemVo vo) => vo.meta is { } meta && MetaItemConfig.instance.IsItemCanOverlay(meta);

    private static void TellChange() => QuillBoxFacade.NOTIFY.LaterBroadcast(NotifyConfig.CHEST_VO_CHANGE);
}
