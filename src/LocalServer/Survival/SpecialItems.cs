/*
 * Keeps the special items of the survival game by number and answers two requests, one that lists
 * them and one that changes them. Change checks the whole request, applies its entries in order to
 * a copy of pieces through Add and Remove, and only then puts the copy in place. Both answers
 * carry the full list, which All builds from pieces.
 */
using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>The few things of the survival game of which each piece has a number of its own.</summary>
internal sealed class SpecialItems : Topic
{
    public SortedDictionary<int, SpecialPiece> pieces = [];
    /// <summary>
    /// Add raises this before it uses it and Remove leaves it alone, so the number of a piece that
    /// is used up isn't given out again.
    /// </summary>
    public int lastNumber;

    [Answers(GameConst.SpecialItemSyncRequest)]
    private SpecialItemSyncResponse Show(SpecialItemSyncRequest _) => new() { ItemList = { All() } };

    [Answers(GameConst.AddSpecialItemRequest)]
    private AddSpecialItemResponse Change(AddSpecialItemRequest request)
    {
        if (request.ItemList.Any(change => !ItemIds.Special.Contains(change.MetaID) || change.Count < 1))
            throw new Refusal(ServerError.NotOwned);

        // Changes a copy, so that nothing at all happens when something is missing.
        var changed = new SortedDictionary<int, SpecialPiece>(pieces);
        foreach (var change in request.ItemList)
            if (change.AddType == GainOrLoss.Gained) Add(change, changed);
            else Remove(change, changed);

        pieces = changed;
        return new AddSpecialItemResponse { ItemList = { All() } };
    }

    private void Add(SpecialItem gained, SortedDictionary<int, SpecialPiece> to)
    {
        var stack = to.FirstOrDefault(one => IsSame(one.Value, gained));
        // When nothing matches, FirstOrDefault gives a pair whose Value is null. An item that
        // can't be stacked gets a new number even if the same one is already there.
        if (stack.Value != null && MetaItemConfig.instance.IsItemCanOverlay(gained.MetaID))
            to[stack.Key] = stack.Value with { Count = stack.Value.Count.Plus(gained.Count) };
        else
            to[++lastNumber] = new SpecialPiece(gained.MetaID, gained.Count, gained.ReformLv);
    }

    private static void Remove(SpecialItem spent, SortedDictionary<int, SpecialPiece> from)
    {
        // A single piece has to cover the whole count: with pieces of 3 and 2, spending 4 is
        // refused.
        var (number, piece) = from.FirstOrDefault(one => IsSame(one.Value, spent) && one.Value.Count >= spent.Count);
        if (piece == null) throw new Refusal(ServerError.NotOwned);

        if (piece.Count == spent.Count) from.Remove(number);
        else from[number] = piece with { Count = piece.Count - spent.Count };
    }

    private static bool IsSame(SpecialPiece piece, SpecialItem item) => piece.Item == item.MetaID && piece.ReformLevel == item.ReformLv;

    private IEnumerable<SpecialItem> All() => pieces.Select(piece => new SpecialItem
    {
        OnlyID = piece.Key,
        MetaID = piece.Value.Item,
        Count = piece.Value.Count,
        ReformLv = piece.Value.ReformLevel,
    });
}

internal sealed record SpecialPiece(string Item, int Count, int ReformLevel);
