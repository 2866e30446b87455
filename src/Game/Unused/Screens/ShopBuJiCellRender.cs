namespace KeepTheLamp;

/// <summary>The cell of a box of supplies, with its contents and how often it was bought.</summary>
public sealed class ShopBuJiCellRender : ShopCellRender
{
    public Text numTF;

    /// <summary>The small pictures before the lines of the contents.</summary>
    public Image[] goods = [];

    protected override string PurchaseEvent => NotifyConfig.SHOP_DIALOG_BUY_BUJI;

    /// <summary>Opens the description of the first thing in the box.</summary>
    public void SetClick() => UIMgr.Instance.Open<ItemDetailUI>().SetOldModId(Offer.gainItemList[0].metaID, count: 1, reformLv: 0);

    protected override void Refresh()
    {
        base.Refresh();
        if (!Offer.IsFromList) descTF.text = ShopDialogMgr.ContentsOf(Offer);
        var listed = descTF.text == ShopDialogMgr.ContentsOf(Offer) ? Offer.gainItemList : [];
        foreach (var (line, picture) in goods.Index())
        {
            picture.SceneObject.SetActive(line < listed.Length);
            if (line < listed.Length) picture.picture = ItemArt.Icon(listed[line].metaID);
        }
        numTF.text = $"{ShopDialogMgr.GetItemByTimeById(metaID)}/{Offer.maxBuyNum}";
    }
}
