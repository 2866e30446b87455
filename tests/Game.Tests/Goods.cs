using KeepTheLamp.Tests.Playthrough;

namespace KeepTheLamp.Tests;

/// <summary>The items of the survival game that the tests and the bot know by name.</summary>
public static class Goods
{
    // Materials and ammunition
    public const string Planks = "Item1001", Scrap = "Item1002", Cloth = "Item1003", Twine = "Item1004", Nails = "Item1006";
    public const string Tape = "Item1007", Pipe = "Item1009", Powder = "Item1011", Soap = "Item1012", PistolRounds = "Item1013";
    public const string RifleRounds = "Item1016", Shells = "Item1018", Wire = "Item1019", Clockwork = "Item1021";
    public const string Fertiliser = "Item1023", Seeds = "Item1024", Leather = "Item1025", Herbs = "Item1026", Sunflower = "Item1028";
    public const string BoxOfHail = "Item1041", FullStops = "Item1042", KnittingNeedles = "Item1045", SpareParts = "Item1046";
    public const string Grease = "Item1047";

    // Clothes and bags
    public const string NightCap = "Item2001", Helmet = "Item2003", Cardigan = "Item2011", Tracksuit = "Item2012";
    public const string SofaJacket = "Item2013", Vest = "Item2014", GroomsSuit = "Item2015", ShoppingBag = "Item2021";
    public const string SchoolBag = "Item2022", TradeFairBag = "Item2023", OtherTradeFairBag = "Item2024", WalkersPack = "Item2025";
    public const string MailSack = "Item2026";

    // What is thrown or set up
    public const string FireBottle = "Item3001", BoardOfNails = "Item3002", GlowStick = "Item3003", Grenade = "Item3004";
    public const string SpareDoor = "Item3005", BossFlare = "Item3010";

    // Weapons
    public const string Broom = "Item4001", Knife = "Item4002", Bat = "Item4003", Axe = "Item4005", FryingPan = "Item4006";
    public const string Sledgehammer = "Item4007", KnifeOnAMop = "Item4008", Pistol = "Item4010", RedGirlsPistol = "Item4011";
    public const string SewingMachine = "Item4012", DoubleDoors = "Item4013", Rifle = "Item4014", StationeryCupboard = "Item4015";
    public const string LongGoodbye = "Item4016", RocketLauncher = "Item4017", SixApologies = "Item4018", Typewriter = "Item4110";
    public const string StreetLamp = "Item4111", NoonBell = "Item4112";

    // Food and medicine
    public const string Bread = "Item5001", Tin = "Item5002", Biscuits = "Item5003", RawMeat = "Item5004", Sweets = "Item5005";
    public const string Coffee = "Item5006", DryNoodles = "Item5007", Bandage = "Item5009", Painkillers = "Item5010";
    public const string FirstAidBox = "Item5011", Sandwich = "Item5012", HotNoodles = "Item5021", BakedPotatoes = "Item5022";
    public const string Roast = "Item5023", HerbTea = "Item5024", Potato = "Item5101", Tomato = "Item5102";

    // What the player buys with favours
    public const string Cement = "Item6001", SteelBeam = "Item6002", GoodFile = "Item6003";

    // Money
    public const string Coins = "Item7001", Diamonds = "Item7002", Favours = "Item7020";

    // Parcels
    public const string Parcel = "Item8001", MailWithAChoice = "Item8002";

    // Finds of Tables/MissionItemConfig.json. All but the dog collar are parts for the airport.
    public const string RunwayKey = "MissionItem01", RunwayGlass = "MissionItem04", TowerLog = "MissionItem07", MainFuse = "MissionItem08";
    public const string DogCollar = "MissionItem09", Windsock = "MissionItem12";

    // What a new run can begin with
    public const string PackedLunch = "Item9001", CaretakersBelt = "Item9003", BoxOfBadIdeas = "Item9005";

    public static MetaItem Row(string id) => MetaItemConfig.instance.GetMetaItemByID(id)!;

    public static int InBag(string id) => Sight.Survivor.GetBagNoDurabilityItemNumByMetaID(id);

    /// <summary>How many of an item the player has, in the bag and at home.</summary>
    public static int Owned(string id) => Sight.Survivor.GetOwnItemNumByMetaId(id);

    public static IEnumerable<ItemVo> AllOwned => Sight.Bag.Concat(Sight.Run.storageBox.itemVoList);

    public static string List(IEnumerable<ItemVo> items) => string.Join(", ", items.Select(item => $"{item.num} {item.metaID}"));

    public static MetaWeaponInfo? AsWeapon(ItemVo item) =>
        item.meta!.type == MetaItem.ITEM_TYPE.WEAPON ? MetaWeaponInfo.Of(item.metaID) : null;
}
