namespace KeepTheLamp;

/// <summary>Asks whether to buy the missing vouchers for a parcel. Only scripts open it.</summary>
public sealed class ShopCardNoticeUI : BaseUI
{
    /// <summary>The check box to buy them without asking from now on.</summary>
    public Toggle toggle;

    private int count;

    /// <param name="parcels">One or ten.</param>
    public void SetCount(int parcels) => count = parcels;

    public void OnConfirmClick()
    {
        var parcels = count;
        Close();
        if (parcels == 0) return;

        ShopMgr.BuysSlipsUnasked = toggle.isOn;
        ShopMgr.Instance.BuySlipsAndDraw(parcels);
    }

    protected override void OnInactive() => count = 0;
}
