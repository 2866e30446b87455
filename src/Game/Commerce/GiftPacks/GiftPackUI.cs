/*
 * Builds a tab for each active pack when the screen opens and shows the details of the chosen one.
 * OnActive fills the tabs and calls Select, as a click on a tab does later, and Select marks the
 * pack as seen. GiftPackMgr.UpdateGiftPack does nothing while this screen is open, so offers that
 * run out meanwhile keep their tabs until Close.
 */
namespace KeepTheLamp;

/// <summary>The screen with the gift packs on offer.</summary>
public sealed partial class GiftPackUI : BaseUI
{
    public Image packImg;
    public Text nameTxt;
    public Text descTxt;
    public RewardRow content;
    public Text priceText;
    public Text talkTxt;
    public Image discountSign;
    public Picture[] discountSprites = [];
    public SceneObject btnContent;
    public ObjectTemplate giftBtnTemplate;

    private readonly List<GiftPackBtn> tabs = [];
    private ActiveGiftPackVo? shown;

    public void Select(ActiveGiftPackVo pack)
    {
        // Keeps a second click on the chosen tab from playing the pop again. OnActive clears shown
        // so that the first choice gets past this.
        if (pack == shown) return;

        shown = pack;
        foreach (var tab in tabs) tab.SetSelect(tab.Pack == pack);

        var offer = pack.Offer;
        packImg.picture = ItemArt.At(ShopDialogMgr.PictureOf(offer));
        HudMotion.Pop(packImg.Transform);
        nameTxt.text = ShopDialogMgr.NameOf(offer);
        descTxt.text = ShopDialogMgr.DescriptionOf(offer);
        content.Show(SurvivalGift.Of(offer).Cells());
        priceText.text = CashPrice.Of(offer.ID);
        // Discounts count from 1, so 1 takes the first picture; 0 or a number too high takes the
        // nearest end. At least one picture is needed, as Clamp throws if its upper bound is below
        // 0.
        discountSign.picture = discountSprites[Math.Clamp(pack.Row.discount - 1, 0, discountSprites.Length - 1)];
        if (GiftPackConfig.Instance.GetGiftPackTrigger(pack.curTriggerID) is { DEC.Length: > 0 } trigger)
            talkTxt.text = LanguageConfig.Instance.GetUIStr(trigger.DEC).Replace("{0}", trigger.param);

        if (pack.curTriggerShow) return;
        pack.curTriggerShow = true;
        VoManger.instance.Save();
    }

    public void OnClickBuy()
    {
        if (shown != null) QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.BUY_GIFT_PACK, shown.curTriggerID, shown.curGiftPackID);
        Close();
    }

    public override void Close()
    {
        base.Close();
        // Comes after base.Close, because the update returns at once while this screen counts as
        // open.
        GiftPackMgr.Instance.UpdateGiftPack(needSave: false);
    }

    protected override void OnActive()
    {
        base.OnActive();
        shown = null;
        tabs.Clear();
        btnContent.DestroyChildren();
        var packs = VoManger.instance.giftPackVo.giftPackList;
        foreach (var pack in packs)
        {
            tabs.Add(giftBtnTemplate.Copy<GiftPackBtn>(btnContent));
            tabs[^1].SetGiftPackData(pack, () => Select(pack));
        }

        // A pack that the player hasn't seen is chosen first.
        if ((packs.Find(pack => !pack.curTriggerShow) ?? packs.FirstOrDefault()) is { } first) Select(first);
    }
}
