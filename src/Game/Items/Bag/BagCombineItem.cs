namespace KeepTheLamp;

/// <summary>A thing of the story mode and a number: one entry of a reward.</summary>
public sealed record BagCombineItem(int id, BagItemType itemType, int count)
{
    /// <summary>
    /// The things that an answer of the server has brought. Pieces that the player had already come with a count of 0, and are left out.
    /// </summary>
    public static List<BagCombineItem> ListOf(
        IEnumerable<Pb.BagItem> items, IEnumerable<Pb.BagEquip> weapons, IEnumerable<Pb.BagEquip> clothes) =>
    [
        .. items.Select(item => new BagCombineItem(item.Id, BagItemType.Item, item.Count)),
        .. weapons.Where(piece => piece.Count > 0).Select(piece => new BagCombineItem(piece.Id, BagItemType.Weapon, piece.Count)),
        .. clothes.Where(piece => piece.Count > 0).Select(piece => new BagCombineItem(piece.Id, BagItemType.Equip, piece.Count)),
    ];
}
