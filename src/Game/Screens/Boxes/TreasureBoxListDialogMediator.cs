namespace KeepTheLamp;

/// <summary>Opens reward boxes, and gives their contents to the account.</summary>
public sealed class TreasureBoxListDialogMediator : QBMediatorBasic
{
    /// <summary>The row of the drop table that fills a box.</summary>
    public const string BoxDrop = "NewOutChestDrop";

    private const float SecondsBetweenMessages = 0.7f;

    public static bool IsMasteredSkill(string metaID) =>
        IsSkill(metaID) && Current.Account.GetSkillNowLevel(metaID) >= MetaSkillConfig.instance.GetSkillMaxLevel(metaID);

    /// <summary>Opens a box whose contents the game itself draws.</summary>
    public static void OnOpenTreasureBoxLocal()
    {
        if (Current.Account.boxNum > 0) OnReceiveOpenTreasureBoxResult(MetaItemDropConfig.instance.Roll(BoxDrop));
    }

    public override void RegisterEvent()
    {
        QuillBoxFacade.NOTIFY.AddListener(NotifyConfig.CLICK_TO_OPEN_TREASURE_BOX, OnReceiveOpenTreasureBoxEvent);
        QuillBoxFacade.NOTIFY.AddListener<List<ItemVo>>(NotifyConfig.GAIN_TREASURE_BOX_TURN_CHIP_REWARD, OnReceiveGainTreasureBoxReward);
    }

    private static bool IsSkill(string metaID) => metaID.StartsWith("Skill", StringComparison.Ordinal);

    private static void OnReceiveOpenTreasureBoxEvent()
    {
        if (Current.Account.boxNum > 0) NetworkServerVerify.instance.OnOpenBox(OnReceiveOpenTreasureBoxResult);
    }

    private static void OnReceiveOpenTreasureBoxResult(List<MetaCombineInfo> found)
    {
        Current.Account.boxNum--;
        foreach (var item in found)
        {
            if (IsSkill(item.metaID) && Current.Account.GetSkillNowLevel(item.metaID) == 0) Current.Account.LevelUpSkill(item.metaID);
            else Current.Account.AddItemByVo(new ItemVo { metaID = item.metaID, num = item.num });
        }
        VoManger.instance.Save();

        ButtonEvents.Play(SoundManger.FX.OpenBox);
        if (found.Count > 0) UIMgr.Instance.Open<GainItemsUI>().SetItemList(found);
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.OUT_GAME_TREASURE_BOX_VO_CHANGE);
    }

    private static void OnReceiveGainTreasureBoxReward(List<ItemVo> rewardList)
    {
        var texts = QuillBoxFacade.I18N;
        foreach (var (index, reward) in rewardList.Index())
        {
            var gain = IsMasteredSkill(reward.metaID) ? TurnIntoCoins(reward) : reward;
            Current.Account.AddItemByVo(gain);
            var message = string.Format(texts.GetText("FlyMsg_02"), texts.NameOf(gain.metaID), gain.num);
            QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.UICOMMON_SHOW_FLY_MSG_WITH_DELAY, message, index * SecondsBetweenMessages);
        }
        VoManger.instance.Save();
    }

    private static ItemVo TurnIntoCoins(ItemVo chips)
    {
        NetworkServerVerify.instance.OnTurnChipsIntoCoins(chips);
        return new ItemVo { metaID = GlobalConfig.COINS_META_ID, num = MetaSkillConfig.instance.GetSkillTurnChipNum(chips.metaID) };
    }
}
