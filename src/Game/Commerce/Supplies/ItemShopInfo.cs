namespace KeepTheLamp;

/// <summary>The card of a pack or of an offer on the odd shelf, in the shop of the story mode.</summary>
public sealed class ItemShopInfo : Component
{
    public ItemView goods;
    public Text itemname;
    public Text tips;
    public Button infoBtn;
    public Button buyBtn;
    public Image priceIcon;
    public Text price;

    /// <summary>The stamp on a sold offer.</summary>
    public SceneObject contSell;

    /// <summary>The parts that show an additional gift.</summary>
    public SceneObject addObj;
    public Image addIcon;
    public Text addNum;

    private int shopId;
    private int index;
    private ShopSellItem? shown;

    /// <param name="key">The server's number for the offer.</param>
    public void Show(ShopSellItem offer, int shop, int key)
    {
        if (shown != null && shown != offer) HudMotion.Pop(goods.Transform);
        (shown, shopId, index) = (offer, shop, key);
        infoBtn.SceneObject.SetActive(shop == ShopMgr.Packs);
        (itemname.text, tips.text, price.text) = (offer.name, offer.dec, Invariant($"{offer.price}"));
        priceIcon.picture = ItemArt.At(offer.priceType == ShopSellItem.ForGold ? ItemArt.Gold : ItemArt.Diamond);
        buyBtn.SceneObject.SetActive(offer.num > 0);
        contSell.SetActive(offer.num < 1);

        goods.SetItemId(offer.itemId, BagItemType.Item, showBagCount: false);
        if (shop == ShopMgr.OddShelf && offer.num > 0) goods.SetItemCount(Invariant($"X{offer.num}"));
        goods.SetTouchAction(_ => ClickInfoBtn());

        addObj.SetActive(offer.addNum > 0);
        (addIcon.picture, addNum.text) = (ItemArt.Icon(offer.addIcon), Invariant($"+{offer.addNum}"));
    }

    protected override void OnCreate()
    {
        ButtonEvents.BindPurchase(buyBtn, Buy);
        ButtonEvents.Bind(infoBtn, ClickInfoBtn, SoundManger.FX.GUI_Click);
    }

    /// <summary>Buys the offer. If it costs diamonds, the player is asked first.</summary>
    private void Buy()
    {
        if (shown is not { priceType: ShopSellItem.ForDiamonds } dear)
        {
            Order();
            return;
        }
        UIMgr.Instance.OpenTips(string.Format(QuillBoxFacade.I18N.GetText("ShopListUI_AskToBuy"), dear.name, dear.price), () =>
        {
            // The shelf changes in time, also while the player makes up his mind.
            if (shown == dear) Order();
            else NetworkNotices.ShowRefusal((int)ServerError.SoldOut);
        });
    }

    private void Order() => ServerDataMgr.Instance.ShopBuyRequest(index, shopId);

    private void ClickInfoBtn()
    {
        if (shopId == ShopMgr.Packs) UIMgr.Instance.Open<ShopPackDetailUI>().SetId(index);
        else Tools.Instance.ShowItemDetailTip(goods.Id, BagItemType.Item);
    }
}
