using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>
/// Puts things into the bag, and lists them as the answers need it. For a weapon or garment that the hero has already, half of its parts
/// are given.
/// </summary>
internal sealed class Loot(StoryBag bag)
{
    public List<Pb.BagItem> Items { get; } = [];
    public List<Pb.BagItem> PartsOfDoubles { get; } = [];
    public List<Pb.BagEquip> Weapons { get; } = [];
    public List<Pb.BagEquip> Clothes { get; } = [];

    public void Add(int item, int count)
    {
        bag.Add(item, count);
        Items.Add(new Pb.BagItem { Id = item, Count = count });
    }

    /// <param name="type">1 a weapon, 2 a garment, anything else an item.</param>
    public void Add(int type, int id, int count)
    {
        if (type is (int)PieceKind.Weapon or (int)PieceKind.Clothing) Add((PieceKind)type, id);
        else Add(id, count);
    }

    private void Add(PieceKind kind, int id)
    {
        var told = kind == PieceKind.Weapon ? Weapons : Clothes;
        if (bag.Pieces(kind).TryAdd(id, new Piece()))
        {
            told.Add(bag.Info(kind, id));
            return;
        }

        var rules = PieceRules.Of(kind, id);
        var half = StrengthenConfig.Instance.GetOriginAlevelInfoByLevel(rules.Quality).make / 2;
        bag.Add(rules.Part, half);
        PartsOfDoubles.Add(new Pb.BagItem { Id = rules.Part, Count = half });
        told.Add(new Pb.BagEquip { Id = id });
    }
}
