namespace KeepTheLamp;

/// <summary>A person offers a mission item in exchange for things from the bag.</summary>
public sealed class MissionTradeDialog : QBDialogBasic, IShow<string>
{
    public Image bagItemIcon;
    public Image missionItemIcon;
    public Text bagItemTF;
    public Text missionItemTF;
    public Text numTF;
    public Button tradeBtn;

    private MetaMissionItem wanted;

    public void OnShow(string item)
    {
        wanted = MetaMissionItemConfig.instance.GetMissionItem(item)!;
        Show(item, missionItemIcon, missionItemTF);
        Show(wanted.tradeItemID, bagItemIcon, bagItemTF);

        var have = Current.Player.GetBagNoDurabilityItemNumByMetaID(wanted.tradeItemID);
        tradeBtn.interactable = have >= wanted.tradeItemNum;
        numTF.text = tradeBtn.interactable ? $"{have}/{wanted.tradeItemNum}" : $"<color=red>{have}</color>/{wanted.tradeItemNum}";
    }

    public void OnClickTradeBtn()
    {
        Pay();
        Current.Run.TryToAddHistory(wanted.ID, TalkHistoryVo.TYPE_MISSION_ITEM);
        QBDialogManger.Instance.PopDialog(DialogConfig.MissionItemInfoDialog, wanted.ID, true);
        Close();
    }

    public void OnClickCheckItemInfo() => QBDialogManger.Instance.Open<ItemInfoDialog>(dialog => dialog.OnShow(wanted.tradeItemID, null));

    private static void Show(string item, Image icon, Text name)
    {
        icon.picture = MissionItemInfoDialog.PictureOf(item);
        name.text = QuillBoxFacade.I18N.NameOf(item);
    }

    /// <summary>
    /// Takes the price from the bag. At the airport, things that were found there are a stack of their own, which pays the rest.
    /// </summary>
    private void Pay()
    {
        var player = Current.Player;
        var owed = wanted.tradeItemNum;
        foreach (var stack in player.bagList.Where(item => item.metaID == wanted.tradeItemID).OrderBy(item => item.fromScene).ToList())
        {
            var share = Math.Min(owed, stack.num);
            if (share > 0) player.SubItemVoNumInBag(stack, share);
            owed -= share;
        }
    }
}
