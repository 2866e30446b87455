namespace KeepTheLamp;

/// <summary>The safe house that the hero stands in. The city has several, and only one of them is his.</summary>
public static class Home
{
    /// <summary>Row of the tips.</summary>
    public const int NotNowTip = 22;

    public static bool IsHere => !GlobalConfig.IsSurvival || Current.Map.IsInSafeHouse;

    /// <summary>One that nobody lives in has the lowest level.</summary>
    public static SafeZoneInfo Level => DefendConfig.Instance.GetSafeZoneInfo(IsHere ? DFGameMgr.Instance.DFHouseID : 1)!;

    /// <summary>A weak house lets the bosses in.</summary>
    public static bool KeepsBossesOut =>
        Current.Map.IsInSafeHouse && DFGameMgr.Instance.GetCurrentSafeInfo()?.level >= GameVariable.RealSafeHouseLv;

    /// <summary>Somebody is after the hero, in the scene or at the door.</summary>
    public static bool IsUnderAttack => GlobalConfig.IsSurvival && (IsEnemyInside || IsBossAtDoor);

    private static bool IsEnemyInside =>
        SceneObject.FindAll<ZombieObjectHolder>().Exists(actor => actor.SceneObject.Tag == GlobalConfig.TAG_BAD_GUY && !actor.IsDead());

    private static bool IsBossAtDoor =>
        !KeepsBossesOut && Current.Map.bossList.Exists(boss => boss.IsLivingBoss && boss.Tile == Current.Map.player.Tile);

    /// <summary>Nobody sleeps for eight hours or builds a house in the middle of a fight. The player is told so.</summary>
    public static bool RefusesWork()
    {
        if (!IsUnderAttack) return false;

        TipsMgr.Instance.OpenTipOfRow(NotNowTip);
        return true;
    }
}
