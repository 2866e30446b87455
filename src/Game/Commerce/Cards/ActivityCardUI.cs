namespace KeepTheLamp;

/// <summary>The page on which tickets are bought, and their diamonds fetched each day.</summary>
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
            dayTxts[index].text = $"{Phrases.Say(isHeld ? "剩余有效时间" : "有效时间")} {GetTimeStr(isHeld ? daysLeft : row.time)}";

            if (!isHeld) ticket.ForSale(CashPrice.Of(offer), () => QuillBoxFacade.NOTIFY.Broadcast(cards.PurchaseEvent, offer));
            else if (cards.HadGiftToday(id)) ticket.Spent(Phrases.Say("明天再来"), TellItIsCollected);
            else ticket.Ready(Phrases.Say("领取收益"), () => cards.AskForGift(id));
        }
    }

    private static void TellItIsCollected() => NetworkNotices.ShowRefusal((int)ServerError.CollectedToday);

    private static string GetTimeStr(int days) => days == CardInfo.ForGood ? Phrases.Say("永久") : string.Format(Phrases.Say("{0}天"), days);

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
