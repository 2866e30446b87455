using Pb;

namespace KeepTheLamp;

/// <summary>The offers of the story mode's shop: packs and diamonds from the tables, the odd shelf from the server, and parcels.</summary>
public sealed partial class ShopMgr : Singleton<ShopMgr>
{
    public const int Packs = 1;
    public const int OddShelf = 2;

    /// <summary>The usual number of diamonds for the price. If an offer has more, the rest is shown as a gift.</summary>
    private const int DiamondsPerYuan = 10;

    private List<RpgShopItem> shelf = [];
    private bool isRequested;
    private int freeCount;
    private long refreshTime;
    private DateTime knownDay;

    public int RefreshCount { get; private set; }

    private static DropConfig Table => DropConfig.Instance;

    private static long Now => Tools.Instance.GetTimeStamp(inSeconds: true);

    /// <summary>Resets the offers after a login, since it may be another day or another player.</summary>
    public void OnLogin(int freeCard)
    {
        (shelf, isRequested) = ([], false);
        StartDay(freeCard);
    }

    public void StartDay(int freeCard)
    {
        (FreeCard, knownDay) = (freeCard, Clock.LocalNow.Date);
        DoubtShelf();
    }

    /// <summary>
    /// Checks whether a new day has begun. It brings a free parcel, free changes of the shelf, and the lowest prices of energy and gold.
    /// </summary>
    public void CheckDay()
    {
        if (knownDay != Clock.LocalNow.Date) ServerDataMgr.Instance.AskForNewDay();
    }

    /// <summary>Makes the page ask for the shelf again, since the server may have changed it while the answer was lost.</summary>
    public void DoubtShelf() => refreshTime = 0;

    public List<ShopSellItem> GetShopItemList() =>
    [
        .. Table.GetShop4List().Select(row => new ShopSellItem(row.ID, row.price, ShopSellItem.ForDiamonds, num: 1, row.name)
        {
            dec = row.Dec,
            itemId = row.item,
            addIcon = row.item_2 > 0 ? StoryItem.Of(row.item_2, BagItemType.Item).Icon : "",
            addNum = row.numble,
        }),
    ];

    public List<ShopSellItem> GetDiamondItemList() =>
    [
        .. Table.GetDShopList().Select((row, index) =>
        {
            var diamonds = MetaItemConfig.instance.GetMetaShopItemByID(row.ID)!.gainDiamondNum;
            return new ShopSellItem(index + 1, row.price, ShopSellItem.ForCash, diamonds, row.name)
            {
                metaID = row.ID,
                addNum = Math.Max(0, diamonds - DiamondsPerYuan * row.price),
            };
        }),
    ];

    /// <summary>The offers on the shelf. They are empty until the page has asked the server for the first time.</summary>
    public List<ShopSellItem> GetShopRdmItemList()
    {
        if (shelf.Count == 0 && !isRequested)
        {
            isRequested = true;
            ServerDataMgr.Instance.GetShopRequest(OddShelf, ShopRdmUI.RefreshType.GET);
        }
        return shelf.ConvertAll(offer =>
        {
            var item = StoryItem.Of(offer.Id, BagItemType.Item);
            return new ShopSellItem(offer.Id, offer.Price, offer.PriceType, offer.Num, item.Name)
            {
                dec = item.WhatItDoes,
                itemId = offer.Id,
            };
        });
    }

    public void UpdateShop(RpgShopResponse answer)
    {
        if (answer.ShopId != OddShelf) return;

        shelf = [.. answer.ItemList];
        freeCount = answer.FreeTime;
        refreshTime = Now + answer.TimeMark;
        RefreshCount = answer.RefreshCount;
    }

    /// <param name="place">The number of the offer, from 1 on.</param>
    public void OnBuyItem(int shopId, int place)
    {
        if (shopId == OddShelf && shelf.ElementAtOrDefault(place - 1) is { } sold) sold.Num = 0;
    }

    /// <summary>How often the offers can still be changed for free today.</summary>
    public int GetFreeCount() => freeCount;

    /// <summary>Seconds until the shelf changes by itself.</summary>
    public int GetRefreshTime() => (int)Math.Max(0, refreshTime - Now);

    public int GetRefreshPrice() => Table.GetRdmRefreshPrice(RefreshCount);
}
