namespace KeepTheLamp;

public static partial class GameConst
{
    public const int ChapterMapCount = 10;
    public const string SaveHouseName = "SafeHouse";

    /// <summary>Seconds without harm after a revival in the story mode.</summary>
    public const int InvincibleTime = 5;

    /// <summary>The object that all screens and dialogs hang below.</summary>
    public const string UIRootName = "UIRoot";

    // Sides of the house on a defence night, by the number of the platform. Some reach both.
    public static readonly HashSet<int> DFLeftPlatform = [1, 3, 5, 6, 7, 8];
    public static readonly HashSet<int> DFRightPlatform = [2, 4, 5, 6, 7, 8];

    private static readonly string[] equipTypes = ["", "武器", "头盔", "衣服", "鞋子", "口袋", "道具"];
    private static readonly string[] weaponTypes = ["", "近战", "手枪", "连发枪", "狙击枪", "散弹枪", "重火枪"];
    private static readonly string[] equipAttributes = ["战力: ", "血量: ", "防御: ", "暴击率: "];
    private static readonly string[] weaponAttributes = ["战力: ", "攻击: ", "耐久度: ", "攻击速度: ", "射程: "];

    /// <summary>What flashes over a thing that is hit.</summary>
    public static Color BehitColor => new(144 / 255f, 25 / 255f, 29 / 255f);

    // Indexed by the type of the piece.
    public static string[] EquipTypeDes => InOurLanguage(equipTypes);
    public static string[] WeaponTypeDes => InOurLanguage(weaponTypes);

    // Captions with a value behind them.
    public static string[] EquipAttDes => InOurLanguage(equipAttributes);
    public static string[] WeaponAttDes => InOurLanguage(weaponAttributes);

    private static string[] InOurLanguage(string[] chinese) => Array.ConvertAll(chinese, Phrases.Say);
}
