/*
 * Checks the items, recipes, shop offers and parcels of MetaItemConfig. Items_and_recipes looks at
 * each item and passes those with a workshop on to CheckRecipe. Shop_rows_and_parcels follows the
 * ids from offers and parcels to items and texts. The last test starts from the other end, with
 * ids that the code uses, and looks for their rows. Findings are gathered in the inherited faults.
 */
namespace KeepTheLamp.Tests.Content;

public sealed class ItemTableTests : TableCheck
{
    private const int CostSlots = 3;

    [Test]
    public void Items_and_recipes()
    {
        foreach (var item in MetaItemConfig.instance.itemList)
        {
            var row = "Tables/ItemConfig.json itemList " + item.ID;
            faults.NeedText(row, item.ID + "_Name");
            faults.NeedText(row, item.ID + "_Desc");
            faults.Need(row + ".type", Enum.IsDefined(item.type), "is no type of item");
            faults.Need(row + ".wearType", Enum.IsDefined(item.wearType), "is no way to wear an item");
            faults.Need(row + ".stack", item.stack > 0, "must be above 0");
            faults.Need(row + ".weight", item.weight > 0, "must be above 0");
            // The comparison with 0 comes first, then the two truths must be equal. A weapon with
            // durability 0 fails, and so does an item that has 50 but isn't marked as having any.
            faults.Need(row + ".durability", item.isHaveDurability == item.durability > 0, "belongs to weapons, and each needs it");
            faults.Need(row + ".effect", item.type != MetaItem.ITEM_TYPE.FOOD || item.effect.Length > 0, "food must do something");
            foreach (var box in item.boxItemInfo) faults.NeedItem(row + ".boxItemInfo", box.metaID);
            if (item.goShop != "") faults.NeedOneOf(row + ".goShop", item.goShop, ShopIds, "shop row");
            // An empty workShopType means that the item can't be made, so the recipe fields are
            // left unchecked.
            if (item.workShopType != "") CheckRecipe(item, row);
        }
    }

    private void CheckRecipe(MetaItem item, string row)
    {
        // The level must lie between 1 and the highest level of this workshop, or the recipe could
        // never be unlocked.
        faults.Need(row + ".workShopLevel",
            item.workShopLevel >= 1 && item.workShopLevel <= MetaWorkshopConfig.instance.GetWorkshopMaxLevel(item.workShopType),
            $"no {item.workShopType} has the level {item.workShopLevel}");
        // Both sides are truths that must agree. A tool recipe with sub type 2 passes, a crop with
        // sub type 1 fails, and so does a tool recipe with 0.
        faults.Need(row + ".workShopSubType", item.workShopSubType > 0 == (item.workShopType != MetaWorkshopConfig.WORKSHOP_TYPE_GARDEN),
            "recipes stand on a tab, crops don't");
        faults.Need(row + ".gainNum", item.gainNum > 0, "gives nothing");
        faults.Need(row + ".itemCost", item.itemCost.Length is > 0 and <= CostSlots, $"must have 1 to {CostSlots} entries");
        // Items of this kind may be neither the result of a recipe nor, as checked in the loop
        // below, one of its costs.
        faults.Need(row, !item.isPrestige, "the server keeps these: no bench can make them");
        foreach (var cost in item.itemCost)
        {
            faults.NeedItem(row + ".itemCost", cost.metaID);
            faults.Need(row + ".itemCost", !MetaItemConfig.instance.CheckIsPrestgeItem(cost.metaID),
                "the server keeps these: no recipe can use them");
        }
    }

    [Test]
    public void Shop_rows_and_parcels()
    {
        foreach (var offer in MetaItemConfig.instance.shopList)
        {
            var row = "Tables/ItemConfig.json shopList " + offer.ID;
            faults.NeedText(row + ".reNameId", offer.reNameId);
            faults.NeedText(row + ".reDescId", offer.reDescId);
            // Offers of other buy types may leave priceString empty.
            faults.Need(row + ".priceString", offer.buyType != MetaShopItem.BUY_TYPE_REAL_CASH || offer.priceString != "",
                "pretend money needs a price to show");
            faults.Need(row + ".diamondCostNum", offer.diamondCostNum > 0, "must be above 0");
            foreach (var gain in offer.gainItemList) faults.NeedItem(row + ".gainItemList", gain.metaID);
            // What follows is for offers that an item unlocks. A check meant for all offers must
            // stand above this line.
            if (offer.unlockType != MetaShopItem.UNLOCK_TYPE_ITEM) continue;

            faults.NeedItem(row + ".unlockMetaID", offer.unlockMetaID);
            faults.NeedText(row + ".unlockMetaID", offer.unlockMetaID + "_TuZhi");
        }

        // Each item of type GIFT needs a parcel with the same ID, or opening it would have no
        // contents to give. A parcel without such an item isn't reported.
        foreach (var item in MetaItemConfig.instance.itemList.Where(item => item.type == MetaItem.ITEM_TYPE.GIFT))
            faults.NeedOneOf("Tables/ItemConfig.json giftList", item.ID,
                MetaItemConfig.instance.giftList.Select(gift => gift.ID), "parcel");
        foreach (var gift in MetaItemConfig.instance.giftList)
            foreach (var gain in gift.gainItemList) faults.NeedItem($"Tables/ItemConfig.json giftList {gift.ID}", gain.metaID);
    }

    [Test]
    public void What_the_code_asks_for_by_name()
    {
        // A missing row for one of these ids wouldn't stop the build, so the list has to grow
        // along with the ids the code uses.
        string[] items =
        [
            Goods.Fertiliser, Goods.TradeFairBag, Goods.OtherTradeFairBag, Goods.Grenade, Goods.BossFlare, Goods.FryingPan,
            Goods.RedGirlsPistol, Goods.SewingMachine,
            Goods.StationeryCupboard, Goods.StreetLamp, Goods.NoonBell, Goods.Coins, Goods.Diamonds, Goods.Favours,
            ItemIds.LighthouseTop, ItemIds.LighthouseBottom,
        ];
        foreach (var id in items) faults.NeedItem("Tables/ItemConfig.json itemList", id);
        string[] offers =
        [
            "ShopItem002", "ShopItem003", "ShopItem017", "ShopItem018", "ShopItem060", "ShopItem061", "ShopItem062",
            "ShopItem063", "ShopItem064", "NewShopItem002", "NewShopItem062", "NewShopItem063", "NewShopItem064", "NewShopItem074",
            "NewShopItem075",
        ];
        foreach (var id in offers) faults.NeedOneOf("Tables/ItemConfig.json shopList", id, ShopIds, "shop row");

        // The first effect must be the growth with a value above 0. The item being missing, having
        // no effects or starting with another one all fail the same pattern.
        faults.Need("Tables/ItemConfig.json itemList Item1023.effect",
            MetaItemConfig.instance.GetMetaItemByID(Goods.Fertiliser)?.effect
                is [{ type: ITEM_EFFECT_TYPE.ACCELERATED_GROWTH, value: > 0 }, ..],
            "fertiliser must say by how many seconds it hurries a crop");
    }

    private static IEnumerable<string> ShopIds => MetaItemConfig.instance.shopList.Select(row => row.ID);
}
