using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>The tickets that pay something every day: two for each mode.</summary>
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

    /// <summary>A second ticket lasts on from the end of the first.</summary>
    internal void Sell(string offer)
    {
        if (!offers.TryGetValue(offer, out var card)) return;

        var rules = CardConfig.Instance.GetCardInfoById(card);
        var ticket = held.GetValueOrDefault(card) ?? new Ticket();
        var from = ticket.until > Clock.LocalNow.Date ? ticket.until : Clock.LocalNow.Date;
        ticket.isForGood = rules.time == CardInfo.ForGood;
        ticket.until = ticket.isForGood ? from : from.AddDays(rules.time);
        held[card] = ticket;
        The<Purse>().Add(MoneyKind.Diamonds, rules.F_diamond);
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
        return ticket.isForGood ? CardInfo.ForGood : Math.Max(0, (ticket.until - Clock.LocalNow.Date).Days);
    }

    private int LastClaim(int card) => held.TryGetValue(card, out var ticket) ? ticket.lastClaim : 0;
}

internal sealed class Ticket
{
    public bool isForGood;
    public DateTime until;
    public int lastClaim;
}
