using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>The other players in the rankings. They are made up: always the same people, each good at something else.</summary>
internal static class Rivals
{
    private static string[] Names => RandomNameConfig.Instance.NamePool[0].firstName;

    public static IEnumerable<PlayerGameData> All => Enumerable.Range(0, Names.Length).Select(Profile);

    public static PlayerGameData? Find(string id) => All.FirstOrDefault(rival => rival.Uuid == id);

    /// <summary>In which round a rival is. Like all that follows, it is made up from the rival's values.</summary>
    public static int RoundOf(PlayerGameData rival) => 1 + rival.Hp % 7;

    /// <summary>The index of the rival's present city in the table.</summary>
    public static int CityOf(PlayerGameData rival) => rival.Hp % RoundConfig.Instance.Round_name.Length;

    /// <summary>The longest run, in seconds of game time.</summary>
    public static int LongestLifeOf(PlayerGameData rival) => rival.Energe * 5000 + rival.Hunger * 60;

    private static PlayerGameData Profile(int n) => new()
    {
        Uuid = $"rival-{n + 1}",
        Name = Phrases.Say(Names[n]),
        Charactor = n % 3,
        Hp = 300 + 11 * Talent(n, 0),
        Energe = 300 + 9 * Talent(n, 1),
        Hunger = 300 + 10 * Talent(n, 2),
        BaseATK = 10 + Talent(n, 3),
        EquipATK = 30 + 5 * Talent(n, 4),
        Speed = 250 + 6 * Talent(n, 5),
        Heat = Wears(MetaItem.ITEM_WEAR_TYPE.EQUIPMENT_HAT, n),
        Cloth = Wears(MetaItem.ITEM_WEAR_TYPE.EQUIPMENT_SHIRT, n),
        Bag = Wears(MetaItem.ITEM_WEAR_TYPE.EQUIPMENT_BAG, n),
        Weapon = { new ReformInfo { MetaID = Wears(MetaItem.ITEM_WEAR_TYPE.WEAPON, n), Level = n % 3 } },
    };

    // Seven shares no divisor with the number of people, so everybody leads in something else.
    private static int Talent(int n, int field) => (n * 7 + field * 3) % Names.Length;

    private static string Wears(MetaItem.ITEM_WEAR_TYPE kind, int n)
    {
        var all = MetaItemConfig.instance.itemList.Where(item => item.wearType == kind).ToList();
        return all[n % all.Count].ID;
    }
}
