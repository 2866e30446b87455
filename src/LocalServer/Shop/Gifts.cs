using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>
/// Presents for paying players and for coming back: one for the first purchase, three bags a day of which the first is free, and one
/// for each sum that all payments reach. Each mode has its own.
/// </summary>
internal abstract class Gifts : Topic
{
    private const int Open = (int)ActivityState.Unpaid;
    private const int Ready = (int)ActivityState.Ready;
    private const int Taken = (int)ActivityState.Taken;

    public bool hasFirst;
    /// <summary>The day on which each bag was last taken.</summary>
    public Dictionary<int, int> bagDays = [];

    /// <summary>Bags that have been paid for, but not taken yet.</summary>
    public HashSet<int> paidBags = [];
    /// <summary>The sums whose present was taken, by their ids in the table.</summary>
    public HashSet<int> sums = [];

    /// <summary>The shop's offers for the bags that cost something, with the ids of those bags.</summary>
    protected abstract Dictionary<string, int> BagOffers { get; }

    internal int First => hasFirst ? Taken : Paid > 0 ? Ready : Open;

    private int Paid => The<Payments>().total;

    internal void SellBag(string offer)
    {
        if (BagOffers.TryGetValue(offer, out var bag)) paidBags.Add(bag);
    }

    protected IEnumerable<RpgActiveInfo> Bags(IEnumerable<(int id, int price)> bags) =>
        bags.Select(bag => new RpgActiveInfo { Id = bag.id, Ntype = Bag(bag.id, bag.price) });

    protected IEnumerable<RpgActiveInfo> Sums(IEnumerable<(int id, int value)> rows) =>
        rows.Select(row => new RpgActiveInfo { Id = row.id, Ntype = Sum(row.id, row.value) });

    protected void TakeFirst()
    {
        CheckReady(First);
        hasFirst = true;
    }

    protected void TakeBag(int id, int price)
    {
        CheckReady(Bag(id, price));
        paidBags.Remove(id);
        bagDays[id] = Today;
    }

    protected void TakeSum(int id, int value)
    {
        CheckReady(Sum(id, value));
        sums.Add(id);
    }

    private int Bag(int id, int price)
    {
        if (paidBags.Contains(id)) return Ready;
        if (bagDays.GetValueOrDefault(id) == Today) return Taken;
        return price == 0 ? Ready : Open;
    }

    private int Sum(int id, int value) => sums.Contains(id) ? Taken : Paid >= value ? Ready : Open;

    private static void CheckReady(int state)
    {
        if (state == Taken) throw new Refusal(ServerError.CollectedToday);
        if (state != Ready) throw new Refusal(ServerError.NothingToCollect);
    }
}
