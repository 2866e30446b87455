namespace KeepTheLamp;

/// <summary>A boy in the safe house who gives a present for watching a video, every third day and if there is a video.</summary>
public sealed class SafeHouseTVKid : Component, IInteractiveable
{
    private const int DaysBetweenOffers = 3;
    private const string Present = "IADGameReward";

    public float InteractiveRange => 0.66f;

    public bool IsPlayUseInteractiveItemAnimation => false;

    public void Interactive(SceneObject user)
    {
        Current.Run.playIADRewardTime++;
        SceneObject.SetActive(false);
        QBDialogManger.Instance.Open<CommonMsgDialog>(dialog => dialog.OnShow(QuillBoxFacade.I18N.GetText("Msg_ShowAD"), PlayVideo));
    }

    protected override void OnStart() =>
        SceneObject.SetActive(
            Current.Run.date.day >= DaysBetweenOffers * (Current.Run.playIADRewardTime + 1) && IADFacade.instance.IsHaveAD());

    private static void PlayVideo()
    {
        QBTimeScale.instance.Pause();
        IADFacade.instance.PlayAD(isRewarded =>
        {
            QBTimeScale.instance.Resume();
            if (!isRewarded) return;

            foreach (var item in MetaItemDropConfig.instance.CreateNewDropList(Present))
                PlayerVoHanlder.GainItem(item.metaID, item.num, reformLv: 0, showTip: true);
        });
    }
}
