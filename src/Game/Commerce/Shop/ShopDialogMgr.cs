using System.Globalization;

namespace KeepTheLamp;

/// <summary>Answers questions about the offers of the survival game's shop: present price, how many are left, name and contents.</summary>
public static class ShopDialogMgr
{
    public static int GetItemByTimeById(string metaId) => Current.Run.GetShopBuyTime(metaId);

    public static int GetItemPriceById(string metaId) =>
        MetaItemConfig.instance.GetMetaShopItemByID(metaId)?.PriceAfter(GetItemByTimeById(metaId)) ?? 0;

    public static string PriceText(MetaShopItem offer) =>
        offer.IsForCash ? GamePurchaseFacade.instance.GetPriceString(offer.ID) : $"{GetItemPriceById(offer.ID)}";

    public static string MoneyPicture(MetaShopItem offer) =>
        offer.IsForCash ? ItemArt.Cash : offer.buyType == MetaShopItem.BUY_TYPE_DIAMOND ? ItemArt.Diamond : ItemArt.Coins;

    public static string PictureOf(MetaShopItem offer) => $"{GlobalConfig.SHOP_ITEM_IMG_PATH}/{offer.shopIcon}";

    public static bool CanAfford(MetaShopItem offer) =>
        offer.IsForCash
        || GetItemPriceById(offer.ID) <= (offer.buyType == MetaShopItem.BUY_TYPE_DIAMOND ? Current.Account.diamond : Current.Account.coins);

    /// <summary>How many more boxes of these supplies can be bought in this run.</summary>
    public static int Left(MetaShopItem supplies) => Math.Max(0, supplies.maxBuyNum - GetItemByTimeById(supplies.ID));

    public static bool IsSoldOut(MetaShopItem offer) => offer.Page switch
    {
        ShopItemType.BuJi => Left(offer) == 0,
        ShopItemType.TuZhi => NextBlueprint(offer) == null,
        _ => false,
    };

    /// <summary>The blueprint that the offer would give; null if the player has all of them.</summary>
    public static string? NextBlueprint(MetaShopItem offer) =>
        (offer.IsFromList ? ListOf(offer)?.picture ?? [] : [offer.unlockMetaID])
            .FirstOrDefault(id => !Current.Account.unlockItemArray.Contains(id));

    public static MetaShopItem? OfferOfBlueprint(string itemID) =>
        Array.Find(MetaItemConfig.instance.shopList, offer => IsOneBlueprint(offer) && offer.unlockMetaID == itemID);

    /// <summary>The row with the things of which an offer gives one. Its "picture" holds their ids.</summary>
    public static RedesignValueInfo? ListOf(MetaShopItem offer) =>
        int.TryParse(offer.unlockMetaID, CultureInfo.InvariantCulture, out var id)
            ? RedesignConfig.Instance.GetRedesignValueInfoById(id)
            : null;

    public static string NameOf(MetaShopItem offer) =>
        IsOneBlueprint(offer) ? $"{Say("Dialog_Shop_03")}: {Say(offer.unlockMetaID + "_Name")}" : Say(offer.reNameId);

    public static string DescriptionOf(MetaShopItem offer) =>
        IsOneBlueprint(offer) ? Say(offer.unlockMetaID + "_TuZhi") : offer.reDescId == "" ? ContentsOf(offer) : Say(offer.reDescId);

    /// <summary>The contents of a box. Weapons for diamonds have the level to which the player has rebuilt their kind.</summary>
    public static MetaCombineInfo[] GoodsIn(MetaShopItem supplies) =>
        supplies.buyType == MetaShopItem.BUY_TYPE_DIAMOND ? [.. supplies.gainItemList.Select(AsRebuilt)] : supplies.gainItemList;

    /// <summary>The text with the contents, one line for each kind of thing.</summary>
    public static string ContentsOf(MetaShopItem offer) =>
        string.Join('\n', offer.gainItemList.Select(item => $"{Say(item.metaID + "_Name")} x{item.num}"));

    /// <summary>Called by every buy button: says which money is missing, or carries out the purchase.</summary>
    public static void Order(string purchaseEvent, MetaShopItem offer)
    {
        if (CanAfford(offer)) QuillBoxFacade.NOTIFY.Broadcast(purchaseEvent, offer.ID);
        else QuillBoxFacade.NOTIFY.LaterBroadcast(
            NotifyConfig.UICOMMON_SHOW_ERROR_MSG, Say(offer.buyType == MetaShopItem.BUY_TYPE_DIAMOND ? "Error_04" : "Error_05"));
    }

    private static MetaCombineInfo AsRebuilt(MetaCombineInfo goods) =>
        new() { metaID = goods.metaID, num = goods.num, reformLv = (short)ReformDataMgr.Instance.GetReformLevelByMetaId(goods.metaID) };

    private static bool IsOneBlueprint(MetaShopItem offer) => offer.Page == ShopItemType.TuZhi && !offer.IsFromList;

    private static string Say(string key) => QuillBoxFacade.I18N.GetText(key);
}
