/*
 * Handles the four changes to a story piece: making it, adding stars, raising its level and taking
 * it apart. Each method first checks the request against the rules of the piece and its state in
 * the bag, then takes the price, and only then changes the piece. Parts and Strengthen swap in the
 * row of the yearly pass when the player holds it, so prices have to be read at the time of the
 * request. New stars and levels are also counted as daily progress in Tasks.
 */
using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>Makes weapons and clothes of the story mode, improves them and takes them apart. The yearly pass makes it cheaper.</summary>
internal sealed class Workbench : Topic
{
    private static StrengthenConfig Prices => StrengthenConfig.Instance;

    private StoryBag Bag => The<StoryBag>();

    [Answers(GameConst.RpgMixEquipRequest)]
    private RpgMixEquipResponse Make(RpgMixEquipRequest request)
    {
        var kind = (PieceKind)request.Ntype;
        var rules = PieceRules.Of(kind, request.Id);
        // This comes before the parts are taken, so a piece that is already owned costs nothing.
        if (Bag.Pieces(kind).ContainsKey(request.Id)) throw new Refusal(ServerError.AlreadyOwned);

        Bag.Take(new Pb.BagItem { Id = rules.Part, Count = Parts(rules.Quality).make });
        Bag.Pieces(kind).Add(request.Id, new Piece());
        return new RpgMixEquipResponse { Id = request.Id, Ntype = request.Ntype };
    }

    [Answers(GameConst.RpgAddStarEquipRequest)]
    private RpgAddStarEquipResponse AddStar(RpgAddStarEquipRequest request)
    {
        var kind = (PieceKind)request.Ntype;
        var piece = Bag.Piece(kind, request.Id);
        var rules = PieceRules.Of(kind, request.Id);
        if (piece.stars >= rules.MaxStars) throw new Refusal(ServerError.HighestLevel);

        // Parts still missing for the next star. If it costs 10 and the piece holds 4, need is 6:
        // sending 3 leaves 7 stored, sending 6 gives the star, and sending 7 is refused.
        var need = Parts(rules.Quality).CostOf(piece.stars + 1) - piece.partsForNextStar;
        // A piece that has all its parts already gets its star without another one.
        var count = request.Num == ServerDataMgr.OnlyPromote && need <= 0 ? 0 : request.Num;
        if (count < 0 || count == 0 && need > 0 || count > Math.Max(need, 0)) throw new Refusal(ServerError.NotEnough);

        var part = ItemConfig.Instance.GetItemInfoById(request.ChipId);
        // The part must match both the kind and the quality of the piece. An unknown id gives null
        // and is refused too. This also applies when no part is spent.
        if (part?.make != request.Ntype || part.level != rules.Quality) throw new Refusal(ServerError.MaterialMissing);

        var spent = new Pb.BagItem { Id = request.ChipId, Count = count };
        Bag.Take(spent);
        piece.partsForNextStar += count;
        if (count >= need)
        {
            // The cost has to be subtracted before stars goes up, because CostOf would then give
            // the price of the following star. Parts beyond the cost stay for that one.
            piece.partsForNextStar -= Parts(rules.Quality).CostOf(piece.stars + 1);
            piece.stars++;
            The<Tasks>().Count(TaskType.GET_STARS);
        }
        return new RpgAddStarEquipResponse { BagEquip = Bag.Info(kind, request.Id), Ntype = request.Ntype, ItemList = spent };
    }

    [Answers(GameConst.RpgAddIntensifyEquipRequest)]
    private RpgAddIntensifyEquipResponse Strengthen(RpgAddIntensifyEquipRequest request)
    {
        var kind = (PieceKind)request.Ntype;
        var piece = Bag.Piece(kind, request.Id);
        if (piece.level >= PieceRules.Of(kind, request.Id).MaxLevel) throw new Refusal(ServerError.HighestLevel);
        // A piece can reach the hero's level but not pass it: with a hero of level 10, a piece
        // goes from 9 to 10 and no further.
        if (piece.level >= The<StoryHero>().level) throw new Refusal(ServerError.HeroTooYoung);

        var row = Prices.GetOriginStrengthenInfoByLevel(piece.level);
        var price = Prices.PriceFor(Tools.Instance.GetBagItemType(request.Ntype), HasYearTicket ? row.WithYearCard() : row);
        // Gold is checked before the materials are taken, so that a lack of gold doesn't cost the
        // player his materials.
        The<Purse>().CheckCovers([new Money(MoneyKind.Gold, price.GoldCost)]);

        var spent = Prices.Materials(Tools.Instance.GetBagItemType(request.Ntype), price.MaterialCost);
        Bag.Take(spent);
        The<Purse>().Pay(MoneyKind.Gold, price.GoldCost);
        piece.level++;
        The<Tasks>().Count(TaskType.ENHANCED_WEAPONS);
        return new RpgAddIntensifyEquipResponse
        {
            BagEquip = Bag.Info(kind, request.Id),
            Ntype = request.Ntype,
            ItemList = { spent },
            Coin = The<Purse>()[MoneyKind.Gold],
        };
    }

    [Answers(GameConst.RpgResolveEquipRequest)]
    private RpgResolveEquipResponse TakeApart(RpgResolveEquipRequest request)
    {
        var kind = (PieceKind)request.Ntype;
        // The refund depends on the piece as it is in the bag, so it is worked out before the
        // piece is removed.
        var (back, gold) = Prices.Refund(Bag.Rated(kind, request.Id));
        if (The<Outfit>().Wears(kind, request.Id)) throw new Refusal(ServerError.StillWorn);

        Bag.Pieces(kind).Remove(request.Id);
        foreach (var item in back) Bag.Add(item.Id, item.Count);
        The<Purse>().Add(MoneyKind.Gold, gold);
        return new RpgResolveEquipResponse { Id = request.Id, Ntype = request.Ntype, ItemList = { back }, Coin = gold };
    }

    private bool HasYearTicket => The<Tickets>().Holds(MYCardMgr.YearCard);

    private AlevelInfo Parts(int quality)
    {
        var row = Prices.GetOriginAlevelInfoByLevel(quality);
        return HasYearTicket ? row.WithYearCard() : row;
    }
}
