namespace KeepTheLamp;

// Constants of the story mode, the gear and the defence nights.
public static partial class GameConst
{
    public const int ChapterMapCount = 10;
    public const string SaveHouseName = "SafeHouse";

    /// <summary>Seconds without harm after a revival in the story mode.</summary>
    public const int InvincibleTime = 5;

    /// <summary>The object above all screens and dialogs.</summary>
    public const string UIRootName = "UIRoot";

    // Sides of the house on a defence night, by the number of the platform. Some reach both.
    public static readonly HashSet<int> DFLeftPlatform = [1, 3, 5, 6, 7, 8];
    public static readonly HashSet<int> DFRightPlatform = [2, 4, 5, 6, 7, 8];

    private static readonly string[] equipTypes = ["", "Gear_Weapon", "Gear_Helmet", "Gear_Clothes", "Gear_Shoes", "Gear_Pocket", "Gear_Item"];
    private static readonly string[] weaponTypes = ["", "Gear_Melee", "Gear_Pistol", "Gear_Repeater", "Gear_Sniper", "Gear_Shotgun", "Gear_Heavy"];
    private static readonly string[] equipAttributes = ["AttributeList_Strength", "AttributeList_Health", "AttributeList_Armour", "AttributeList_Critical"];
    private static readonly string[] weaponAttributes = ["AttributeList_Strength", "AttributeList_Attack", "AttributeList_Durability", "AttributeList_Speed", "AttributeList_Range"];

    /// <summary>The colour in which a thing flashes when it is hit.</summary>
    public static Color BehitColor => new(144 / 255f, 25 / 255f, 29 / 255f);

    // Indexed by the type of the piece.
    public static string[] EquipTypeDes => InOurLanguage(equipTypes);
    public static string[] WeaponTypeDes => InOurLanguage(weaponTypes);

    // Captions with a value behind them.
    public static string[] EquipAttDes => InOurLanguage(equipAttributes);
    public static string[] WeaponAttDes => InOurLanguage(weaponAttributes);

    private static string[] InOurLanguage(string[] keys) =>
        Array.ConvertAll(keys, key => key == "" ? "" : QuillBoxFacade.I18N.GetText(key));
}
