namespace KeepTheLamp;

/// <summary>The dialog with the chain of airdrops. When all of today are taken, it shows those of tomorrow.</summary>
public sealed class ADAirdropDialog : QBDialogBasic
{
    private const int CaughtAnAirdrop = 5;
    private const int NoPlaneTip = 12;

    public SceneObject Content;
    public ObjectTemplate AirDropItem;
    public Button AdBtn;
    public SceneObject advertIcon;
    public Text countDownTxt;
    public SceneObject tomorrowTip;

    private static AdManager Ads => AdManager.Instance;

    private static bool IsOverForToday => Ads.AirDropGiftFinish() || Ads.IsAirDropRefused;

    public override void OnShow()
    {
        RefreshView();
        StopRoutines();
        StartRoutine(CountDown());
    }

    public void OnClickAdBtn()
    {
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
        Ads.AskForAirDrop(allowed: () =>
        {
            if (AdManager.IsAdReady) GameSDK.Instance.ShowAd(Take);
            else Take();
        }, refused: () =>
        {
            TipsMgr.Instance.OpenTipOfRow(NoPlaneTip);
            Close();
        });
    }

    protected override void OnActive() => Listen(DelegateMgr.Instance.airdropRefresh, RefreshView);

    private static void Take()
    {
        Ads.TakeAirDropItem();
        ServerDataMgr.Instance.OnRpgStatisticsRequest(CaughtAnAirdrop, 1);
    }

    private void RefreshView()
    {
        var isOver = IsOverForToday;
        var cycle = VoManger.instance.adVo.airdropRoundCount + (isOver ? 1 : 0);
        var next = isOver ? 0 : Ads.GetAirdropIndex();
        Content.DestroyChildren();
        foreach (var (index, row) in AdvertisingConfig.Instance.EveryStart.Index())
            AirDropItem.Copy<ADItemIcon>(Content).Show(AirDrop.Of(row, cycle), index - next, isToday: !isOver);

        AdBtn.SceneObject.SetActive(!isOver);
        tomorrowTip.SetActive(isOver);
        ShowWait();
    }

    private void ShowWait()
    {
        var seconds = IsOverForToday ? 0 : Ads.SecondsToNextAirDrop;
        AdBtn.interactable = seconds == 0;
        advertIcon.SetActive(seconds == 0 && AdManager.IsAdReady);
        countDownTxt.text = seconds == 0 ? ""
            : string.Format(QuillBoxFacade.I18N.GetText("ADAirdropDialog_Wait"), Tools.Instance.GetTimeFormat(seconds));
    }

    private IEnumerator<Wait> CountDown()
    {
        while (true)
        {
            Ads.CheckAirDropCycleRefresh();
            ShowWait();
            yield return Wait.RealSeconds(1);
        }
    }
}
