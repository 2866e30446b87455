/*
 * Checks the store tables in Drop.json, and the price lists in Energy.json, against the tables of
 * goods they refer to. Parcels and Boxes_for_diamonds belong together: the first fixes which item
 * pays for a draw, the second that the diamond boxes sell that same item in the amounts a draw
 * needs. The other tests compare prices with the shop of the survival game and make sure that
 * lists of prices have entries.
 */
namespace KeepTheLamp.Tests.Content;

public sealed class StoreTableTests : TableCheck
{
    private const string File = "Tables/Drop.json";
    /// <summary>
    /// The item id of the slip that pays for a draw. The draw row and the first two boxes of shop4
    /// must agree on it.
    /// </summary>
    private const int Slip = 102;

    private static DropConfig Drop => DropConfig.Instance;

    [Test]
    public void Parcels()
    {
        // The three weight tables share one total of 100, so raising a chance in one of them means
        // lowering another somewhere. The small tolerance allows for rounding when fractions are
        // added.
        var odds = Drop.WeaponWeight.Concat(Drop.EquipWeight).Concat(Drop.ItemWeight).Sum(row => row.prob);
        faults.Need(File + " WeaponWeight, EquipWeight, ItemWeight", Math.Abs(odds - 100) < 0.01f,
            $"the odds add up to {odds} %, and the player reads them");
        foreach (var row in Drop.WeaponWeight) faults.NeedRow(File + " WeaponWeight", row.id, WeaponConfig.Instance.weapon);
        foreach (var row in Drop.EquipWeight) faults.NeedRow(File + " EquipWeight", row.id, EquipConfig.Instance.equipment);
        foreach (var row in Drop.ItemWeight) faults.NeedRow(File + " ItemWeight", row.id, ItemConfig.Instance.items);
        // The pattern also fails on null, so a missing draw row is reported like a wrong one.
        faults.Need(File + " Draw", Drop.GetDrawInfo() is { tickets: Slip, price: 1, T_price: 10 }, "one slip is one parcel, ten are ten");
    }

    [Test]
    public void Boxes_for_diamonds()
    {
        faults.NeedPlaces(File + " shop4", Drop.shop4, box => box.ID);
        foreach (var box in Drop.shop4)
        {
            faults.NeedRow($"{File} shop4 {box.ID}.item", box.item, ItemConfig.Instance.items);
            foreach (var item in box.item_count) faults.NeedRow($"{File} shop4 {box.ID}.item_count", item.id, ItemConfig.Instance.items);
        }

        // A draw buys its slips in these two rows when the player has none.
        faults.Need(File + " shop4 1", Slips(1) == 1, "must be the slip for one parcel");
        faults.Need(File + " shop4 2", Slips(2) == 10, "must be the slips for ten parcels");

        // Adds up the matching entries, so a box with two stacks of 5 slips counts as 10, and
        // other goods in the box don't matter. Rows 1 and 2 must exist for the lookup.
        static int Slips(int id) => Drop.GetShop4ItemById(id)!.item_count.Where(item => item.id == Slip).Sum(item => item.count);
    }

    [Test]
    public void Diamonds_and_prestige()
    {
        foreach (var diamonds in Drop.D_shop)
        {
            var row = $"{File} D_shop {diamonds.ID}";
            faults.NeedOneOf(row, diamonds.ID, MetaItemConfig.instance.shopList.Select(shop => shop.ID), "shop row");
            // A row without a counterpart gives null here. The comparisons below then come out
            // false, so it is reported and doesn't throw.
            var goods = MetaItemConfig.instance.GetMetaShopItemByID(diamonds.ID);
            faults.Need(row + ".price", goods?.priceString == $"{diamonds.price}",
                $"the till of the survival game asks for {goods?.priceString}");
            // The shelf shows ten diamonds for each yuan, and the rest as a present.
            faults.Need(row + ".price", goods?.gainDiamondNum >= diamonds.price * 10, "the present would be less than nothing");
        }
        foreach (var good in Drop.prestige)
        {
            faults.NeedItem($"{File} prestige {good.ID}", good.ID);
            // Two ways of selling pass: a prestige price together with a count, both above 0, or a
            // filled RMB list. With the latter, price and count are not looked at.
            faults.Need(
                $"{File} prestige {good.ID}", good is { P_price: > 0, count: > 0 } || good.RMB.Length > 0, "has no price or gives nothing");
        }
    }

    [Test]
    public void Lists_of_prices_are_never_empty()
    {
        faults.Need(File + " shop3.pay", Drop.shop3[0].pay.Length > 0, "is empty");
        faults.Need(File + " expense.price", Drop.GetMaxReviveCount() > 0, "is empty");
        // A missing row makes the comparison with null false and is reported as well.
        foreach (var row in new[] { EnergyConfig.Instance.GetEnergyTipsInfo(), EnergyConfig.Instance.GetCoinInfo() })
            faults.Need("Tables/Energy.json tips", row?.Cost.Length > 0,
                "needs prices for energy in the first row and for gold in the second");
    }
}
