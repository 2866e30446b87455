namespace KeepTheLamp;

/// <summary>The saved contents of a chest, of the storage box in the safe house, or of the chest for the next city.</summary>
public sealed class ChestVo : BuildingStuffVoBasic
{
    /// <summary>Whether the chest is emptied and gone.</summary>
    public bool isRemoved;

    public List<ItemVo> itemVoList = [];

    /// <summary>Whether the hero still gets an extra find for his skill at searching.</summary>
    public bool isExtraGainChest;

    /// <summary>Adds so many items like <paramref name="vo"/>, which itself isn't changed.</summary>
    /// <param name="isBroughtAlong">See <see cref="ItemVo.isBroughtAlong"/>. Such items don't stack with the loot.</param>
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
