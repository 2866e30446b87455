using static System.FormattableString;

namespace KeepTheLamp;

/// <summary>The card of a pack, or of an offer on the odd shelf.</summary>
public sealed class ItemShopInfo : Component
{
    public ItemView goods;
    public Text itemname;
    public Text tips;
    public Button buyBtn;
    public Image priceIcon;
    public Text price;

    /// <summary>The stamp on what is sold.</summary>
    public SceneObject contSell;

    /// <summary>What comes on top.</summary>
    public SceneObject addObj;
    public Image addIcon;
    public Text addNum;

    private int shopId;
    private int index;

    /// <param name="key">What the server knows the offer by.</param>
    public void Show(ShopSellItem offer, int shop, int key)
    {
        (shopId, index) = (shop, key);
        (itemname.text, tips.text, price.text) = (offer.name, offer.dec, Invariant($"{offer.price}"));
        priceIcon.picture = ItemArt.At(offer.priceType == ShopSellItem.ForGold ? ItemArt.Gold : ItemArt.Diamond);
        buyBtn.SceneObject.SetActive(offer.num > 0);
        contSell.SetActive(offer.num < 1);

        goods.SetItemId(offer.itemId, BagItemType.Item, showBagCount: false);
        if (shop == ShopMgr.OddShelf && offer.num > 0) goods.SetItemCount(Invariant($"X{offer.num}"));
        goods.SetTouchAction(ClickInfoBtn);

        addObj.SetActive(offer.addNum > 0);
        (addIcon.picture, addNum.text) = (ItemArt.Icon(offer.addIcon), Invariant($"+{offer.addNum}"));
    }

    protected override void OnCreate() => ButtonEvents.BindPurchase(buyBtn, () => ServerDataMgr.Instance.ShopBuyRequest(index, shopId));

    private void ClickInfoBtn(int item)
    {
        if (shopId == ShopMgr.Packs) UIMgr.Instance.Open<ShopPackDetailUI>().SetId(index);
        else Tools.Instance.ShowItemDetailTip(item, BagItemType.Item);
    }
}
