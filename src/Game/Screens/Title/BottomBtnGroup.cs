/*
 * Opens the dialogs behind the small buttons, and handles logging out and restoring purchases.
 * Restoring runs through two notices: the first one's button leads to ConfirmResotre, and the
 * second tells the outcome once the purchase code has answered.
 */
namespace KeepTheLamp;

/// <summary>The row of small buttons at the foot of the title.</summary>
public sealed class BottomBtnGroup : Component
{
    public void OnClickOpenTreasureBoxListDialog() => QBDialogManger.Instance.Open<TreasureBoxListDialog>();

    public void OnClickOpenSettingDialog() => QBDialogManger.Instance.Open<SettingDialog>();

    public void OnClickLeaderboardBtn() => QBDialogManger.Instance.Open<LeaderboardDialog>();

    public void OnClickPopAnnounceDialog() => QBDialogManger.Instance.Open<AnnounceDialog>();

    public void OnClickPopDialoyRewardDialog() => QBDialogManger.Instance.Open<DailyRewardDialog>();

    /// <summary>
    /// The restoring is handed to World.Post by the notice's button, not run directly inside its
    /// handler.
    /// </summary>
    public void OnClickResotreBtn() => Tell("Msg_RestoreProduct", () => World.Post(ConfirmResotre));

    public void OnClickLogout()
    {
        var (texts, question) = (QuillBoxFacade.I18N, new NewTipData());
        question.SetContent(texts.GetText("Dialog_Announce_03"));
        question.SetLeftBtn(texts.GetText("Button_OK"), GameSDK.Instance.Logout);
        // Cancel has no action of its own; only the left button leads to Logout.
        question.SetRightBtn(texts.GetText("Button_Cancel"), null);
        question.SetShowItem(NewTipData.Lantern);
        UIMgr.Instance.Open<NewTipUI>().GenerateTip(question);
    }

    /// <summary>
    /// The answer only picks the text. The null means that no step follows this notice, which ends
    /// the chain.
    /// </summary>
    private static void ConfirmResotre() => GamePurchaseFacade.instance.ResotreAllProduct(
        isSucceed => Tell(isSucceed ? "Msg_RestoreProductSucceed" : "Msg_RestoreProductFailed", null));

    private static void Tell(string key, Action? then) => QBDialogManger.Instance.Open<CommonMsgOneBtnDialog>(
        dialog => dialog.OnShow(QuillBoxFacade.I18N.GetText(key), QuillBoxFacade.I18N.GetText("Button_OK"), then));
}
