using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>The few things of the survival game of which every single piece is known by its number.</summary>
internal sealed class SpecialItems : Topic
{
    public Dictionary<int, SpecialPiece> pieces = [];

    [Answers(GameConst.SpecialItemSyncRequest)]
    private SpecialItemSyncResponse Show(SpecialItemSyncRequest _) => new() { ItemList = { All() } };

    private IEnumerable<SpecialItem> All() => pieces.Select(piece => new SpecialItem
    {
        OnlyID = piece.Key,
        MetaID = piece.Value.item,
        Count = piece.Value.count,
        ReformLv = piece.Value.reformLevel,
    });
}

internal sealed class SpecialPiece
{
    public string item = "";
    public int count;
    public int reformLevel;
}
