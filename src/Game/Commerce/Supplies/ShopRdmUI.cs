namespace KeepTheLamp;

/// <summary>The panel beside the odd shelf, with the time until its offers change and the button that changes them now.</summary>
public sealed class ShopRdmUI : Component
{
    /// <summary>What a request for the shelf means: to look at it, or to change the offers by time, for free or for diamonds.</summary>
    public enum RefreshType { Zero, GET, TimeRefresh, FreeRefresh, CashRefresh }

    public SceneObject freeTimeObj;
    public Text freeTimeTxt;
    public SceneObject refreshTimeObj;
    public Text refreshTimeTxt;
    public Button refreshBtn;
    public SceneObject refreshIcon;
    public Text refreshPriceTxt;

    /// <summary>Whether the new shelf was requested after the time was over.</summary>
    private bool isRequested;
    private int shownSeconds;

    private static ShopMgr Shop => ShopMgr.Instance;

    private static RefreshType NextRefresh =>
        Shop.GetRefreshTime() < 1 ? RefreshType.TimeRefresh : Shop.GetFreeCount() > 0 ? RefreshType.FreeRefresh : RefreshType.CashRefresh;

    protected override void OnCreate() => ButtonEvents.BindPurchase(refreshBtn, ChangeOffers);

    protected override void OnActive()
    {
        Listen(DelegateMgr.Instance.shopDialogRefresh, UpdateView);
        UpdateView();
    }

    protected override void OnFrame()
    {
        if (Shop.GetRefreshTime() != shownSeconds) UpdateRdmShopView();
        if (shownSeconds > 0 || isRequested) return;

        isRequested = true;
        AskForShelf();
    }

    /// <summary>The same button is free a few times a day, so its price would be paid by accident.</summary>
    private static void ChangeOffers()
    {
        if (NextRefresh != RefreshType.CashRefresh)
        {
            AskForShelf();
            return;
        }
        var seconds = Shop.GetRefreshTime();
        UIMgr.Instance.OpenTips(string.Format(QuillBoxFacade.I18N.GetText("ShopListUI_AskToChange"), Shop.GetRefreshPrice()), () =>
        {
            // New offers may have come by themselves in the meantime.
            if (Shop.GetRefreshTime() <= seconds) AskForShelf();
        });
    }

    private static void AskForShelf() => ServerDataMgr.Instance.GetShopRequest(ShopMgr.OddShelf, NextRefresh);

    private void UpdateView()
    {
        isRequested = false;
        UpdateRdmShopView();
    }

    private void UpdateRdmShopView()
    {
        var (seconds, free, costs) = (Shop.GetRefreshTime(), Shop.GetFreeCount(), NextRefresh == RefreshType.CashRefresh);
        shownSeconds = seconds;
        freeTimeObj.SetActive(free > 0);
        freeTimeTxt.text = Invariant($"{free}/{DropConfig.Instance.GetRdmShopFreeCount()}");
        refreshTimeObj.SetActive(free < 1);
        refreshTimeTxt.text =
            string.Format(QuillBoxFacade.I18N.GetText("ShopListUI_Countdown"), $"{seconds / 3600:00}", $"{seconds / 60 % 60:00}", $"{seconds % 60:00}");
        refreshIcon.SetActive(costs);
        refreshPriceTxt.text = costs ? Invariant($"{Shop.GetRefreshPrice()}") : QuillBoxFacade.I18N.GetText("ShopListUI_Free");
    }
}
