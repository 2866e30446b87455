namespace KeepTheLamp;

/// <summary>One line of a ranking.</summary>
/// <param name="rank">The place on the list; 0 for a player who isn't on it.</param>
/// <param name="param">The value by which the page is sorted.</param>
public sealed record RankDataInfo(string uuid, uint rank, string name, int round, int param, int mapID)
{
    // The pages of the ranks, by what they compare
    public const int HealthPage = 1, EnergyPage = 2, HungerPage = 3, AttackPage = 4, WeaponPage = 5, SpeedPage = 6;

    /// <summary>This page is sorted by how far the players have travelled, and shows the city instead of a number.</summary>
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
