/*
 * Lists the presents of the survival game and hands them out in two steps. Take chooses a helper
 * by the kind of present, which calls the inherited TakeFirst, TakeBag or TakeSum and returns
 * goods and money. Prestige items among the goods go to PrestigeItems at once, while the money
 * waits in owed until Settle is called with the same amounts.
 */
using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>The presents of the survival game. The server gives the money, the game itself all other things.</summary>
internal sealed class SurvivalGifts : Gifts
{
    /// <summary>The money of presents that were taken, but which the game hasn't asked for yet.</summary>
    public List<Money> owed = [];

    protected override Dictionary<string, int> BagOffers { get; } = new() { ["NewShopItem062"] = 2, ["NewShopItem063"] = 3 };

    private static ActivityConfig Rules => ActivityConfig.Instance;

    [Answers(GameConst.OldActivityStateRequest)]
    private OldActivityStateResponse Show(OldActivityStateRequest _) => new()
    {
        FirstRecharge = { new RpgActiveInfo { Id = 1, Ntype = First } },
        DailyGiftPack = { Bags(Rules.OldDailyGiftPack.Select(row => ((int)row.ID, row.price))) },
        InvestAddUp = { Sums(Rules.OldInvest.Select(row => ((int)row.ID, row.value))) },
    };

    [Answers(GameConst.OldGetActivityGiftRequest)]
    private OldGetActivityGiftResponse Take(OldGetActivityGiftRequest request)
    {
        var (goods, money) = (ActivityType)request.Type switch
        {
            ActivityType.FirstRecharge => TakeFirstPurchase(),
            ActivityType.DailyGiftPack => TakeDailyBag(request.Id),
            ActivityType.Invest => TakeAllPayments(request.Id),
            _ => throw new Refusal(ServerError.NothingToCollect),
        };

        // This replaces the list, so it holds the money of the latest present alone and is empty
        // when that has none.
        owed = [.. money.Select(row => new Money((MoneyKind)row.type, row.count))];
        // Other goods are neither stored here nor named in the answer.
        var items = goods.Where(one => MetaItemConfig.instance.CheckIsPrestgeItem(one.metaID)).ToList();
        foreach (var item in items) The<PrestigeItems>().Add(item.metaID, item.num);
        return new OldGetActivityGiftResponse
        {
            Type = request.Type,
            Id = request.Id,
            GainList = { items.Select(one => new PrestigeItem { Id = one.metaID, Count = (uint)one.num }) },
        };
    }

    internal void Settle(Money[] wanted)
    {
        // Compares entry by entry, so number and order count too.
        if (!owed.SequenceEqual(wanted)) throw new Refusal(ServerError.NothingToCollect);
        owed = [];
    }

    private (MetaCombineInfo[] goods, IEnumerable<MoneyInfo> money) TakeFirstPurchase()
    {
        TakeFirst();
        var row = Rules.GetOldFirstRechargeInfo()!;
        return (row.award, row.money);
    }

    private (MetaCombineInfo[] goods, IEnumerable<MoneyInfo> money) TakeDailyBag(int id)
    {
        // An unknown id is refused before TakeBag is called.
        var row = Rules.GetOldDailyGiftInfoById(id) ?? throw new Refusal(ServerError.NothingToCollect);
        TakeBag(id, row.price);
        // DayOfWeek counts from Sunday as 0, so a Wednesday takes award[3], and the row needs
        // seven entries. Of each money list only the first entry is used, and an empty list adds
        // nothing.
        return ([row.award[(int)Clock.LocalNow.DayOfWeek]], row.money_1.Take(1).Concat(row.money_2.Take(1)));
    }

    private (MetaCombineInfo[] goods, IEnumerable<MoneyInfo> money) TakeAllPayments(int id)
    {
        var row = Rules.GetOldInvestInfoById(id) ?? throw new Refusal(ServerError.NothingToCollect);
        TakeSum(id, row.value);
        return (row.award, []);
    }
}
