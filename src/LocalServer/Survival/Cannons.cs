using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>The platforms of the safe house with their cannons, and the level that each cannon reached there.</summary>
internal sealed class Cannons : Topic
{
    private const int Build = 1;
    private const int Upgrade = 2;
    private const int Replace = 3;

    public SortedDictionary<int, Platform> platforms = [];

    [Answers(GameConst.RpgBatteryRequest)]
    private RpgBatteryResponse Show(RpgBatteryRequest _) => new() { Info = { platforms.Keys.Select(Info) } };

    [Answers(GameConst.RpgOperBatteryRequest)]
    private RpgOperBatteryResponse Change(RpgOperBatteryRequest request)
    {
        var id = request.Info?.Id ?? 0;
        switch (request.Oper)
        {
            case Build or Replace: Put(request.Weaponid, id); break;
            case Upgrade: Raise(id); break;
            default: throw new Refusal(ServerError.CannonDoesNotFit);
        }
        return new RpgOperBatteryResponse { Oper = request.Oper, Info = Info(id) };
    }

    private void Put(string cannon, int id)
    {
        var rules = DefendConfig.Instance.GetAmmunitionInfoByID(cannon);
        var place = DefendConfig.Instance.weaponPlatform.ElementAtOrDefault(id - 1);
        var house = The<House>().Size;
        if (place == null || place.houseLv > house) throw new Refusal(ServerError.PlatformLocked);
        if (rules == null || rules.Lock == 0 || rules.Lock > house || !rules.platformIds.Contains((short)id))
            throw new Refusal(ServerError.CannonDoesNotFit);

        var platform = platforms.GetValueOrDefault(id) ?? new Platform();
        if (platform.cannon == cannon) throw new Refusal(ServerError.AlreadyOwned);

        Pay(PriceOf(rules, platform, id));
        platform.cannon = cannon;
        platform.levels.TryAdd(cannon, 1);
        platforms[id] = platform;
    }

    private IEnumerable<IdCount> PriceOf(AmmunitionInfo rules, Platform platform, int id)
    {
        // The very first one is a present.
        if (id == 1 && platforms.Count == 0 && rules == DefendConfig.Instance.ammunition[0]) return [];
        return platform.levels.ContainsKey(rules.ID) ? rules.replace_item : rules.makeId;
    }

    private void Raise(int id)
    {
        if (!platforms.TryGetValue(id, out var platform)) throw new Refusal(ServerError.NotOwned);

        var rules = DefendConfig.Instance.GetAmmunitionInfoByID(platform.cannon)!;
        var more = rules.upgrade_Rate * (platform.levels[platform.cannon] / 2);
        Pay(rules.upgrade_item.Select(cost => new IdCount { id = cost.id, count = cost.count + more }));
        platform.levels[platform.cannon]++;
    }

    private void Pay(IEnumerable<IdCount> price) => The<PrestigeItems>().Pay(price.Select(cost => (cost.id, cost.count)));

    private BatteryInfo Info(int id)
    {
        var (cannon, levels) = (platforms[id].cannon, platforms[id].levels);
        return new BatteryInfo
        {
            Id = id,
            Weaponid = cannon,
            Lv = levels[cannon],
            WeaponList = { levels.Select(one => new Pb.WeaponInfo { Weaponid = one.Key, Lv = one.Value }) },
        };
    }
}

internal sealed class Platform
{
    public string cannon = "";
    public Dictionary<string, int> levels = [];
}
