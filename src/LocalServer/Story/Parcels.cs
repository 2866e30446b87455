/*
 * Sells draws from a table of odds, singly or as a row of DrawInfo.InARow, for ticket items in the
 * story bag. Open settles the price and the free draw, then Draw fills a shared Loot from which
 * the answer is built.
 */
using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>The parcels with random contents, by the chances that the game shows. One a day is free.</summary>
internal sealed class Parcels : Topic
{
    public int freeDay;

    internal int FreeToday => freeDay == Today ? 0 : 1;

    [Answers(GameConst.RpgCardRequest)]
    internal RpgCardResponse Open(RpgCardRequest request)
    {
        if (request.Num is not (1 or DrawInfo.InARow)) throw new Refusal(ServerError.NotForSale);

        var rules = DropConfig.Instance.GetDrawInfo()!;
        var isFree = request.Num == 1 && FreeToday > 0;
        // Only a single draw can be free; a row costs its full price and leaves the free one for
        // later.
        var price = isFree ? 0 : rules.PriceOf(request.Num);
        The<StoryBag>().Take(new Pb.BagItem { Id = rules.tickets, Count = price });
        if (isFree) freeDay = Today;

        var loot = new Loot(The<StoryBag>());
        for (var n = 0; n < request.Num; n++) Draw(loot);
        var parts = loot.Items.ToLookup(item => ItemConfig.Instance.GetItemInfoById(item.Id)!.temType == ItemType.Material);
        return new RpgCardResponse
        {
            Id = request.Id,
            ItemList = { parts[false] },
            ChipList = { parts[true] },
            EquipList = { loot.Clothes },
            WeaponList = { loot.Weapons },
            UseCount = price,
            ResolveChipList = { loot.PartsOfDoubles },
        };
    }

    private static void Draw(Loot loot)
    {
        var all = DropConfig.Instance.GetOdds();
        var roll = Dice.Range(0f, all.Sum(one => one.prob));
        // Walks down the odds until the roll is used up: with odds 5, 3, 2 and a roll of 6, the
        // rest is 1, then -2, so the second is drawn. The last entry catches what float rounding
        // may leave over.
        var drawn = all.First(one => (roll -= one.prob) <= 0 || one == all[^1]);
        if (drawn.itemType == BagItemType.Item) loot.Add(drawn.id, drawn.count);
        else loot.Add((int)(drawn.itemType == BagItemType.Weapon ? PieceKind.Weapon : PieceKind.Clothing), drawn.id, drawn.count);
    }
}
