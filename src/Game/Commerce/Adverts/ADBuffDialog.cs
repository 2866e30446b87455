namespace KeepTheLamp;

/// <summary>The dialog with an offer of the safe house for watching an advert.</summary>
public sealed class ADBuffDialog : QBDialogBasic, IShow<int>
{
    private const int TookAnOffer = 6;

    public Text txtContent;
    public RewardRow itemContent;

    /// <summary>The pictures for stamina, food and health.</summary>
    public SceneObject[] recoveries = [];

    public Text recoveryTxt;

    private int offerId;

    public void OnShow(int id)
    {
        offerId = id;
        var offer = AdvertisingConfig.Instance.GetSpecialAdInfo(id)!;
        txtContent.text = QuillBoxFacade.I18N.GetText(offer.Dec);

        var goods = new RewardList();
        goods.AddItems(offer.award.Select(row => row.ToGood()), null);
        itemContent.Show(goods);

        foreach (var (index, bar) in recoveries.Index())
        {
            bar.SetActive(offer.type == AdManager.ForEnergy + index);
            bar.Find("Fill")!.GetComponent<Image>()!.fillAmount = offer.recover;
        }
        var percent = MathF.Round(offer.recover * 100);
        recoveryTxt.text = goods.Count > 0 ? "" : string.Format(QuillBoxFacade.I18N.GetText("ADBuffDialog_Recover"), percent);
    }

    public void OnClickConfirm()
    {
        var offer = offerId;
        Close();
        GameSDK.Instance.ShowAd(() =>
        {
            AdManager.Instance.GetSaveHouseBtnAdReward(offer);
            ServerDataMgr.Instance.OnRpgStatisticsRequest(TookAnOffer, 1, Invariant($"{offer}"));
        });
    }
}
