namespace KeepTheLamp.Tests;

/// <summary>The zombies, bosses and people that tests name, by their names in the game.</summary>
public static class ActorIds
{
    // Zombies
    public const string Neighbour = "Z001", Landlord = "Z003", RemovalMan = "Z004", Stray = "Z005", Jogger = "Z006", Waiter = "Z007";
    public const string Dishwasher = "Z008", PastryCook = "Z009", GasFitter = "Z010", Librarian = "Z011", Constable = "Z013";
    public const string Rat = "Z015", Cat = "Z016", Goose = "Z017", Monkey = "Z018", BiscuitsStray = "Z022";

    // Bosses
    public const string Bricklayer = "B001", Dustman = "B002", OrganGrinder = "B003", HeadChef = "B004", Gossip = "B005";
    public const string NightNurse = "B006", Biscuit = "B007";

    // Bosses of the story, who fight like one of those
    public const string Director = "Director", Headmaster = "Headmaster", RiverToad = "RiverToad", MarketCook = "MarketCook";
    public const string LeverMan = "LeverMan";

    /// <summary>Stands behind a boss's id: the boss as it comes back on a later day, with more health.</summary>
    public const string Again = "a";

    // People
    public const string Pedlar = "NPC01", Dough = "NPC02", Crane = "NPC03", HalfFare = "NPC04", Encore = "NPC05", Downstairs = "NPC07";
    public const string CaptainParking = "NPC08", PostmasterStamp = "NPC09", MrsHem = "NPC10", Jangle = "NPC11", DoctorDoze = "NPC13";
    public const string QuietQiu = "NPC15", QuietQiusHusband = "NPC15A", MissChalk = "NPC16", LittleWei = "NPC17", Bride = "NPC18A";
}
