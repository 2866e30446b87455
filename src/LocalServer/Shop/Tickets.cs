using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>The tickets that pay something every day: 1 and 2 for the stages, 4 and 5 for the survival game.</summary>
internal sealed class Tickets : Topic
{
    private const int ForGood = -1;

    public Dictionary<int, Ticket> held = [];

    [Answers(GameConst.RpgGetMYCardTimeRequest)]
    private RpgGetMYCardTimeResponse ShowForStages(RpgGetMYCardTimeRequest _) => new()
    {
        MCardEnd = DaysLeft(1),
        MCardGet = LastClaim(1),
        YCardEnd = DaysLeft(2),
        YCardGet = LastClaim(2),
        YmdTime = Today.Stamp,
    };

    [Answers(GameConst.OldGetCardTimeRequest)]
    private OldGetCardTimeResponse ShowForSurvival(OldGetCardTimeRequest _) => new()
    {
        ZCardEnd = DaysLeft(4),
        ZCardGet = LastClaim(4),
        WCardEnd = DaysLeft(5),
        WCardGet = LastClaim(5),
        CurTime = Today.Stamp,
    };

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
