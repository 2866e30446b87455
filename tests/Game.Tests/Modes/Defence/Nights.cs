using KeepTheLamp.Tests.Progression;
using KeepTheLamp.Tests.Safehouse;
using Pb;

namespace KeepTheLamp.Tests.Modes.Defence;

/// <summary>Brings a game to the eve of a defence night, or into one.</summary>
public static class Nights
{
    /// <summary>The level of the house that each night is made for.</summary>
    private static readonly int[] houseLevels = [3, 3, 4, 4, 5, 6, 6, 6, 7, 8, 8, 9, 9, 9, 10, 10];

    public static DFGameMgr Night => DFGameMgr.Instance;

    public static Vector2 LeftEndOfHouse => Night.RangePos[0];

    public static Vector2 RightEndOfHouse => Night.RangePos[1];

    /// <summary>
    /// Begins a run in which a night is due and the earlier ones are won. The house and its cannons are as that night suggests.
    /// </summary>
    public static LoggedInGame BeforeNight(this LoggedInGame game, int night, bool hasCannons = true, bool isGuided = false)
    {
        var row = DefendConfig.Instance.GetDFCheckPointInfo(night)!;
        game.NewRun().WithRadioSilence().LivingAtLevel(houseLevels[night - 1]).OnDay(1 + row.open_time);
        for (var won = 1; won < night; won++) ServerDataMgr.Instance.OnDefendWinRequest(won);
        game.WaitForServer();
        Current.Run.SetPass(night);
        if (!isGuided) VoManger.instance.roundVo.defendGuideFinishList = [.. DefendGuideConfig.Instance.startIDList];
        DFServerDataMgr.Instance.SetAllCannonData(new RpgBatteryResponse { Info = { hasCannons ? Cannons(row.gain[0].level) : [] } });
        return game;
    }

    public static LoggedInGame EnterNight(this LoggedInGame game)
    {
        Night.CheckPointIndex = Current.Run.GetCurPassId();
        return game.Enter(GlobalConfig.SCENE_DEFENCE);
    }

    /// <summary>Wins the night: each zombie dies as soon as it appears.</summary>
    public static LoggedInGame WinTheNight(this LoggedInGame game)
    {
        while (!Night.IsFinish)
        {
            Night.KillAllZombies();
            game.Step(1f);
        }
        return game;
    }

    private static IEnumerable<BatteryInfo> Cannons(int level) => DefendConfig.Instance.weaponPlatform
        .Where(platform => platform.houseLv <= Night.GetCurrentSafeInfo()!.house)
        .Select(platform => new BatteryInfo { Id = platform.ID, Lv = level, Weaponid = CannonFor(platform) });

    /// <summary>
    /// The cannon for a platform, as the nights suggest: guns on the porches, rockets on the balconies, bows on the roof.
    /// </summary>
    private static string CannonFor(WeaponPlatformInfo platform) =>
        platform.houseLv switch { 2 => CannonIds.FullStop, 3 => CannonIds.NewYear, _ => CannonIds.Needle };
}
