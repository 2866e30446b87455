using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>The platforms of the safe house with their cannons, and the level that each cannon reached there.</summary>
internal sealed class Cannons : Topic
{
    public SortedDictionary<int, Platform> platforms = [];

    [Answers(GameConst.RpgBatteryRequest)]
    private RpgBatteryResponse Show(RpgBatteryRequest _) => new() { Info = { platforms.Select(one => Info(one.Key, one.Value)) } };

    private static BatteryInfo Info(int id, Platform platform) => new()
    {
        Id = id,
        Weaponid = platform.cannon,
        Lv = platform.levels[platform.cannon],
        WeaponList = { platform.levels.Select(cannon => new Pb.WeaponInfo { Weaponid = cannon.Key, Lv = cannon.Value }) },
    };
}

internal sealed class Platform
{
    public string cannon = "";
    public Dictionary<string, int> levels = [];
}
