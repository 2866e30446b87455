namespace KeepTheLamp;

/// <summary>The button of the shop that gives coins for watching a video. Without a video, a picture is shown instead.</summary>
public sealed class ShopVideoRewardBtn : Component
{
    public SceneObject normalIcon;
    public SceneObject videoBtn;

    private static BlackBoardVo Board => VoManger.instance.blackBoard;

    public void OnClickPlayRewardVideoBtn()
    {
        Board.lastPlayGainDiamondVideoTime = (float)Time.RealNow;
        RefreshBtn();
        QBDialogManger.Instance.PopDialog<string, Action>(
            nameof(CommonMsgDialog), QuillBoxFacade.I18N.GetText("Msg_ShowAD"), () => IADFacade.instance.PlayAD(OnVideoPlayFinish));
    }

    protected override void OnActive() => RefreshBtn();

    private void OnVideoPlayFinish(bool isGainReward)
    {
        if (isGainReward) NetworkServerVerify.instance.OnADGainDiamon(() => PlayerVoHanlder.GainCoins(GlobalConfig.IAD_SHOP_BTN_REWARD_COINS_NUM));
        RefreshBtn();
    }

    private void RefreshBtn()
    {
        Board.CheckIADVideoRewardStatus();
        normalIcon.SetActive(!Board.isCanShowGainDiamondVideoReward);
        videoBtn.SetActive(Board.isCanShowGainDiamondVideoReward);
    }
}
