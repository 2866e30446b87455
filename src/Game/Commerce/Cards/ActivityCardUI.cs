namespace KeepTheLamp;

/// <summary>The page on which passes are bought, and their daily diamonds are taken.</summary>
public sealed class ActivityCardUI : ActivityPage
{
    public OfferCard[] tickets = [];
    public Text[] dayTxts = [];

    public override void Draw(ActivityListUI screen)
    {
        var cards = screen.Cards;
        foreach (var (index, (id, offer)) in cards.OnSale.Index())
        {
            var (ticket, row, daysLeft) = (tickets[index], CardConfig.Instance.GetCardInfoById(id), cards.GetYMCardEndTime(id));
            var isHeld = daysLeft != 0;
            ticket.ShowOffer(offer);
            ticket.SetTexts(row.name, row.dec);
            ticket.goods.Show(DiamondsOf(row, isHeld));
            dayTxts[index].text = $"{QuillBoxFacade.I18N.GetText(isHeld ? "ActivityListUI_TimeLeft" : "ActivityListUI_ValidFor")} {GetTimeStr(isHeld ? daysLeft : row.time)}";

            if (!isHeld) ticket.ForSale(CashPrice.Of(offer), () => QuillBoxFacade.NOTIFY.Broadcast(cards.PurchaseEvent, offer));
            else if (cards.HadGiftToday(id)) ticket.Spent(QuillBoxFacade.I18N.GetText("ActivityListUI_Tomorrow"), TellItIsCollected);
            else ticket.Ready(QuillBoxFacade.I18N.GetText("ActivityListUI_TakePay"), () => cards.AskForGift(id));
        }
    }

    private static void TellItIsCollected() => NetworkNotices.ShowRefusal((int)ServerError.CollectedToday);

    private static string GetTimeStr(int days) => days == CardInfo.ForGood ? QuillBoxFacade.I18N.GetText("ActivityListUI_ForGood") : string.Format(QuillBoxFacade.I18N.GetText("ActivityListUI_Days"), days);

    private static RewardList DiamondsOf(CardInfo row, bool isHeld)
    {
        var cells = new RewardList();
        if (!isHeld) Add(row.F_diamond, "ActivityListUI_AtOnce");
        Add(row.diamond, "ActivityListUI_EachDay");
        return cells;

        void Add(int diamonds, string when) => cells.AddMoney(diamonds, cell =>
        {
            cell.SetDimondView(diamonds);
            cell.nameTxt!.text = QuillBoxFacade.I18N.GetText(when);
        });
    }
}
