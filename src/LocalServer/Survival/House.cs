using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>The safe house and its three workshops.</summary>
internal sealed class House : Topic
{
    private const int SafeHouse = 4;

    public SortedDictionary<int, HousePart> parts = new() { [SafeHouse] = new HousePart { level = 1 } };

    [Answers(GameConst.RpgWarItemRequest)]
    private RpgWarItemResponse Show(RpgWarItemRequest _) => new() { Info = { parts.Select(part => Info(part.Key, part.Value)) } };

    private static WarItemInfo Info(int id, HousePart part) =>
        new() { Id = id, Lv = part.level, Broken = part.isBroken ? 1 : 0 };
}

internal sealed class HousePart
{
    public int level;
    public bool isBroken;
}
