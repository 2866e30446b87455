namespace KeepTheLamp;

/// <summary>Asks whether the slips that are missing for a parcel shall be bought.</summary>
public sealed class ShopCardNoticeUI : BaseUI
{
    /// <summary>Buy without asking from now on.</summary>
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
