namespace KeepTheLamp;

/// <summary>The rules of the chest that goes along to the next city.</summary>
public sealed class RoundChestMgr : Singleton<RoundChestMgr>
{
    private static ChestVo Chest => VoManger.instance.roundVo.roundChest;

    public int GetChestMaxWeight()
    {
        var row = RoundConfig.Instance.GetRoundChestWeightCfg();
        return row.Value_begin + RoundMgr.Instance.GetCurRoundID() * row.Value_increasing;
    }

    /// <summary>Unpacks it in the new safe house.</summary>
    public void MoveAllToPlayerChest()
    {
        foreach (var item in Chest.itemVoList.ToArray()) MoveToSafeChestFromRoundChest(item);
    }

    public void MoveToSafeChestFromRoundChest(ItemVo vo)
    {
        VoManger.instance.gameVo.storageBox.AddItemVoNumInChest(vo, vo.num);
        Chest.SubItemVoNumInChest(vo, vo.num);
    }
}
