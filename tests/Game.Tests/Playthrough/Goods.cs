namespace KeepTheLamp.Tests.Playthrough;

/// <summary>The items that the bot knows by name.</summary>
public static class Goods
{
    public const string Planks = "Item1001", Scrap = "Item1002", Cloth = "Item1003", Twine = "Item1004", Nails = "Item1006";
    public const string Tape = "Item1007", Pipe = "Item1009", Powder = "Item1011", Soap = "Item1012";
    public const string Seeds = "Item1024", Leather = "Item1025", Herbs = "Item1026";
    public const string PistolRounds = "Item1013", RifleRounds = "Item1016", Shells = "Item1018";
    public const string SofaJacket = "Item2013", ShoppingBag = "Item2021", SchoolBag = "Item2022";
    public const string FireBottle = "Item3001", Grenade = "Item3004";
    public const string Bat = "Item4003", Axe = "Item4005";
    public const string Bandage = "Item5009", HerbTea = "Item5024";
    public const string RawMeat = "Item5004", Sweets = "Item5005", DryNoodles = "Item5007", Potato = "Item5101";
    public const string HotNoodles = "Item5021", BakedPotatoes = "Item5022", Roast = "Item5023";

    public static MetaItem Row(string id) => MetaItemConfig.instance.GetMetaItemByID(id)!;

    public static int InBag(string id) => Sight.Survivor.GetBagNoDurabilityItemNumByMetaID(id);

    /// <summary>In the bag and at home.</summary>
    public static int Owned(string id) => Sight.Survivor.GetOwnItemNumByMetaId(id);

    public static IEnumerable<ItemVo> AllOwned => Sight.Bag.Concat(Sight.Run.storageBox.itemVoList);

    public static string List(IEnumerable<ItemVo> items) => string.Join(", ", items.Select(item => $"{item.num} {item.metaID}"));

    public static MetaWeaponInfo? AsWeapon(ItemVo item) =>
        item.meta!.type == MetaItem.ITEM_TYPE.WEAPON ? MetaWeaponInfo.Of(item.metaID) : null;
}
