namespace KeepTheLamp;

/// <summary>
/// Buys tools for the next run and puts them into the slots. The slots aren't saved: a tool belongs to the account until the run begins, so
/// nothing is lost when the game is closed before that.
/// </summary>
public sealed class ChoiceToolsDialogMediator : QBMediatorBasic
{
    private static BlackBoardVo Board => VoManger.instance.blackBoard;

    /// <summary>How many of a tool the player owns apart from those in the slots.</summary>
    public static int SpareOf(string metaID) =>
        Current.Account.GetItemVoNum(metaID) - Board.choiceToolSelectMetaIDs.Count(packed => packed == metaID);

    public override void RegisterEvent()
    {
        var bus = QuillBoxFacade.NOTIFY;
        bus.AddListener<int>(NotifyConfig.CHOICE_TOOLS_DIALOG_CLICK_LEFT_ICON, OnClickLeftSideIcon);
        bus.AddListener<string>(NotifyConfig.CHOICE_TOOLS_DIALOG_CLICK_EQUIP_BTN, OnReceiveClickEquipBtn);
        bus.AddListener<string>(NotifyConfig.CHOICE_TOOLS_DIALOG_CLICK_DEMOUNT_BTN, OnReceiveClickDemountBtn);
        bus.AddListener<string>(NotifyConfig.CHOICE_TOOLS_DIALOG_CLICK_BUY_BTN, OnReceiveClickBuyBtn);
    }

    private static void OnClickLeftSideIcon(int iconIndex)
    {
        Board.choiceToolSelectIndex = iconIndex;
        QuillBoxFacade.NOTIFY.LaterBroadcast(NotifyConfig.OUT_GAME_VO_CHANGE);
    }

    private static void OnReceiveClickEquipBtn(string metaID)
    {
        if (SpareOf(metaID) > 0) Fill(metaID);
    }

    private static void OnReceiveClickDemountBtn(string _) => Fill(null);

    private static void OnReceiveClickBuyBtn(string metaID)
    {
        var tool = MetaItemConfig.instance.GetMetaItemByID(metaID)!;
        AccountPurchase.Buy(metaID, tool.outBuyPrice, tool.IsToolForCoins, () =>
        {
            Current.Account.AddItemNum(1, metaID);
            ButtonEvents.Play(SoundManger.FX.Sell);
        });
    }

    private static void Fill(string? metaID)
    {
        Board.choiceToolSelectMetaIDs[Board.choiceToolSelectIndex] = metaID;
        QuillBoxFacade.NOTIFY.LaterBroadcast(NotifyConfig.OUT_GAME_VO_CHANGE);
    }
}
