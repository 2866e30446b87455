namespace KeepTheLamp;

// Where the hero is, and since when.
public sealed partial class Tools
{
    private const int GlobalBuffRow = 6;

    /// <summary>Whether it is one of the first days, on which everything is easier.</summary>
    public bool IsInGlobalBuff() =>
        Current.Run.date.day < RedesignConfig.Instance.GetRedesignValueInfoById(GlobalBuffRow)?.time;

    /// <summary>The time that the run has lasted, for the statistics, such as "3day14hour5mins".</summary>
    public string GetCurrentSurviveDay()
    {
        var date = Current.Run.date;
        return $"{date.day}day{date.hour}hour{date.min}mins";
    }

    /// <summary>
    /// The value for <see cref="ItemVo.fromScene"/> of things that are found here. Loot of the airport can't be taken away.
    /// </summary>
    public int GetItemFromScene() =>
        SceneMgr.Instance.sceneName.Contains(GlobalConfig.SCENE_AIRPORT) ? ItemVo.FromAirport : ItemVo.FromCity;

    public bool CheckIsSafeHouseScene() =>
        Current.Map.IsInSafeHouse && Scenes.Current == GlobalConfig.SCENE_MAIN;

    /// <summary>Whether the hero is at home, and at least so far outside one of the two ends of the defended house.</summary>
    public bool CheckIsSafeHouseInDoor(float offset)
    {
        var (hero, range) = (GetPlayer(), DFGameMgr.Instance.RangePos);
        return CheckIsSafeHouseScene() && hero != null
            && (hero.Position.X <= range[0].X - offset || hero.Position.X >= range[1].X + offset);
    }
}
