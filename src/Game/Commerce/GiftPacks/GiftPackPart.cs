namespace KeepTheLamp;

/// <summary>The button at home that opens the gift packs on offer, with the remaining time of the first.</summary>
public sealed class GiftPackPart : Component
{
    public Image imgGift;
    public Text countDownTxt;

    /// <summary>The pictures for one pack and for several.</summary>
    public Picture[] giftPackSprites = [];

    private static List<ActiveGiftPackVo> Packs => VoManger.instance.giftPackVo.giftPackList;

    public void OnClick() => UIMgr.Instance.Open<GiftPackUI>();

    public void Refresh()
    {
        SceneObject.SetActive(Packs.Count > 0);
        if (Packs is not [var first, ..]) return;

        imgGift.picture = giftPackSprites[Packs.Count > 1 ? 1 : 0];
        countDownTxt.text = Tools.Instance.GetTimeFormat(first.SecondsLeft);
    }

    public void OnSecond()
    {
        if (Packs is [{ SecondsLeft: 0 }, ..]) GiftPackMgr.Instance.UpdateGiftPack(needSave: false);
    }
}
