namespace KeepTheLamp;

/// <summary>One offer in the shop of the story mode.</summary>
/// <param name="id">The row of a pack, the place of a heap of diamonds, the item on the odd shelf.</param>
/// <param name="num">How many it gives; 0 once it is sold.</param>
public sealed record ShopSellItem(int id, int price, int priceType, int num, string name)
{
    public const int ForGold = 1;
    public const int ForDiamonds = 2;
    public const int ForCash = 3;

    public string dec { get; init; } = "";

    /// <summary>The item that stands for it on its card.</summary>
    public int itemId { get; init; }

    /// <summary>What the till knows it by.</summary>
    public string metaID { get; init; } = "";

    /// <summary>The picture of what comes on top.</summary>
    public string addIcon { get; init; } = "";

    public int addNum { get; init; }
}
