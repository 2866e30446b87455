namespace KeepTheLamp;

/// <summary>A card of the shop, which sells goods for prestige. The cards of the other pages are derived from it.</summary>
public class PrestigeShopItem : Component
{
    public ItemIcon itemIcon;
    public Text nameTxt;
    public Image costImg;
    public Text costTxt;
    public SceneObject imgSoleOut;
    public Button ClickBtn;
    public SceneObject selectImg;

    public string shopItemID { get; private set; } = "";

    public virtual bool IsSoldOut => PrestigeGoods.Left(Goods) == 0;

    private PrestigeInfo Goods => DropConfig.Instance.GetPrestigeInfoByID(shopItemID)!;

    public void SetId(string shopID)
    {
        shopItemID = SceneObject.Name = shopID;
        Refresh();
    }

    public void SetClickAction(Action action) => ButtonEvents.Bind(ClickBtn, action, SoundManger.FX.GUI_Click);

    public void SetSelect(bool isSelect) => selectImg.SetActive(isSelect);

    public virtual void Refresh()
    {
        itemIcon.SetIconByPath(ItemArt.Folder + shopItemID);
        itemIcon.SetItemNum(Goods.count);
        Label(Goods.name, PrestigeGoods.MoneyPicture(Goods), PrestigeGoods.PriceText(Goods, count: 1));
    }

    public virtual void ShowIn(ShopDetailPanel detail) => detail.Show(Goods);

    /// <param name="count">The number. Only goods for prestige can be bought several at once.</param>
    public virtual void OnClickBuyBtn(int count)
    {
        if (Goods.RMB != "") QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.SHOP_DIALOG_BUY_PRESTIGE, Goods.RMB);
        else ServerDataMgr.Instance.OnRpgBuyPrestigeItem(ServerDataMgr.WithPrestige, shopItemID, count);
    }

    protected void Label(string name, string moneyPicture, string price)
    {
        nameTxt.text = name;
        costImg.picture = ItemArt.At(moneyPicture);
        costTxt.text = price;
        imgSoleOut.SetActive(IsSoldOut);
    }
}
