namespace KeepTheLamp;

/// <summary>
/// The steps of the table "Guide" that code has to know. A target that is always the same has a <see cref="GuideTarget"/>.
/// </summary>
public static class GuideStep
{
    public const int None = 0, First = 1, LastPossible = 500, Over = 1000;

    /// <summary>A step without a row: the guide is silent until a place begins it anew.</summary>
    public const int Skipped = 300;

    public const int PlaceToSweep = 27;

    /// <summary>The first step of the lesson about food. It comes when it is needed, and not in a row with the others.</summary>
    public const int TakeFood = 62;

    // The first steps of the lessons that need something
    private const int MakeFirstWeapon = 2, WearFirstWeapon = 7, MakeHat = 38, WearHat = 43, Strengthen = 47, OpenParcel = 15;
    private const int AddStar = 21, MakeSecondWeapon = 55, WearSecondWeapon = 59;

    // Items that the first places give
    private const int WeaponChips = 28, HatChips = 61, SecondWeaponChips = 57, FirstWeapon = 2, SecondWeapon = 31, FirstHat = 1;

    /// <summary>The first fight for one of these places begins the guide anew, at its list of goals.</summary>
    public static int OfGoals(string place) => place switch { "1_1" => First, "1_2" => 13, "1_3" => 14, "1_5" => 19, _ => None };

    /// <summary>
    /// Whether the lesson that begins with this step can be done: the player has what it needs, and hasn't done it without the guide. What
    /// the hero wears is known a moment later than the bag, so nothing here may depend on his wearing something.
    /// </summary>
    public static bool CanBeDone(int step) => step switch
    {
        MakeFirstWeapon => BagMgr.Instance.CheckItemComposeAbleById(WeaponChips),
        WearFirstWeapon => CanWear(FirstWeapon, BagItemType.Weapon) && HeroMgr.Instance.GetWeaponList().Count == 0,
        MakeHat => BagMgr.Instance.CheckItemComposeAbleById(HatChips),
        WearHat => CanWear(FirstHat, BagItemType.Equip) && !HeroMgr.Instance.GetEquipList().ContainsKey(EquipType.Hat),
        Strengthen => BagMgr.Instance.Pieces.Any(piece => StrengthenMgr.Instance.CheckEquipStrengAble(piece.id, piece.itemType)),
        OpenParcel => ShopMgr.Instance.FreeCard > 0,
        // The place before this lesson gives enough chips of the weapon's own kind, which count whatever the hero wears.
        AddStar => StrengthenMgr.Instance.CheckEquipUpStarAble(FirstWeapon, BagItemType.Weapon),
        PlaceToSweep => BagMgr.Instance.GetOwnedCount(ItemConfig.Broom) > 0,
        MakeSecondWeapon => BagMgr.Instance.CheckItemComposeAbleById(SecondWeaponChips),
        WearSecondWeapon => CanWear(SecondWeapon, BagItemType.Weapon) && HeroMgr.Instance.GetWeaponList().Count < 2,
        TakeFood => BestFood != 0 && HeroMgr.Instance.GetItemList().Count == 0,
        _ => true,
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
        (BagItemType.Item, _) when entry.id == BestFood => 64,
        _ => None,
    };

    public static int InEquipmentRoom(BagShowItem entry) =>
        (entry.itemType, entry.id) == (BagItemType.Weapon, FirstWeapon) ? 23 : None;

    private static int BestFood => BagMgr.Instance.Fitting(EquipType.Item)
        .FirstOrDefault(static id => ItemConfig.Instance.GetItemInfoById(id) is { } item && StoryFood.Heals(item));

    private static bool CanWear(int id, BagItemType type) => new BagShowItem(id, type) is { Piece: not null, IsWorn: false };
}
