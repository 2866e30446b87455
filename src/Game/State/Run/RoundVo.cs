namespace KeepTheLamp;

/// <summary>The saved things that the player takes from city to city.</summary>
public sealed class RoundVo : IJsonSerializable
{
    public ChestVo roundChest = new();

    /// <summary>The sequences of the defence guide that the player has seen.</summary>
    public List<short> defendGuideFinishList = [];

    public int GetRoundChestTotalWeight() => roundChest.itemVoList.Sum(item => item.TotalWeight);

    /// <summary>How many more of an item fit into the chest for the next city.</summary>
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
