using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>The tickets that pay something every day: 1 and 2 for the story mode, 4 and 5 for the survival game.</summary>
internal sealed class Tickets : Topic
{
    internal const string FirstOfSurvival = "NewShopItem074";
    internal const string SecondOfSurvival = "NewShopItem075";

    private const int ForGood = -1;

    private static readonly Dictionary<string, int> offers = new()
    {
        ["ShopItem060"] = 1,
        ["ShopItem061"] = 2,
        [FirstOfSurvival] = 4,
        [SecondOfSurvival] = 5,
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
        ticket.isForGood = rules.time == ForGood;
        ticket.until = ticket.isForGood ? from : from.AddDays(rules.time);
        held[card] = ticket;
        The<Purse>().Add(MoneyKind.Diamonds, rules.F_diamond);
    }

    [Answers(GameConst.RpgGetMYCardTimeRequest)]
    private RpgGetMYCardTimeResponse ShowForStory(RpgGetMYCardTimeRequest _) => new()
    {
        MCardEnd = DaysLeft(1),
        MCardGet = LastClaim(1),
        YCardEnd = DaysLeft(2),
        YCardGet = LastClaim(2),
        YmdTime = Today,
    };

    [Answers(GameConst.OldGetCardTimeRequest)]
    private OldGetCardTimeResponse ShowForSurvival(OldGetCardTimeRequest _) => new()
    {
        ZCardEnd = DaysLeft(4),
        ZCardGet = LastClaim(4),
        WCardEnd = DaysLeft(5),
        WCardGet = LastClaim(5),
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
        return ticket.isForGood ? ForGood : Math.Max(0, (ticket.until - Clock.LocalNow.Date).Days);
    }

    private int LastClaim(int card) => held.TryGetValue(card, out var ticket) ? ticket.lastClaim : 0;
}

internal sealed class Ticket
{
    public bool isForGood;
    public DateTime until;
    public int lastClaim;
}
