namespace KeepTheLamp;

/// <summary>Explains a buff. Most can be removed a few times a day, for an advert or for diamonds.</summary>
public sealed class BuffInfoDialog : QBDialogBasic, IShow<string>
{
    /// <summary>The row of the table of adverts.</summary>
    private const int AdButton = 3;

    /// <summary>The number under which the server counts this.</summary>
    private const int RemovedABuff = 7;

    /// <summary>Buffs that can't be removed. Among them is the night, which does nothing by itself.</summary>
    private static readonly string[] lasting =
        [GlobalConfig.BUFF_ID_IN_NIGHT, GlobalConfig.BUFF_NPC_KILLER, GlobalConfig.BUFF_SAVE_HOUSE, GlobalConfig.BUFF_GLOBAL];

    public Image icon;
    public Text itemNameTF;
    public Text itemDescTF;
    public Button sureBtn;
    public Text sureTF;
    public SceneObject cancelBtn;
    public Text adCounterTxt;
    public SceneObject adIcon;
    public SceneObject diamondIcon;
    public Text diamondTxt;

    private string metaID = "";
    private bool canShowAd;
    private bool isPaying;

    private static int Price => AdvertisingConfig.Instance.GetADInGameInfoById(AdButton)?.diamondCost ?? 0;

    public void OnShow(string buffID)
    {
        var (texts, usesLeft) = (QuillBoxFacade.I18N, AdManager.Instance.GetADButtonUsableTime(AdButton));
        (metaID, isPaying) = (buffID, false);
        canShowAd = !lasting.Contains(buffID) && usesLeft > 0;
        var costsDiamonds = canShowAd && !AdManager.IsAdReady;

        icon.picture = Resources.Load<Picture>($"{GlobalConfig.BUFF_FOLDER_PATH}/{buffID}");
        itemNameTF.text = texts.NameOf(buffID);
        itemDescTF.text = texts.DescriptionOf(buffID);
        adCounterTxt.text = canShowAd ? string.Format(texts.GetText("AD_leftTime"), usesLeft) : "";
        sureTF.text = texts.GetText(canShowAd ? "BuffInfoDialog_Remove" : "Button_OK");
        sureBtn.interactable = !costsDiamonds || Current.Account.diamond >= Price;
        cancelBtn.SetActive(canShowAd);
        adIcon.SetActive(canShowAd && AdManager.IsAdReady);
        diamondIcon.SetActive(costsDiamonds);
        diamondTxt.text = $"X{Price}";
    }

    public void OnClickSureBtn()
    {
        var buffID = metaID;
        if (!canShowAd) Close();
        else if (AdManager.IsAdReady) GameSDK.Instance.ShowAd(() => Remove(buffID));
        else if (!isPaying)
        {
            isPaying = true;
            ServerDataMgr.Instance.PayDiamonds(
                ServerDataMgr.InPlaceOfAnAdvert, Price, () => Remove(buffID), failed: () => isPaying = false);
        }
    }

    private void Remove(string buffID)
    {
        AdManager.Instance.GetBuffAdReward(buffID);
        AdManager.Instance.AddADButtonCount(AdButton, 1);
        ServerDataMgr.Instance.OnRpgStatisticsRequest(RemovedABuff, 1, buffID);
        if (IsActive) CloseWithFX(SoundManger.FX.PurgeBuff);
    }
}
