using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>How often each kind of weapon has been rebuilt.</summary>
internal sealed class Reforms : Topic
{
    public Dictionary<string, int> levels = [];

    [Answers(GameConst.RpgReformListRequest)]
    private RpgReformListResponse Show(RpgReformListRequest _) =>
        new() { Info = { levels.Select(weapon => new ReformInfo { MetaID = weapon.Key, Level = weapon.Value }) } };
}
