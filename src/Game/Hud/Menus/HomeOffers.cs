namespace KeepTheLamp;

/// <summary>The buttons that are only shown in the safe house: the advert offer, airdrops, gift packs and presents.</summary>
public sealed class HomeOffers : Component
{
    public SceneObject adBtn;
    public Text adCoolDownTime;
    public SceneObject airDropBtn;
    public Transform airDropIcon;
    public GiftPackPart giftPackPart;
    public SceneObject activityRedTip;

    private bool isShaking;

    private static AdManager Ads => AdManager.Instance;

    private static DelegateMgr Events => DelegateMgr.Instance;

    public void OnClickAdBtn() => QBDialogManger.Instance.Open<ADBuffDialog>(dialog => dialog.OnShow(Ads.GetCurrentBtnAdId()));

    public void OnClickAirDropBtn() => QBDialogManger.Instance.Open<ADAirdropDialog>();

    public void OnClickActivityBtn() => ActivityListUI.OpenForSurvival();

    protected override void OnActive()
    {
        Listen(Events.adAward, Refresh);
        Listen(Events.finishAdCondition, Refresh);
        Listen(Events.changeLoadAdState, Refresh);
        Listen(Events.airdropRefresh, Refresh);
        Listen(Events.onGiftPackUpdate, Refresh);
        Listen(Events.redTipRefresh, UpdateRedTip);
        Repeat(firstAfter: 1, every: 1, OnSecond);
        Refresh();
    }

    protected override void OnStart()
    {
        Ads.CheckAirDropCycleRefresh();
        Ads.CheckAirDropServerState();
        ServerDataMgr.Instance.OnOldActivityStateRequest();
    }

    private void OnSecond()
    {
        Ads.CountDownOffer();
        Ads.CheckAirDropCycleRefresh();
        giftPackPart.OnSecond();
        Refresh();
    }

    private void Refresh()
    {
        adBtn.SetActive(AdManager.IsAdReady && Ads.CanShowSaveHouseBtnAd());
        if (adBtn.IsActiveSelf) adCoolDownTime.text = Tools.Instance.GetTimeFormatSimple(VoManger.instance.adVo.showTime);

        airDropBtn.SetActive(!Ads.IsBeforeLastAirDrop && (Ads.AirDropGiftFinish() || !Ads.IsAirDropRefused));
        ShakeAirDropIcon(!Ads.AirDropGiftFinish() && Ads.SecondsToNextAirDrop == 0);
        giftPackPart.Refresh();
    }

    private void ShakeAirDropIcon(bool shakes)
    {
        const float Degrees = 10;
        if (shakes == isShaking) return;

        isShaking = shakes;
        airDropIcon.KillTweens();
        airDropIcon.LocalAngle = shakes ? -Degrees : 0;
        if (shakes) airDropIcon.TweenAngle(Degrees, 0.45f).Ease(Ease.InOutSine).Rounds(-1, swingBack: true);
    }

    private void UpdateRedTip(RedTipType type, bool isOn)
    {
        if (type == RedTipType.Activity) activityRedTip.SetActive(isOn);
    }
}
