/*
 * Indexes items, shop offers and parcels by ID, so that a lookup need not scan a list. Initialize
 * has to run first: it reads the arrays and then builds one dictionary from each. Until then,
 * every lookup by ID misses, logs an error and gives null. An array that is replaced later leaves
 * its dictionary as it was.
 */
namespace KeepTheLamp;

/// <summary>All items of the survival game, with the shop's offers and the parcels.</summary>
public sealed class MetaItemConfig : MetaTable<MetaItemConfig>
{
    private Dictionary<string, MetaItem> items = [];
    private Dictionary<string, MetaShopItem> shopItems = [];
    private Dictionary<string, MetaGiftItem> giftItems = [];

    public MetaItem[] itemList = [];
    public MetaShopItem[] shopList = [];
    public MetaGiftItem[] giftList = [];

    public void Initialize(string json)
    {
        Read("ItemConfig", json);
        // ToDictionary throws on a duplicate ID, so an ID must be unique within its list. An item
        // and an offer may share one.
        items = itemList.ToDictionary(item => item.ID);
        shopItems = shopList.ToDictionary(item => item.ID);
        giftItems = giftList.ToDictionary(item => item.ID);
    }

    public IReadOnlyList<MetaItem> GetMetaItemList() => itemList;

    public MetaItem? GetMetaItemByID(string id) => Find(items, id, "Can't get item meta with ID : ");

    public MetaShopItem? GetMetaShopItemByID(string id) => Find(shopItems, id, "Can't get shop item meta with ID : ");

    public MetaGiftItem? GetMetaGiftItemByID(string id) => Find(giftItems, id, "Can't get gift item meta with ID : ");

    /// <summary>
    /// Walks the list in order: the first match wins, and a miss gives null without a log entry.
    /// </summary>
    public MetaShopItem? GetMetaShopItemByProductID(string productID) =>
        Array.Find(shopList, item => item.appleID == productID);

    /// <summary>
    /// An unknown ID counts as not stackable, so a drop list gives each such find its own entry.
    /// </summary>
    public bool IsItemCanOverlay(string metaID)
    {
        if (GetMetaItemByID(metaID) is { } item) return IsItemCanOverlay(item);

        Log.Error("try to check meta is can overlay ,but meta is null, ID is : " + metaID);
        return false;
    }

    /// <summary>Whether several of a kind share one entry of a bag.</summary>
    public bool IsItemCanOverlay(MetaItem item) => item.type
        is MetaItem.ITEM_TYPE.MATERIAL
        or MetaItem.ITEM_TYPE.THROWABLE
        or MetaItem.ITEM_TYPE.FOOD
        or MetaItem.ITEM_TYPE.PRESTIGE
        or MetaItem.ITEM_TYPE.GIFT;

    public bool CheckIsPrestgeItem(string itemId) => GetMetaItemByID(itemId)?.isPrestige ?? false;

    private static T? Find<T>(Dictionary<string, T> rows, string id, string missing) where T : class
    {
        if (rows.TryGetValue(id, out var row)) return row;

        Log.Error(missing + id);
        return null;
    }
}
