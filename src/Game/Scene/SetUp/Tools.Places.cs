namespace KeepTheLamp;

// Where the hero is, and since when.
public sealed partial class Tools
{
    private const int GlobalBuffRow = 6;

    /// <summary>The first days, on which everything is easier.</summary>
    public bool IsInGlobalBuff() =>
        Current.Run.date.day < RedesignConfig.Instance.GetRedesignValueInfoById(GlobalBuffRow)?.time;

    /// <summary>For the statistics, such as "3day14hour5mins".</summary>
    public string GetCurrentSurviveDay()
    {
        var date = Current.Run.date;
        return $"{date.day}day{date.hour}hour{date.min}mins";
    }

    /// <summary>For <see cref="ItemVo.fromScene"/>. The airport's loot can't be taken away.</summary>
    public int GetItemFromScene() =>
        SceneMgr.Instance.sceneName.Contains(GlobalConfig.SCENE_AIRPORT) ? ItemVo.FromAirport : ItemVo.FromCity;

    public bool CheckIsSafeHouseScene() =>
        Current.Map.IsInSafeHouse && Scenes.Current == GlobalConfig.SCENE_MAIN;

    /// <summary>At home, and at least so far beyond one of the two ends of the range that is defended.</summary>
    public bool CheckIsSafeHouseInDoor(float offset)
    {
        var (hero, range) = (GetPlayer(), DFGameMgr.Instance.RangePos);
        return CheckIsSafeHouseScene() && hero != null
            && (hero.Position.X <= range[0].X - offset || hero.Position.X >= range[1].X + offset);
    }
}
