namespace KeepTheLamp;

/// <summary>The page with the present for the first purchase.</summary>
public sealed class FirstRechargeUI : ActivityPage
{
    public OfferCard gift;
    public Text priceTxt;

    public override void Draw(ActivityListUI screen)
    {
        var activities = screen.Activities;
        gift.goods.Show(activities.CellsOf(ActivityType.FirstRecharge, 0));
        priceTxt.text = activities.FirstRecharge == ActivityState.Unpaid ? CashPrice.Of(activities.FirstOffer) : "";
        switch (activities.FirstRecharge)
        {
            case ActivityState.Unpaid: gift.ForSale(QuillBoxFacade.I18N.GetText("ActivityListUI_GoAndPay"), () => activities.Buy(activities.FirstOffer)); break;
            case ActivityState.Ready:
                gift.Ready(QuillBoxFacade.I18N.GetText("ActivityListUI_Take"), () => activities.OnGetGiftRequest(ActivityType.FirstRecharge, 0));
                break;
            default: gift.Done(QuillBoxFacade.I18N.GetText("ActivityListUI_Taken")); break;
        }
    }
}
