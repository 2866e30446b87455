namespace KeepTheLamp;

/// <summary>The safe house that the hero stands in. The city has several, and only one of them is his.</summary>
public static class Home
{
    public static bool IsHere => !GlobalConfig.IsSurvival || Current.Map.IsInSafeHouse;

    /// <summary>One that nobody lives in has the lowest level.</summary>
    public static SafeZoneInfo Level => DefendConfig.Instance.GetSafeZoneInfo(IsHere ? DFGameMgr.Instance.DFHouseID : 1)!;
}
