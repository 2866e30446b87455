namespace KeepTheLamp;

/// <summary>The page of the shop that sells parcels.</summary>
public sealed class ShopCardUI : BaseView
{
    public Button card1Btn;
    public Text card1Txt;
    public Button card10Btn;
    public Text card10Txt;
    public Button probBtn;

    protected override void OnCreate()
    {
        ButtonEvents.BindPurchase(card1Btn, () => ShopMgr.Instance.Draw(1));
        ButtonEvents.BindPurchase(card10Btn, () => ShopMgr.Instance.Draw(DrawInfo.InARow));
        AddBtnEvent(probBtn, () => UIMgr.Instance.Open<ProbabilityUI>());
    }

    protected override void OnActive()
    {
        Listen(DelegateMgr.Instance.shopDialogRefresh, UpdateCardView);
        UpdateCardView();
    }

    private void UpdateCardView()
    {
        card1Txt.text = ShopMgr.Instance.FreeCard > 0 ? QuillBoxFacade.I18N.GetText("ShopCardUI_Free") : ShopMgr.SlipsText(1);
        card10Txt.text = ShopMgr.SlipsText(DrawInfo.InARow);
    }
}
