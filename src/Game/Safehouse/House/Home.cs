namespace KeepTheLamp;

/// <summary>
/// Questions about the safe house where the hero is. The city has several such houses, and only one belongs to the player.
/// </summary>
public static class Home
{
    /// <summary>The number of the tip that says that this isn't possible now.</summary>
    public const int NotNowTip = 22;

    public static bool IsHere => !GlobalConfig.IsSurvival || Current.Map.IsInSafeHouse;

    /// <summary>The level of this house. One that doesn't belong to the player has the lowest.</summary>
    public static SafeZoneInfo Level => DefendConfig.Instance.GetSafeZoneInfo(IsHere ? DFGameMgr.Instance.DFHouseID : 1)!;

    /// <summary>Whether the house is strong enough to keep bosses out.</summary>
    public static bool KeepsBossesOut =>
        Current.Map.IsInSafeHouse && DFGameMgr.Instance.GetCurrentSafeInfo()?.level >= GameVariable.RealSafeHouseLv;

    /// <summary>Whether there is an enemy in the house or a boss at the door.</summary>
    public static bool IsUnderAttack => GlobalConfig.IsSurvival && (IsEnemyInside || IsBossAtDoor);

    private static bool IsEnemyInside =>
        SceneObject.FindAll<ZombieObjectHolder>().Exists(actor => actor.SceneObject.Tag == GlobalConfig.TAG_BAD_GUY && !actor.IsDead());

    private static bool IsBossAtDoor =>
        !KeepsBossesOut && Current.Map.bossList.Exists(boss => boss.IsLivingBoss && boss.Tile == Current.Map.player.Tile);

    /// <summary>Whether the hero can't work or sleep now, because the house is under attack. A tip says so.</summary>
    public static bool RefusesWork()
    {
        if (!IsUnderAttack) return false;

        TipsMgr.Instance.OpenTipOfRow(NotNowTip);
        return true;
    }
}
