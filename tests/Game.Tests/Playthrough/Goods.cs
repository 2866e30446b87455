/*
 * Gives names to the ids of items, so that tests and skills can be read without the table, and
 * answers short questions about what the hero owns. InBag looks at the bag, while Owned and
 * AllOwned add the store at home. These ask Sight at each call and so follow the current game,
 * while Row and AsWeapon look up the fixed data behind an id or an item.
 */
using KeepTheLamp.Tests.Playthrough;

namespace KeepTheLamp.Tests;

/// <summary>The items of the survival game that the tests and the bot know by name.</summary>
public static class Goods
{
    public const string Planks = "Item1001", Scrap = "Item1002", Cloth = "Item1003", Twine = "Item1004", Nails = "Item1006";
    public const string Tape = "Item1007", Pipe = "Item1009", Powder = "Item1011", Soap = "Item1012";
    public const string Wire = "Item1019", Clockwork = "Item1021", Seeds = "Item1024", Leather = "Item1025", Herbs = "Item1026";
    public const string PistolRounds = "Item1013", RifleRounds = "Item1016", Shells = "Item1018";
    public const string SofaJacket = "Item2013", ShoppingBag = "Item2021", SchoolBag = "Item2022";
    public const string FireBottle = "Item3001", Grenade = "Item3004";
    public const string Bat = "Item4003", Axe = "Item4005", Pistol = "Item4010";
    public const string Bandage = "Item5009", HerbTea = "Item5024";
    public const string RawMeat = "Item5004", Sweets = "Item5005", DryNoodles = "Item5007", Potato = "Item5101";
    public const string HotNoodles = "Item5021", BakedPotatoes = "Item5022", Roast = "Item5023";
    /// <summary>
    /// From here on the lines return to number ranges that were begun above: Item1023 stands here,
    /// Item1024 further up. Search the whole list before adding an id, or it may get a second name.
    /// </summary>
    public const string Fertiliser = "Item1023", Sunflower = "Item1028";
    public const string BoxOfHail = "Item1041", FullStops = "Item1042", KnittingNeedles = "Item1045";
    public const string SpareParts = "Item1046", Grease = "Item1047";
    public const string NightCap = "Item2001", Helmet = "Item2003", Cardigan = "Item2011", Tracksuit = "Item2012";
    public const string Vest = "Item2014", GroomsSuit = "Item2015", TradeFairBag = "Item2023", OtherTradeFairBag = "Item2024";
    public const string WalkersPack = "Item2025", MailSack = "Item2026";
    public const string BoardOfNails = "Item3002", GlowStick = "Item3003", SpareDoor = "Item3005", BossFlare = "Item3010";
    public const string Broom = "Item4001", Knife = "Item4002", FryingPan = "Item4006", Sledgehammer = "Item4007";
    public const string RedGirlsPistol = "Item4011", SewingMachine = "Item4012", DoubleDoors = "Item4013", Rifle = "Item4014";
    public const string StationeryCupboard = "Item4015", LongGoodbye = "Item4016", RocketLauncher = "Item4017";
    public const string SixApologies = "Item4018", Typewriter = "Item4110", StreetLamp = "Item4111", NoonBell = "Item4112";
    public const string Bread = "Item5001", Tin = "Item5002", Biscuits = "Item5003", Coffee = "Item5006";
    public const string Painkillers = "Item5010", FirstAidBox = "Item5011", Sandwich = "Item5012", Tomato = "Item5102";
    public const string Cement = "Item6001", SteelBeam = "Item6002", GoodFile = "Item6003";
    public const string Coins = "Item7001", Diamonds = "Item7002", Favours = "Item7020";
    public const string Parcel = "Item8001", MailWithAChoice = "Item8002";
    public const string PackedLunch = "Item9001", CaretakersBelt = "Item9003", BoxOfBadIdeas = "Item9005";

    /// <summary>
    /// Expects an id that the table contains. The exclamation mark quiets the compiler and checks
    /// nothing.
    /// </summary>
    public static MetaItem Row(string id) => MetaItemConfig.instance.GetMetaItemByID(id)!;

    /// <summary>
    /// Leaves out the store: with two pieces of leather at home and none in the bag this gives 0,
    /// and Owned gives 2.
    /// </summary>
    public static int InBag(string id) => Sight.Survivor.GetBagNoDurabilityItemNumByMetaID(id);

    /// <summary>In the bag and at home.</summary>
    public static int Owned(string id) => Sight.Survivor.GetOwnItemNumByMetaId(id);

    /// <summary>
    /// The sequence is lazy and reads the items while it is being walked through, so a loop that
    /// moves items needs a copy first. An id can come up more than once, for example from the bag
    /// and again from the store.
    /// </summary>
    public static IEnumerable<ItemVo> AllOwned => Sight.Bag.Concat(Sight.Run.storageBox.itemVoList);

    /// <summary>
    /// Writes the number before the id, for messages: three planks and a tin become "3 Item1001, 1
    /// Item5002". No items give an empty text.
    /// </summary>
    public static string List(IEnumerable<ItemVo> items) => string.Join(", ", items.Select(item => $"{item.num} {item.metaID}"));

    /// <summary>
    /// Gives null for whatever isn't a weapon, so that a caller can sort out weapons by testing the
    /// result. The type is checked first, and so the weapon table is asked about weapons alone. The
    /// item must have its meta row.
    /// </summary>
    public static MetaWeaponInfo? AsWeapon(ItemVo item) =>
        item.meta!.type == MetaItem.ITEM_TYPE.WEAPON ? MetaWeaponInfo.Of(item.metaID) : null;
}
