namespace KeepTheLamp;

/// <summary>What goes along from city to city.</summary>
public sealed class RoundVo : IJsonSerializable
{
    public ChestVo roundChest = new();

    /// <summary>What the player has been shown about defence nights.</summary>
    public List<short> defendGuideFinishList = [];

    public int GetRoundChestTotalWeight() => roundChest.itemVoList.Sum(item => item.TotalWeight);

    /// <summary>How many more of this the chest takes.</summary>
    public int GetCanSwitchItemByVo(ItemVo vo) => vo.HowManyFit(RoundChestMgr.Instance.GetChestMaxWeight() - GetRoundChestTotalWeight());

    public bool CheckGuideHadFinished(int guideID) => defendGuideFinishList.Contains((short)guideID);

    public void AddFinishedGuide(int guideID)
    {
        if (CheckGuideHadFinished(guideID)) return;

        defendGuideFinishList.Add((short)guideID);
        VoManger.instance.Save();
    }

    public void Fields(JsonFields json)
    {
        json.Record("a", roundChest);
        json.Numbers("b", defendGuideFinishList);
    }
}
