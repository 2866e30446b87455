namespace KeepTheLamp;

/// <summary>So many of one thing of the story mode, as in a reward.</summary>
public sealed record BagCombineItem(int id, BagItemType itemType, int count)
{
    /// <summary>What an answer of the server brings. A piece that was owned already is told with a count of 0, and left out.</summary>
    public static List<BagCombineItem> ListOf(
        IEnumerable<Pb.BagItem> items, IEnumerable<Pb.BagEquip> weapons, IEnumerable<Pb.BagEquip> clothes) =>
    [
        .. items.Select(item => new BagCombineItem(item.Id, BagItemType.Item, item.Count)),
        .. weapons.Where(piece => piece.Count > 0).Select(piece => new BagCombineItem(piece.Id, BagItemType.Weapon, piece.Count)),
        .. clothes.Where(piece => piece.Count > 0).Select(piece => new BagCombineItem(piece.Id, BagItemType.Equip, piece.Count)),
    ];
}
