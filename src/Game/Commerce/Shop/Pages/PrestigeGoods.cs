namespace KeepTheLamp;

/// <summary>
/// The prices of the goods on the shop's first page, and how many can still be bought today. A row costs prestige (P_price), or real money:
/// then RMB names the offer at the till.
/// </summary>
public static class PrestigeGoods
{
    private const int MostAtOnce = 100;

    public static int Left(PrestigeInfo goods) =>
        goods.time == 0 ? MostAtOnce : Math.Max(0, goods.time - PrestigeItemMgr.Instance.CheckBuyTime(goods.ID));

    /// <summary>How many the player can buy now: as many as are left and can be paid. For money, it is one at a time.</summary>
    public static int MostToBuy(PrestigeInfo goods)
    {
        if (goods.RMB != "") return Math.Min(Left(goods), 1);
        return goods.P_price == 0 ? Left(goods) : Math.Min(Left(goods), Current.Hero.prestigeCoin / goods.P_price);
    }

    public static string PriceText(PrestigeInfo goods, int count) =>
        goods.RMB == "" ? $"{goods.P_price * count}" : GamePurchaseFacade.instance.GetPriceString(goods.RMB);

    public static string MoneyPicture(PrestigeInfo goods) => goods.RMB == "" ? ItemArt.Prestige : ItemArt.Cash;
}
