/*
 * Sells packs from a table and a shelf of six offers made to fit the player's progress. Show
 * refills the shelf when it is empty or its time is over, and otherwise changes it on request;
 * both ways go through Fill, which also sets changesAt. Buy charges the purse and hands the goods
 * to the bag through Loot. The pair of day and changesToday decides whether a change is free or
 * paid.
 */
using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>The shop of the story mode: packs that are always there, and the odd shelf, which changes every few hours.</summary>
internal sealed class Shelf : Topic
{
    private const int BestQuality = 5;
    private const int PartsInAnOffer = 10;

    // Ids in the table of items.
    private static readonly (int item, int count)[] metal = [(58, 20), (59, 8), (60, 4)];
    private static readonly int[] oddsAndEnds = [1, 2, 3, 4, 6, 16, 17, 19];

    /// <summary>
    /// The order matters, because Buy finds an offer by its position. A sold one stays with a count
    /// of 0, so the others keep their numbers.
    /// </summary>
    public List<Offer> offers = [];
    public DateTime changesAt;
    /// <summary>
    /// The day that changesToday belongs to; Show resets both before the count is used.
    /// </summary>
    public int day;
    public int changesToday;

    private static DropShop3 Rules => DropConfig.Instance.shop3[0];

    [Answers(GameConst.RpgShopRequest)]
    private RpgShopResponse Show(RpgShopRequest request)
    {
        if (day != Today) (day, changesToday) = (Today, 0);

        // A longer wait than there ever is means that the clock was put back.
        var rest = (changesAt - Clock.UtcNow).TotalSeconds;
        // Tested before the wish for a change, so a shelf that is due anyway is refilled without a
        // charge and without counting as a change.
        if (offers.Count == 0 || rest <= 0 || rest > Rules.time) Fill();
        else if ((ShopRdmUI.RefreshType)request.Flag is ShopRdmUI.RefreshType.FreeRefresh or ShopRdmUI.RefreshType.CashRefresh) Change();

        // TimeMark is at least 1, since less than a second of rest would be cut to 0.
        return new RpgShopResponse
        {
            TimeMark = Math.Max(1, (int)(changesAt - Clock.UtcNow).TotalSeconds),
            FreeTime = FreeChanges,
            ShopId = ShopMgr.OddShelf,
            ItemList = { offers.Select(Listed) },
            RefreshCount = PaidChanges,
            Diamond = The<Purse>()[MoneyKind.Diamonds],
        };
    }

    [Answers(GameConst.RpgShopBuyRequest)]
    private RpgShopBuyResponse Buy(RpgShopBuyRequest request)
    {
        var loot = new Loot(The<StoryBag>());
        var money = MoneyKind.Diamonds;
        if (request.ShopId == ShopMgr.Packs)
        {
            var pack = DropConfig.Instance.GetShop4ItemById(request.Idx) ?? throw new Refusal(ServerError.NotForSale);
            The<Purse>().Pay(money, pack.price);
            foreach (var one in pack.item_count) loot.Add(one.id, one.count);
        }
        else
        {
            // Idx counts from 1. An index outside the list yields null and is refused.
            var offer = offers.ElementAtOrDefault(request.Idx - 1) ?? throw new Refusal(ServerError.NotForSale);
            if (offer.Count == 0) throw new Refusal(ServerError.SoldOut);

            // Also remembered for the answer, which reports what is left of the money that was
            // used.
            money = offer.IsInGold ? MoneyKind.Gold : MoneyKind.Diamonds;
            The<Purse>().Pay(money, offer.Price);
            loot.Add(offer.Item, offer.Count);
            // Offer cannot be changed in place, so a sold-out copy takes its position.
            offers[request.Idx - 1] = offer with { Count = 0 };
        }
        return new RpgShopBuyResponse
        {
            ShopId = request.ShopId,
            Idx = request.Idx,
            ItemList = { loot.Items },
            PriceType = PriceType(money == MoneyKind.Gold),
            Price = The<Purse>()[money],
        };
    }

    /// <summary>
    /// With 2 presented changes and 3 made today, none is free and PaidChanges is 1.
    /// </summary>
    private int FreeChanges => Math.Max(0, Rules.presented - changesToday);

    private int PaidChanges => Math.Max(0, changesToday - Rules.presented);

    private static int PriceType(bool isInGold) => isInGold ? ShopSellItem.ForGold : ShopSellItem.ForDiamonds;

    private static RpgShopItem Listed(Offer offer) =>
        new() { Id = offer.Item, Num = offer.Count, PriceType = PriceType(offer.IsInGold), Price = offer.Price };

    private void Change()
    {
        // PaidChanges is still 0 at the first paid change, so prices are looked up from 0. The
        // counter must rise after this, not before.
        if (FreeChanges == 0) The<Purse>().Pay(MoneyKind.Diamonds, DropConfig.Instance.GetRdmRefreshPrice(PaidChanges));
        changesToday++;
        Fill();
    }

    /// <summary>Puts one offer of each kind on the shelf, fitting how far the player is in the story.</summary>
    private void Fill()
    {
        var hero = The<StoryHero>();
        // Starts at 1 and rises by one per chapter: if a chapter had 10 stages, 25 cleared ones
        // would give 1 + 2 = 3.
        var quality = Math.Min(BestQuality, 1 + hero.cleared / DungeonConfig.CheckPointsPerChapter);
        var night = hero.GoldOfANight;
        var (metalItem, metalCount) = metal[Dice.Range(0, metal.Length)];
        // Replaces the whole list, unsold offers included. Gold prices are multiples of what the
        // last cleared stage pays, so they grow with the player; diamond prices are fixed. The
        // weapon part for diamonds is one quality better, up to BestQuality.
        offers =
        [
            new Offer(PartFor(PieceKind.Weapon, quality), PartsInAnOffer, 3 * night, IsInGold: true),
            new Offer(PartFor(PieceKind.Clothing, quality), PartsInAnOffer, 3 * night, IsInGold: true),
            new Offer(metalItem, metalCount, 2 * night, IsInGold: true),
            new Offer(oddsAndEnds[Dice.Range(0, oddsAndEnds.Length)], 3, night, IsInGold: true),
            new Offer(PartFor(PieceKind.Weapon, Math.Min(BestQuality, quality + 1)), PartsInAnOffer, 80, IsInGold: false),
            new Offer(DropConfig.Instance.GetDrawInfo()!.tickets, 1, 20, IsInGold: false),
        ];
        changesAt = Clock.UtcNow.AddSeconds(Rules.time);
    }

    private static int PartFor(PieceKind kind, int quality)
    {
        // The table must hold a part of either kind for each quality from 1 to BestQuality, as
        // nothing can be picked from an empty array.
        var parts = Array.FindAll(ItemConfig.Instance.items, item => item.make == (int)kind && item.level == quality);
        return parts[Dice.Range(0, parts.Length)].ID;
    }
}

/// <summary>
/// One place on the odd shelf. Price is for the whole lot, not for each piece, and a Count of 0
/// means sold out.
/// </summary>
internal sealed record Offer(int Item, int Count, int Price, bool IsInGold);
