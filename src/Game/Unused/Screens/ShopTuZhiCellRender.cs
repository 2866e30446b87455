namespace KeepTheLamp;

/// <summary>The cell of a blueprint, which is for sale or already known.</summary>
public sealed class ShopTuZhiCellRender : ShopCellRender
{
    public SceneObject lockIcon;
    public SceneObject unlockIcon;

    protected override string PurchaseEvent => NotifyConfig.SHOP_DIALOG_BUY_TUZHI;

    protected override void Refresh()
    {
        base.Refresh();
        var isOwned = ShopDialogMgr.IsSoldOut(Offer);
        unlockIcon.SetActive(isOwned);
        lockIcon.SetActive(!isOwned);
        buyBtn.SceneObject.SetActive(!isOwned);
    }
}
