namespace KeepTheLamp;

/// <summary>
/// The steps of the table "Guide" that code has to know. A target that is always the same has a <see cref="GuideTarget"/>.
/// </summary>
public static class GuideStep
{
    public const int None = 0, First = 1, LastPossible = 500, Over = 1000;

    /// <summary>No row has it: the guide is silent until a place begins it anew.</summary>
    public const int Skipped = 300;

    public const int PlaceToSweep = 27;

    private const int WearFirstWeapon = 7, AfterFirstWeapon = 34;

    // The last three lessons begin with these
    private const int MakeSecondWeapon = 55, WearSecondWeapon = 59, Offers = 33;

    // What the first places pay with
    private const int WeaponChips = 28, HatChips = 61, SecondWeaponChips = 57, FirstWeapon = 2, SecondWeapon = 31, FirstHat = 1;

    /// <summary>The first fight for one of these places begins the guide anew, at its list of goals.</summary>
    public static int OfGoals(string place) => place switch { "1_1" => First, "1_2" => 13, "1_3" => 14, "1_5" => 19, _ => None };

    /// <summary>What takes a step's place when the player has done it by himself, has sold what it needs, or has no hand free.</summary>
    public static int Instead(int step) => step switch
    {
        WearFirstWeapon when CannotWear(FirstWeapon) => AfterFirstWeapon,
        MakeSecondWeapon when !BagMgr.Instance.CheckItemComposeAbleById(SecondWeaponChips) => WearSecondWeapon,
        WearSecondWeapon when CannotWear(SecondWeapon) => Offers,
        WearSecondWeapon when HeroMgr.Instance.GetWeaponList().Count > 1 => Offers,
        _ => step,
    };

    public static int OnMap(string place) => place switch { "1_2" => 11, "1_7" => PlaceToSweep, _ => None };

    public static int OfFightBtn(string place) => place == "1_2" ? 12 : None;

    public static int OfSweepBtn(string place) => place switch { "1_6" => 35, "1_7" => 28, _ => None };

    public static int OfMixBtn(int chips) => chips switch { WeaponChips => 5, HatChips => 41, SecondWeaponChips => 58, _ => None };

    public static int InBag(BagShowItem entry) => (entry.itemType, entry.id) switch
    {
        (BagItemType.Chip, WeaponChips) => 4,
        (BagItemType.Chip, HatChips) => 40,
        (BagItemType.Chip, SecondWeaponChips) => 57,
        _ => None,
    };

    public static int BesideHero(BagShowItem entry) => (entry.itemType, entry.id) switch
    {
        _ when entry.IsWorn => None,
        (BagItemType.Weapon, FirstWeapon) => 9,
        (BagItemType.Equip, FirstHat) => 45,
        (BagItemType.Weapon, SecondWeapon) => 52,
        _ => None,
    };

    public static int InEquipmentRoom(BagShowItem entry) => (entry.itemType, entry.id) switch
    {
        (BagItemType.Weapon, FirstWeapon) => 23,
        (BagItemType.Weapon, SecondWeapon) => 32,
        _ => None,
    };

    private static bool CannotWear(int weapon) => new BagShowItem(weapon, BagItemType.Weapon) is { Piece: null } or { IsWorn: true };
}
