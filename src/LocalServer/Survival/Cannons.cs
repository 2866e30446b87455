/*
 * Keeps which cannon stands on each platform of the safe house and lets the player build, replace
 * and upgrade them. Change passes a request to Put or Raise, which check it and pay through
 * PrestigeItems before they alter the platform. Info then reads the stored platform for the
 * answer, so both must leave one behind or throw.
 */
using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>The platforms of the safe house with their cannons, and the level that each cannon reached there.</summary>
internal sealed class Cannons : Topic
{
    private const int FirstPlatform = 1;

    public SortedDictionary<int, Platform> platforms = [];

    [Answers(GameConst.RpgBatteryRequest)]
    private RpgBatteryResponse Show(RpgBatteryRequest _) => new() { Info = { platforms.Keys.Select(Info) } };

    [Answers(GameConst.RpgOperBatteryRequest)]
    private RpgOperBatteryResponse Change(RpgOperBatteryRequest request)
    {
        var id = request.Info?.Id ?? 0;
        switch (request.Oper)
        {
            case DFServerDataMgr.Build or DFServerDataMgr.Replace:
                Put(request.Weaponid, id, offersToPay: request.Costlist.Count > 0);
                break;
            case DFServerDataMgr.Upgrade: Raise(id); break;
            default: throw new Refusal(ServerError.CannonDoesNotFit);
        }
        return new RpgOperBatteryResponse { Oper = request.Oper, Info = Info(id) };
    }

    private void Put(string cannon, int id, bool offersToPay)
    {
        var rules = DefendConfig.Instance.GetAmmunitionInfoByID(cannon);
        // Platform ids start at 1, the table at 0. A request without Info has id 0, finds no place
        // and is refused as locked.
        var place = DefendConfig.Instance.weaponPlatform.ElementAtOrDefault(id - 1);
        var house = The<House>().Size;
        if (place == null || place.houseLv > house) throw new Refusal(ServerError.PlatformLocked);
        if (rules == null || rules.Lock > house || !rules.Fits(id)) throw new Refusal(ServerError.CannonDoesNotFit);

        // A new platform isn't stored until the price is paid, so a refused payment leaves no
        // empty one behind.
        var platform = platforms.GetValueOrDefault(id) ?? new Platform();
        if (platform.cannon == cannon) throw new Refusal(ServerError.AlreadyOwned);

        // The very first cannon is free, but only the first one of the table, on platform 1, while
        // nothing is built and no price is offered.
        var isPresent = !offersToPay && id == FirstPlatform && platforms.Count == 0 && rules == DefendConfig.Instance.ammunition[0];
        if (!isPresent) Pay(rules.PriceToPut(isPlatformTaken: platform.cannon != "", hasStoodThere: platform.levels.ContainsKey(cannon)));
        platform.cannon = cannon;
        // A cannon that stood here before keeps its level: one that was replaced at level 3 comes
        // back at level 3.
        platform.levels.TryAdd(cannon, 1);
        platforms[id] = platform;
    }

    private void Raise(int id)
    {
        if (!platforms.TryGetValue(id, out var platform)) throw new Refusal(ServerError.NotOwned);

        var rules = DefendConfig.Instance.GetAmmunitionInfoByID(platform.cannon)!;
        // The price is that of the present level, so it must be read before the level goes up.
        Pay(rules.PriceToUpgrade(platform.levels[platform.cannon]));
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
