using Pb;

namespace KeepTheLamp;

/// <summary>The contents of an airdrop, a pack or a present of the survival game.</summary>
public sealed record SurvivalGift(IReadOnlyList<MetaCombineInfo> Goods, IReadOnlyList<MoneyInfo> Money)
{
    /// <summary>The money in the form in which it is requested from the server.</summary>
    public IEnumerable<MoneyItemInfo> MoneyChanges => Money.Select(money => money.AsGain());

    public static SurvivalGift Of(MetaShopItem pack)
    {
        MoneyInfo[] money =
        [
            new() { type = MoneyType.Diamonds, count = pack.gainDiamondNum },
            new() { type = MoneyType.Coins, count = pack.gainCup },
            new() { type = MoneyType.Prestige, count = pack.gainPrestige },
        ];
        return new SurvivalGift(pack.gainItemList, [.. money.Where(kind => kind.count > 0)]);
    }

    /// <summary>Puts the things into the bag. Special items are left out, since they come from the server.</summary>
    public void HandOutGoods()
    {
        var special = Goods.ToLookup(item => PrestigeItemMgr.Instance.CheckIsSpecialItem(item.metaID));
        foreach (var item in special[false]) PlayerVoHanlder.GainItem(item.metaID, item.num, item.reformLv, showTip: false);
        if (special[true].Any()) ServerDataMgr.Instance.OnAddSpecialItemRequest(special[true].Select(item =>
            new SpecialItemInfo { metaID = item.metaID, count = item.num, reformLv = item.reformLv, addType = GainOrLoss.Gained }));
    }

    /// <param name="picture">The picture of something that comes with it and is no item.</param>
    public void Announce(string picture = "")
    {
        if (Goods.Count + Money.Count == 0) return;

        UIMgr.Instance.Open<GainItemsUI>().SetItemList([.. Goods], specialImgPath: picture,
            diamond: Sum(MoneyType.Diamonds), cup: Sum(MoneyType.Coins), prestige: Sum(MoneyType.Prestige));
    }

    internal RewardList Cells()
    {
        var cells = new RewardList();
        var (diamonds, coins, prestige) = (Sum(MoneyType.Diamonds), Sum(MoneyType.Coins), Sum(MoneyType.Prestige));
        cells.AddItems(Goods, null);
        cells.AddMoney(diamonds, cell => cell.SetDimondView(diamonds));
        cells.AddMoney(coins, cell => cell.SetGoldView(coins, isNew: false));
        cells.AddMoney(prestige, cell => cell.SetPrestigeView(prestige));
        return cells;
    }

    private int Sum(int moneyType) => Money.Where(money => money.type == moneyType).Sum(money => money.count);
}
