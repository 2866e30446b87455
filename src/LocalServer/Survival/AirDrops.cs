using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>The airdrops of the survival game: a chain of parcels that are offered one after the other, anew each day.</summary>
internal sealed class AirDrops : Topic
{
    private const int Allowed = 1;
    private const int Nothing = -1;

    public int next;
    public SortedSet<DateOnly> days = [];

    /// <summary>The parcel that was opened, but whose money the game hasn't asked for yet.</summary>
    public int owed = Nothing;

    private static DateOnly Date => DateOnly.FromDateTime(Clock.UtcNow);

    [Answers(GameConst.AirDropStateRequest)]
    private AirDropStateResponse Ask(AirDropStateRequest request) => new() { State = CanTake(request.Index) ? Allowed : 0 };

    [Answers(GameConst.AirDropTakeRequest)]
    private AirDropTakeResponse Take(AirDropTakeRequest request)
    {
        if (!CanTake(request.Index)) throw new Refusal(ServerError.NoPlane);

        owed = request.Index;
        next = request.Index + 1;
        days.Add(Date);
        return new AirDropTakeResponse { Index = request.Index };
    }

    /// <summary>
    /// Pays the money of the opened parcel. The table has several amounts, and only the game knows which one is right now.
    /// </summary>
    internal void Settle(int index, Money[] wanted)
    {
        if (index != owed || AdvertisingConfig.Instance.GetEveryStartInfoByIndex(index) is not { } parcel)
            throw new Refusal(ServerError.NoPlane);

        AdAwardMoneyInfo[][] chains = [parcel.money, parcel.money_2, parcel.money_7, parcel.S_money];
        if (!chains.Any(chain => chain.Select(row => new Money((MoneyKind)row.num, row.count)).SequenceEqual(wanted)))
            throw new Refusal(ServerError.PriceChanged);

        owed = Nothing;
    }

    /// <summary>
    /// The first parcel of a day may be any, because in older saves the game can be at another place of the chain than the server.
    /// </summary>
    private bool CanTake(int index) =>
        AdvertisingConfig.Instance.GetEveryStartInfoByIndex(index) != null && (index == next || !days.Contains(Date));
}
