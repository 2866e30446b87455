/*
 * Shows how far a crop has grown and offers the ways to hurry or harvest it. OnShow stores the
 * bed, and DoRefresh draws everything from it. The buttons change nothing in the bed themselves:
 * they broadcast its index to GardenDialogMediator, and after a speed-up the dialog redraws, while
 * a harvest closes it.
 */
namespace KeepTheLamp;

/// <summary>The dialog of a garden bed in which something grows. It can be harvested, or sped up by an advert.</summary>
public sealed class GardenHarvestDialog : QBDialogBasic, IShow<int>
{
    /// <summary>The row of <see cref="ADInGameInfo"/> that limits how often an advert can be used here.</summary>
    private const int AdButton = 1;

    /// <summary>The number of this event in the server's statistics.</summary>
    private const int HurriedACrop = 4;

    public Nook icon;
    public Image growthBar;
    public Text remainTimeTF;
    public SceneObject speedUpGroup;
    public ItemIcon fertilizerIcon;
    public Button speedUpBtn;
    public SceneObject harvestGroup;
    public ItemIcon gainItemIcon;
    public SceneObject AdObj;
    public Button btn_AD;
    public Text txt_adCount;
    public SceneObject adIcon;

    private GardenVo plot;

    public void OnShow(int index)
    {
        plot = Current.Run.GetOrCreateGardenVo(index);
        DoRefresh();
    }

    public void OnClickHarvestBtn()
    {
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.GARDEN_DIALOG_CLICK_HARVEST_BTN, plot.index);
        Close();
    }

    public void OnClickSpeedUpBtn() => SpeedUp(NotifyConfig.GARDEN_DIALOG_CLICK_SPEED_UP_BTN);

    /// <summary>
    /// The use is counted, reported and rewarded only in the callback, so a mere click gives no
    /// saved time. The count rises before SpeedUp, whose redraw then shows the uses left.
    /// </summary>
    public void OnClickADSpeedUp() => GameSDK.Instance.ShowAd(() =>
    {
        AdManager.Instance.AddADButtonCount(AdButton, 1);
        ServerDataMgr.Instance.OnRpgStatisticsRequest(HurriedACrop, 1);
        SpeedUp(NotifyConfig.GARDEN_DIALOG_CLICK_AD_SPEED_UP_BTN);
    });

    private void SpeedUp(string how)
    {
        QuillBoxFacade.NOTIFY.Broadcast(how, plot.index);
        // Must follow the broadcast, because the handler moves the finish time that this redraw is
        // meant to show.
        DoRefresh();
        HudMotion.Pop(icon.thing.Transform);
    }

    private void DoRefresh()
    {
        var (texts, isRipe) = (QuillBoxFacade.I18N, plot.IsAlreadyFinish());
        // Splits the rest into whole hours and leftover seconds, which become minutes below. With
        // 3600 seconds to the hour and 60 to the minute, 5400 gives 1 and 30.
        var (hours, seconds) = Math.DivRem(plot.SecondsLeft, GameDateTime.HOUS_SECOND);
        icon.Show(GardenArt.Of(plot));
        growthBar.fillAmount = plot.Growth;
        remainTimeTF.text = isRipe
            ? texts.GetText("GardenHarvestDialog_Ripe")
            : string.Format(texts.GetText("GardenHarvestDialog_01"), hours, seconds / GameDateTime.MIN_SECOND);

        harvestGroup.SetActive(isRipe);
        if (plot.Crop is { } crop) gainItemIcon.DisplayAsInventoryIcon(crop.ID, crop.gainNum, 0);
        else gainItemIcon.SetAsEmpty();

        var fertilizer = Current.Player.GetOwnItemNumByMetaId(GlobalConfig.FERTILIZER_META_ID);
        // Exactly one of the two groups is visible: harvest for a ripe crop, speed-up for any
        // other.
        speedUpGroup.SetActive(!isRipe);
        fertilizerIcon.DisplayAsItemCostIcon(GlobalConfig.FERTILIZER_META_ID, fertilizer, 1);
        fertilizerIcon.SetClickDetail(GlobalConfig.FERTILIZER_META_ID, 0);
        speedUpBtn.interactable = fertilizer > 0;

        // The advert part vanishes when no advert is ready; when only the uses have run out, it
        // stays with a disabled button.
        AdObj.SetActive(!isRipe && AdManager.IsAdReady);
        UpdateADBtnState();
    }

    private void UpdateADBtnState()
    {
        // A negative number of uses is shown as 0.
        var uses = Math.Max(0, AdManager.Instance.GetADButtonUsableTime(AdButton));
        btn_AD.interactable = uses > 0;
        adIcon.SetActive(uses > 0);
        txt_adCount.text = string.Format(QuillBoxFacade.I18N.GetText("AD_leftTime"), uses);
    }
}
