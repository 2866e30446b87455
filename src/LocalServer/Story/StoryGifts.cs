/*
 * Shows and hands out the story mode's gifts for a first purchase, for daily packs and for the sum
 * of payments, on top of the claims kept by Gifts. Take picks a helper by the type of activity;
 * the helper registers the claim, puts things into the bag through Loot, and returns the gold and
 * diamonds, which Take then books in the purse.
 */
using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>The presents of the story mode.</summary>
internal sealed class StoryGifts : Gifts
{
    protected override Dictionary<string, int> BagOffers { get; } = new() { ["ShopItem062"] = 2, ["ShopItem063"] = 3 };

    private static ActivityConfig Rules => ActivityConfig.Instance;

    [Answers(GameConst.RpgActivityStateRequest)]
    private RpgActivityStateResponse Show(RpgActivityStateRequest _) => new()
    {
        FirstRecharge = { new RpgActiveInfo { Id = 1, Ntype = First } },
        DailyGiftPack = { Bags(Rules.DailyGiftPack.Select(row => ((int)row.ID, row.price))) },
        InvestAddUp = { Sums(Rules.Invest.Select(row => ((int)row.ID, row.value))) },
    };

    [Answers(GameConst.RpgGetActivityGiftRequest)]
    private RpgGetActivityGiftResponse Take(RpgGetActivityGiftRequest request)
    {
        var loot = new Loot(The<StoryBag>());
        // An unknown type is refused here, before anything is booked.
        var (gold, diamonds) = (ActivityType)request.Type switch
        {
            ActivityType.FirstRecharge => TakeFirstPurchase(loot),
            ActivityType.DailyGiftPack => TakeDailyBag(request.Id, loot),
            ActivityType.Invest => TakeAllPayments(request.Id, loot),
            _ => throw new Refusal(ServerError.NothingToCollect),
        };

        var purse = The<Purse>();
        purse.Add(MoneyKind.Gold, gold);
        purse.Add(MoneyKind.Diamonds, diamonds);
        return new RpgGetActivityGiftResponse
        {
            Type = request.Type,
            Id = request.Id,
            ItemList = { loot.Items, loot.PartsOfDoubles },
            WeaponList = { loot.Weapons },
            EquipList = { loot.Clothes },
            Cash = diamonds,
            Coin = gold,
            OwnCash = purse[MoneyKind.Diamonds],
            OwnCoin = purse[MoneyKind.Gold],
        };
    }

    private (int gold, int diamonds) TakeFirstPurchase(Loot loot)
    {
        // Has to come before the loop, because Loot puts things into the bag at once: if the claim
        // is refused, nothing has been given.
        TakeFirst();
        var row = Rules.GetFirstRechargeInfo()!;
        // The type decides whether Loot treats the id as a weapon, a garment or an item.
        foreach (var one in row.award) loot.Add(one.type, one.id, one.count);
        return (row.gold, row.diamond);
    }

    private (int gold, int diamonds) TakeDailyBag(int id, Loot loot)
    {
        var row = Rules.GetDailyGiftInfoById(id) ?? throw new Refusal(ServerError.NothingToCollect);
        TakeBag(id, row.price);
        // DayOfWeek runs from 0 for Sunday to 6 for Saturday, so the award needs seven entries in
        // that order. The day follows local time.
        var ofToday = row.award[(int)Clock.LocalNow.DayOfWeek];
        loot.Add(ofToday.id, ofToday.count);
        // Gives the first extra only, and copes with an empty list.
        foreach (var one in row.award2.Take(1)) loot.Add(one.id, one.count);
        return (0, row.diamond);
    }

    private (int gold, int diamonds) TakeAllPayments(int id, Loot loot)
    {
        var row = Rules.GetInvestInfoById(id) ?? throw new Refusal(ServerError.NothingToCollect);
        TakeSum(id, row.value);
        foreach (var one in row.award) loot.Add(one.type, one.id, one.count);
        // This gift consists of things alone, so the answer reports 0 for both kinds of money.
        return (0, 0);
    }
}
