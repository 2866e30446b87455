namespace KeepTheLamp;

/// <summary>One offer in the shop of the story mode.</summary>
/// <param name="id">For a pack its row, for diamonds their place in the list, for the odd shelf the item.</param>
/// <param name="num">How many it contains; 0 once it is sold.</param>
public sealed record ShopSellItem(int id, int price, int priceType, int num, string name)
{
    public const int ForGold = 1;
    public const int ForDiamonds = 2;
    public const int ForCash = 3;

    public string dec { get; init; } = "";

    /// <summary>The item whose picture is on the card.</summary>
    public int itemId { get; init; }

    /// <summary>The id of an offer that is sold for money.</summary>
    public string metaID { get; init; } = "";

    /// <summary>The picture of the additional gift.</summary>
    public string addIcon { get; init; } = "";

    public int addNum { get; init; }
}
