using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>Everything that the hero of the stages owns, by the rows of its tables.</summary>
internal sealed class StageBag : Topic
{
    /// <summary>Usable things and the parts that weapons and clothes are made from.</summary>
    public SortedDictionary<int, int> items = [];
    public SortedDictionary<int, Piece> weapons = [];
    public SortedDictionary<int, Piece> clothes = [];

    [Answers(GameConst.BagRequest)]
    private BagResponse Show(BagRequest _)
    {
        var parts = items.ToLookup(item => ItemConfig.Instance.GetItemInfoById(item.Key)?.temType == ItemType.Material);
        return new BagResponse
        {
            ItemList = { parts[false].Select(Info) },
            ChipList = { parts[true].Select(Info) },
            EquipList = { clothes.Select(Info) },
            WeaponList = { weapons.Select(Info) },
        };
    }

    private static BagItem Info(KeyValuePair<int, int> item) => new() { Id = item.Key, Count = item.Value };

    private static BagEquip Info(KeyValuePair<int, Piece> piece) => new()
    {
        Id = piece.Key,
        Count = 1,
        Intensify = piece.Value.level,
        Star = piece.Value.stars,
        StarExp = piece.Value.partsForNextStar,
    };
}

/// <summary>A weapon or a garment. There is never a second one of its kind.</summary>
internal sealed class Piece
{
    public int level;
    public int stars;
    public int partsForNextStar;
}
