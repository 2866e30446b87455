using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>The passes, such as the monthly one, which give something every day. Each mode has two.</summary>
internal sealed class Tickets : Topic
{
    private static readonly Dictionary<string, int> offers = new()
    {
        [MYCardMgr.MonthCardOffer] = MYCardMgr.MonthCard,
        [MYCardMgr.YearCardOffer] = MYCardMgr.YearCard,
        [AdventureVIPMgr.ZCardOffer] = AdventureVIPMgr.ZCard,
        [AdventureVIPMgr.WCardOffer] = AdventureVIPMgr.WCard,
    };

    public Dictionary<int, Ticket> held = [];

    internal bool Holds(int card) => DaysLeft(card) != 0;

    /// <summary>Sells a pass. If the player has one already, the new one begins when that ends.</summary>
    internal void Sell(string offer)
    {
        if (!offers.TryGetValue(offer, out var card)) return;

        var rules = CardConfig.Instance.GetCardInfoById(card);
        // The clock may be behind now. By what it shows, the pass would have run out when it is put right.
        var latest = The<Days>().lived.Max.ToDateTime(default);
        if (!Holds(card)) held[card] = new Ticket { soldOn = latest, until = latest, lastClaim = LastClaim(card) };
        var ticket = held[card];
        ticket.isForGood = rules.time == CardInfo.ForGood;
        if (!ticket.isForGood) ticket.until = ticket.until.AddDays(rules.time);
        The<Purse>().Add(MoneyKind.Diamonds, rules.F_diamond);
    }

    /// <summary>To be called once on each day of the calendar.</summary>
    internal void CountDay()
    {
        foreach (var ticket in held.Values) ticket.lived++;
    }

    [Answers(GameConst.RpgGetMYCardTimeRequest)]
    private RpgGetMYCardTimeResponse ShowForStory(RpgGetMYCardTimeRequest _) => new()
    {
        MCardEnd = DaysLeft(MYCardMgr.MonthCard),
        MCardGet = LastClaim(MYCardMgr.MonthCard),
        YCardEnd = DaysLeft(MYCardMgr.YearCard),
        YCardGet = LastClaim(MYCardMgr.YearCard),
        YmdTime = Today,
    };

    [Answers(GameConst.OldGetCardTimeRequest)]
    private OldGetCardTimeResponse ShowForSurvival(OldGetCardTimeRequest _) => new()
    {
        ZCardEnd = DaysLeft(AdventureVIPMgr.ZCard),
        ZCardGet = LastClaim(AdventureVIPMgr.ZCard),
        WCardEnd = DaysLeft(AdventureVIPMgr.WCard),
        WCardGet = LastClaim(AdventureVIPMgr.WCard),
        CurTime = Today,
    };

    [Answers(GameConst.RpgGetCardGiftRequest)]
    private RpgGetCardGiftResponse ClaimForStory(RpgGetCardGiftRequest request) =>
        new() { Id = request.Id, Cash = Claim(request.Id), YmdTime = Today };

    [Answers(GameConst.OldGetCardGiftRequest)]
    private OldGetCardGiftResponse ClaimForSurvival(OldGetCardGiftRequest request) =>
        new() { Id = request.Id, Cash = Claim(request.Id), YmdTime = Today };

    private int Claim(int card)
    {
        if (!Holds(card)) throw new Refusal(ServerError.NothingToCollect);
        if (LastClaim(card) == Today) throw new Refusal(ServerError.CollectedToday);

        held[card].lastClaim = Today;
        var diamonds = CardConfig.Instance.GetCardInfoById(card).diamond;
        The<Purse>().Add(MoneyKind.Diamonds, diamonds);
        return diamonds;
    }

    private int DaysLeft(int card)
    {
        if (!held.TryGetValue(card, out var ticket)) return 0;
        if (ticket.isForGood) return CardInfo.ForGood;

        // The date counts days without the player too. If a wrong clock has put it far off, the days with him tell the end.
        var unlived = (ticket.until - ticket.soldOn).Days - ticket.lived;
        return Math.Max(0, Math.Min(unlived, (ticket.until - Clock.LocalNow.Date).Days));
    }

    private int LastClaim(int card) => held.TryGetValue(card, out var ticket) ? ticket.lastClaim : 0;
}

internal sealed class Ticket
{
    public bool isForGood;
    public DateTime soldOn;
    public DateTime until;

    /// <summary>How many days of the calendar have come since the sale.</summary>
    public int lived;
    public int lastClaim;
}
