/*
 * Holds the stock of prestige items, sells them, and takes them as the price of building. Cannons,
 * House and Reforms call Pay before they raise anything, and rely on it to throw when the stock is
 * too small. Buy adds to the stock and counts purchases against a daily limit, which StartNewDay
 * resets.
 */
using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>The things that are bought with prestige, and needed to build houses and cannons.</summary>
internal sealed class PrestigeItems : Topic
{
    public Dictionary<string, int> items = [];
    public Dictionary<string, int> boughtToday = [];
    public int day;

    /// <summary>Takes the prestige items of a price. The game itself takes all else that belongs to it.</summary>
    internal void Pay(IEnumerable<(string id, int count)> price)
    {
        var due = price.Where(cost => MetaItemConfig.instance.CheckIsPrestgeItem(cost.id)).ToList();
        // All costs are checked before the first is taken, so a refusal leaves the stock
        // unchanged.
        if (due.Any(cost => items.GetValueOrDefault(cost.id) < cost.count)) throw new Refusal(ServerError.MaterialMissing);

        foreach (var (id, count) in due) items[id] -= count;
    }

    internal void Add(string id, int count) => items[id] = items.GetValueOrDefault(id).Plus(count);

    [Answers(GameConst.RpgGetPrestigeItem)]
    private RpgGetPrestigeItemResponse Show(RpgGetPrestigeItem _)
    {
        StartNewDay();
        return new RpgGetPrestigeItemResponse
        {
            Prestige = The<Purse>()[MoneyKind.Prestige],
            Info = { items.Keys.Union(boughtToday.Keys).Select(Info) },
        };
    }

    [Answers(GameConst.RpgBuyPrestigeItem)]
    private RpgBuyPrestigeItemResponse Buy(RpgBuyPrestigeItem request)
    {
        StartNewDay();
        var offer = DropConfig.Instance.GetPrestigeInfoByID(request.Id);
        if (offer == null || offer.RMB.Length > 0 || request.Num is < 1 or > 999) throw new Refusal(ServerError.NotForSale);

        var times = (int)request.Num;
        var bought = boughtToday.GetValueOrDefault(offer.ID) + times;
        // A limit of 0 means none. With a limit of 5 and 3 bought, 2 more are allowed and 3 are
        // refused.
        if (offer.time > 0 && bought > offer.time) throw new Refusal(ServerError.DailyLimit);

        var purse = The<Purse>();
        var (money, price) = request.Oper == ServerDataMgr.WithPrestige
            ? (MoneyKind.Prestige, offer.P_price)
            : (MoneyKind.Diamonds, offer.D_price);
        // An offer without a price in the chosen money can't be bought with it, and would
        // otherwise be free.
        if (price <= 0) throw new Refusal(ServerError.NotForSale);

        purse.Pay(money, price * times);
        boughtToday[offer.ID] = bought;
        // The limit counts purchases, not pieces: 3 purchases of an offer of 5 add 15 pieces, but
        // only 3 to Buytimes.
        var count = offer.count * times;
        if (MetaItemConfig.instance.CheckIsPrestgeItem(offer.ID)) Add(offer.ID, count);
        return new RpgBuyPrestigeItemResponse
        {
            Id = offer.ID,
            Oper = request.Oper,
            Count = (uint)count,
            Prestige = (uint)purse[MoneyKind.Prestige],
            Cash = (uint)purse[MoneyKind.Diamonds],
            Buytimes = (uint)bought,
            Num = request.Num,
        };
    }

    private void StartNewDay()
    {
        if (day == Today) return;

        day = Today;
        boughtToday.Clear();
    }

    private PrestigeItemInfo Info(string id) => new()
    {
        Id = id,
        Count = (uint)items.GetValueOrDefault(id),
        Buytimes = (uint)boughtToday.GetValueOrDefault(id),
    };
}
