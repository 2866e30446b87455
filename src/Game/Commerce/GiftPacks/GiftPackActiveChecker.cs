/*
 * Finds, for one kind of game event, the rows of the trigger table that fit the present state.
 * CheckGiftPack fetches the rows of that type and hands them, with the event's parameter, to the
 * matching rule in checks, which compares each row's param with saved counts, the day of the run
 * or the parameter itself. Nothing is changed here: GiftPackMgr filters the returned ids and
 * queues a pack for those still available.
 */
using System.Globalization;

namespace KeepTheLamp;

/// <summary>Checks which gift packs an event of the game causes to be offered.</summary>
public static class GiftPackActiveChecker
{
    private const int DaysOfGrace = 5;

    private delegate IEnumerable<GiftPackTriggerInfo> Check(GiftPackTriggerInfo[] rows, string param);

    /// <summary>
    /// Same needs equal text, so a count matches only at exactly the row's number. Best yields at
    /// most one row, the highest reached. The rules for SearchHouse and KillBoss return every row
    /// reached, also those of earlier calls, and leave it to the caller to drop triggers already
    /// offered.
    /// </summary>
    private static readonly Dictionary<GiftPackTriggerInfo.TriggerType, Check> checks = new()
    {
        [GiftPackTriggerInfo.TriggerType.GameDay] = (rows, _) => Best(rows, from => IsSince(Day, from)),
        [GiftPackTriggerInfo.TriggerType.DefendLose] = (rows, _) => Same(rows, Text(Current.Run.GetCurPassId())),
        [GiftPackTriggerInfo.TriggerType.DefendWin] = Same,
        [GiftPackTriggerInfo.TriggerType.ReviveAfterDay] = (rows, _) => Best(rows, from => Day >= from),
        [GiftPackTriggerInfo.TriggerType.RealDayOnline] = (rows, _) => Packs.onlineDay == 0
            ? []
            : Best(rows, from => IsSince(DaysOnline, from)),
        [GiftPackTriggerInfo.TriggerType.HouseUpgrade] = (rows, level) => Best(rows, from => Number(level) >= from),
        [GiftPackTriggerInfo.TriggerType.ReformLv1] = Same,
        [GiftPackTriggerInfo.TriggerType.DimondLess] = (rows, _) => Same(rows, Text(Packs.diamondLessTime)),
        [GiftPackTriggerInfo.TriggerType.UpgradeCannon] = (rows, _) => Same(rows, Text(DFServerDataMgr.Instance.GetUpgradeTime())),
        [GiftPackTriggerInfo.TriggerType.SearchHouse] = (rows, _) => rows.Where(row => Current.Map.SearchedBuildings >= Number(row.param)),
        [GiftPackTriggerInfo.TriggerType.KillBoss] = (rows, _) => rows.Where(row => Packs.killBossCount >= Number(row.param)),
        [GiftPackTriggerInfo.TriggerType.CupLess] = (rows, _) => Same(rows, Text(Packs.cupLessTime)),
        [GiftPackTriggerInfo.TriggerType.PrestigeLess] = (rows, _) => Same(rows, Text(Packs.prestigeLessTime)),
        [GiftPackTriggerInfo.TriggerType.DayAfterUnlockCallBossItem] = (rows, _) =>
            Current.Run.CheckCallBossItemCanCraft() ? Best(rows, from => Day - Current.Run.GetCallBossItemCraftDay() >= from) : [],
        [GiftPackTriggerInfo.TriggerType.DieInAirPort] = (rows, _) => Best(rows, from => Packs.dieInAirPort >= from),
    };

    private static GiftPackVo Packs => VoManger.instance.giftPackVo;

    private static int Day => Current.Run.date.day;

    /// <summary>
    /// Full spans of 24 hours, not calendar days: 47 hours give 1. An onlineDay of 0 would count
    /// from 1970, so the rule for RealDayOnline rules it out first.
    /// </summary>
    private static int DaysOnline => (int)(Clock.UtcNow - DateTime.UnixEpoch.AddSeconds(Packs.onlineDay)).TotalDays;

    /// <returns>The ids of the triggers whose conditions hold.</returns>
    public static int[] CheckGiftPack(GiftPackTriggerInfo.TriggerType type, string param)
    {
        Log.Info($"GiftPackActiveChecker.CheckGiftPack:{type} {param}");
        if (GiftPackConfig.Instance.GetAllTriggersByType(type) is not { } rows)
        {
            Log.Info("No Trigger Config For Trigger Type:" + type);
            return [];
        }
        try
        {
            // The rules are lazy queries that run only when the ids are collected, which has to
            // happen inside this try for a param that isn't a number to be caught. One such row
            // then leaves the whole type without a result.
            return checks.TryGetValue(type, out var check) ? [.. check(rows, param).Select(row => row.ID)] : [];
        }
        catch (Exception fault) when (fault is FormatException or OverflowException)
        {
            Log.Warning($"A trigger for {type} needs a number: {fault.Message}");
            return [];
        }
    }

    /// <summary>Of all rows whose value is reached, those with the highest one.</summary>
    private static IEnumerable<GiftPackTriggerInfo> Best(GiftPackTriggerInfo[] rows, Predicate<int> isReached) =>
        rows.Where(row => isReached(Number(row.param))).OrderByDescending(row => Number(row.param)).Take(1);

    private static IEnumerable<GiftPackTriggerInfo> Same(GiftPackTriggerInfo[] rows, string param) => rows.Where(row => row.param == param);

    /// <summary>
    /// Both ends count: from 3 holds on days 3 to 8. With rows for 1 and 3, day 7 leaves only 3, as
    /// 1 ended after day 6.
    /// </summary>
    private static bool IsSince(int day, int from) => day >= from && day <= from + DaysOfGrace;

    private static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);

    private static string Text(int number) => number.ToString(CultureInfo.InvariantCulture);
}
