/*
 * Stores the rebuild level of each weapon and raises it one step at a time, for materials that
 * depend on the level being reached.
 */
using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>Counts how often each kind of weapon has been rebuilt, which makes the next time dearer.</summary>
internal sealed class Reforms : Topic
{
    public Dictionary<string, int> levels = [];

    [Answers(GameConst.RpgReformListRequest)]
    private RpgReformListResponse Show(RpgReformListRequest _) =>
        new() { Info = { levels.Select(weapon => new ReformInfo { MetaID = weapon.Key, Level = weapon.Value }) } };

    [Answers(GameConst.RpgDoReformRequest)]
    private RpgDoReformResponse Rebuild(RpgDoReformRequest request)
    {
        var level = levels.GetValueOrDefault(request.MetaID) + 1;
        var price = ReformConfig.Instance.GetArmReformInfoByMetaId(request.MetaID)?.MaterialsFor(level)
            ?? throw new Refusal(ServerError.HighestLevel);
        // The game names the level it expects. If level 3 is asked for twice, the second request
        // meets 4 as the next level and is refused before any materials are taken.
        if (level != request.Level) throw new Refusal(ServerError.PriceChanged);

        The<PrestigeItems>().Pay(price.Select(cost => (cost.metaID, cost.num)));
        levels[request.MetaID] = level;
        return new RpgDoReformResponse { MetaID = request.MetaID, Level = level };
    }
}
