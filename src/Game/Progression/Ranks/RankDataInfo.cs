namespace KeepTheLamp;

/// <summary>One line of a ranking.</summary>
/// <param name="rank">0 for somebody who isn't on the list.</param>
/// <param name="param">What the page ranks by.</param>
public sealed record RankDataInfo(string uuid, uint rank, string name, int round, int param, int mapID)
{
    // The pages of the ranks, by what they compare
    public const int HealthPage = 1, EnergyPage = 2, HungerPage = 3, AttackPage = 4, WeaponPage = 5, SpeedPage = 6;

    /// <summary>This page ranks by the way from home, and names the city in place of a number.</summary>
    public const int FarthestPage = 7;

    public bool IsMe => uuid == GlobalConfig.PLAYER_ID;

    public int RoundOn(int page) => Math.Max(1, IsMe && page == FarthestPage ? RoundMgr.Instance.CurRoundInfo.roundId : round);

    public string ValueOn(int page)
    {
        if (page == FarthestPage)
            return RoundConfig.Instance.GetRoundCityInfo(IsMe ? RoundMgr.Instance.CurRoundInfo.mapId : mapID).City_name;

        var unit = RankConfig.Instance.GetSubRankInfoByID(page)!.paramField;
        return param + (unit == "" ? "" : LanguageConfig.Instance.GetUIStr(unit));
    }
}
