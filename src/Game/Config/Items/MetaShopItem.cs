namespace KeepTheLamp;

/// <summary>One offer of the survival game's shops.</summary>
public sealed class MetaShopItem
{
    public const int BUY_TYPE_REAL_CASH = 1;
    public const int BUY_TYPE_DIAMOND = 2;
    public const int BUY_TYPE_COINS = 3;

    public const int UNLOCK_TYPE_ACTOR = 1;
    public const int UNLOCK_TYPE_ITEM = 2;
    public const int UNLOCK_TYPE_LIST = 6;

    public string ID = "";
    public string appleID = "";
    /// <summary>The row of <see cref="RedesignConfig"/> by which the price rises; 0 for a fixed price.</summary>
    public int RedesignID;
    public int shopType;
    public string shopIcon = "";
    /// <summary>The text keys of its name and description.</summary>
    public string reNameId = "";
    public string reDescId = "";
    public int buyType;
    public int unlockType;
    public int diamondCostNum;
    public int gainDiamondNum;
    public int gainCup;
    public int gainPrestige;
    public string unlockMetaID = "";
    public MetaCombineInfo[] gainItemList = [];
    public int maxBuyNum;
    public string priceString = "";
    [Unread] public int increase;

    public ShopItemType Page => (ShopItemType)shopType;

    public bool IsForCash => buyType is not (BUY_TYPE_DIAMOND or BUY_TYPE_COINS);

    /// <summary>Whether the offer sells one entry of a list: the "Redesign" row that <see cref="unlockMetaID"/> names.</summary>
    public bool IsFromList => unlockType == UNLOCK_TYPE_LIST;

    /// <summary>The price in diamonds or coins. Some offers get dearer with each of the first purchases of a run.</summary>
    public int PriceAfter(int purchases) =>
        RedesignID != 0 && RedesignConfig.Instance.GetRedesignValueInfoById(RedesignID) is { } rising
            ? (int)rising.value + Math.Min(rising.time, purchases) * rising.rise
            : diamondCostNum;
}
