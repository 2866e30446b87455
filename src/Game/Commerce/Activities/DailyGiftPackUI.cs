namespace KeepTheLamp;

/// <summary>The page with the three bags of the day.</summary>
public sealed class DailyGiftPackUI : ActivityPage
{
    public OfferCard[] itemPacks = [];

    public override void Draw(ActivityListUI screen)
    {
        foreach (var (index, card) in itemPacks.Index()) Draw(card, screen.Activities, id: index + 1);
    }

    private static void Draw(OfferCard card, Activities activities, int id)
    {
        var offer = activities.DailyOffers[id - 1];
        var isForSale = offer != "";
        card.goods.Show(activities.CellsOf(ActivityType.DailyGiftPack, id));
        if (isForSale) card.ShowOffer(offer);

        switch (activities.dailyGift.Find(bag => bag.id == id)?.ntype)
        {
            case null: card.Done(""); break;
            case ActivityState.Taken: card.Done(QuillBoxFacade.I18N.GetText("ActivityListUI_Taken")); break;
            case ActivityState.Unpaid when isForSale: card.ForSale(CashPrice.Of(offer), () => activities.Buy(offer)); break;
            default:
                var label = QuillBoxFacade.I18N.GetText(activities.DailyPrice(id) == 0 ? "ActivityListUI_TakeFree" : "ActivityListUI_Take");
                card.Ready(label, () => activities.OnGetGiftRequest(ActivityType.DailyGiftPack, id));
                break;
        }
    }
}
