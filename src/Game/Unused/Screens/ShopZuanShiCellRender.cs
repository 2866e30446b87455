namespace KeepTheLamp;

/// <summary>The cell of diamonds that are sold for money.</summary>
public sealed class ShopZuanShiCellRender : ShopCellRender
{
    public Text gainNumTF;

    protected override string PurchaseEvent => NotifyConfig.SHOP_DIALOG_BUY_DIAMOND;

    protected override void Refresh()
    {
        base.Refresh();
        gainNumTF.text = $"x{Offer.gainDiamondNum}";
    }
}
