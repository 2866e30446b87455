using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>All things that the hero of the story mode owns, by their ids in the tables.</summary>
internal sealed class StoryBag : Topic
{
    // The effect of what is used up outside fights: food gives energy, an envelope gold.
    private const int UsedAtHome = 8;

    /// <summary>Usable things and the parts that weapons and clothes are made from.</summary>
    public SortedDictionary<int, int> items = [];
    public SortedDictionary<int, Piece> weapons = [];
    public SortedDictionary<int, Piece> clothes = [];

    internal SortedDictionary<int, Piece> Pieces(PieceKind kind) => kind switch
    {
        PieceKind.Weapon => weapons,
        PieceKind.Clothing => clothes,
        _ => throw new Refusal(ServerError.NotOwned),
    };

    internal Piece Piece(PieceKind kind, int id) => Pieces(kind).GetValueOrDefault(id) ?? throw new Refusal(ServerError.NotOwned);

    internal void Add(int item, int count) => items[item] = items.GetValueOrDefault(item).Plus(count);

    /// <summary>Takes a price, as a whole or not at all. When the last thing of a kind is taken, the hero no longer wears it.</summary>
    internal void Take(params IReadOnlyCollection<Pb.BagItem> price)
    {
        if (price.Any(cost => cost.Count < 0 || items.GetValueOrDefault(cost.Id) < cost.Count))
            throw new Refusal(ServerError.MaterialMissing);

        foreach (var cost in price)
        {
            items[cost.Id] = items.GetValueOrDefault(cost.Id) - cost.Count;
            if (items[cost.Id] > 0) continue;

            items.Remove(cost.Id);
            The<Outfit>().items.Remove(cost.Id);
        }
    }

    internal Pb.BagEquip Info(PieceKind kind, int id) => Info(id, Piece(kind, id));

    /// <summary>A weapon or garment with its values, worked out as the game does.</summary>
    internal BagEquipBase Rated(PieceKind kind, int id) =>
        kind == PieceKind.Weapon ? new BagWeapon(Info(kind, id)) : new BagEquip(Info(kind, id));

    [Answers(GameConst.BagRequest)]
    private BagResponse Show(BagRequest _)
    {
        var parts = items.ToLookup(item => ItemConfig.Instance.GetItemInfoById(item.Key)?.temType == ItemType.Material);
        return new BagResponse
        {
            ItemList = { parts[false].Select(Info) },
            ChipList = { parts[true].Select(Info) },
            EquipList = { clothes.Select(one => Info(one.Key, one.Value)) },
            WeaponList = { weapons.Select(one => Info(one.Key, one.Value)) },
        };
    }

    [Answers(GameConst.RpgSellItemRequest)]
    private RpgSellItemResponse Sell(RpgSellItemRequest request)
    {
        var left = items.GetValueOrDefault(request.Id) - request.Num;
        if (request.Num < 1 || left < 0) throw new Refusal(ServerError.NotEnough);
        if (left == 0 && The<Outfit>().items.Contains(request.Id)) throw new Refusal(ServerError.StillWorn);

        Take(new Pb.BagItem { Id = request.Id, Count = request.Num });
        The<Purse>().Add(MoneyKind.Gold, ItemConfig.Instance.GetItemInfoById(request.Id)!.price * (long)request.Num);
        return new RpgSellItemResponse { Id = request.Id, Num = request.Num };
    }

    [Answers(GameConst.RpgUseItemRequest)]
    private RpgUseItemResponse Use(RpgUseItemRequest request)
    {
        if (items.GetValueOrDefault(request.Id) < 1) throw new Refusal(ServerError.NotOwned);
        if (ItemConfig.Instance.GetItemInfoById(request.Id) is not { effect: [{ type: UsedAtHome } effect, ..] } kind)
            throw new Refusal(ServerError.NotForSale);

        Take(new Pb.BagItem { Id = request.Id, Count = 1 });
        if (kind.temType == ItemType.Food) The<Energy>().Add((int)effect.value);
        else The<Purse>().Add(MoneyKind.Gold, (int)effect.value * The<StoryHero>().GoldOfANight);
        return new RpgUseItemResponse { Id = request.Id };
    }

    private static Pb.BagItem Info(KeyValuePair<int, int> item) => new() { Id = item.Key, Count = item.Value };

    private static Pb.BagEquip Info(int id, Piece piece) =>
        new() { Id = id, Count = 1, Intensify = piece.level, Star = piece.stars, StarExp = piece.partsForNextStar };
}

/// <summary>A weapon or a garment. There is never a second one of its kind.</summary>
internal sealed class Piece
{
    public int level;
    public int stars;
    public int partsForNextStar;
}
