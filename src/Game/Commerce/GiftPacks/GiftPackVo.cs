using System.Globalization;

namespace KeepTheLamp;

/// <summary>
/// The saved state of all gift packs: those on offer, those to come, the last ones, and counts on which further offers depend.
/// </summary>
public sealed class GiftPackVo : IJsonSerializable
{
    public const int MAX_ACTIVE_COUNT = 3;
    public const int MAX_WAIT_QUEUE_COUNT = 3;

    public List<ActiveGiftPackVo> giftPackList = [];

    /// <summary>The last finished pack of each type of trigger.</summary>
    public List<ActiveGiftPackVo> historyList = [];

    public List<ActiveGiftPackVo> waitQueueList = [];

    /// <summary>How many packs weren't bought since the last one that was.</summary>
    public int notRechargeTime;

    public int diamondLessTime;
    public int cupLessTime;
    public int prestigeLessTime;
    public int killBossCount;
    public int dieInAirPort;

    /// <summary>The time of the player's first login, in seconds since 1970.</summary>
    public int onlineDay;

    public bool CheckIsCurActiveTrigger(int triggerID) => GetActiveGiftPackVo(triggerID) != null;

    public bool CheckIsInQueue(int triggerID) => waitQueueList.Exists(pack => pack.curTriggerID == triggerID);

    public ActiveGiftPackVo? GetActiveGiftPackVo(int triggerID) => giftPackList.Find(pack => pack.curTriggerID == triggerID);

    public ActiveGiftPackVo? GetVoFromHistoryListByType(GiftPackTriggerInfo.TriggerType type) =>
        historyList.Find(pack => TypeOf(pack) == type);

    /// <summary>The open pack that this one can replace: it is of the same family, and not dearer.</summary>
    public ActiveGiftPackVo? GetActivteGiftPackSameType(int giftPackID)
    {
        var grade = GiftPackConfig.Instance.GetGiftPackInfoById(giftPackID)?.grade ?? 0;
        return giftPackList.Find(pack => FamilyOf(pack.curGiftPackID) == FamilyOf(giftPackID)
            && (GiftPackConfig.Instance.GetGiftPackInfoById(pack.curGiftPackID) is not { } open || grade >= open.grade));
    }

    public void PutInWaitQueue(int triggerID, int giftPackID)
    {
        if (waitQueueList.Count >= MAX_WAIT_QUEUE_COUNT) RemoveFromWaitQueue(waitQueueList.MinBy(pack => pack.startTime)!);
        waitQueueList.Add(ActiveGiftPackVo.GetNewVo(triggerID, giftPackID));
    }

    public void RemoveFromWaitQueue(ActiveGiftPackVo vo)
    {
        Log.Info("============GiftPack===RemoveFromWaitQueue======= triggerID " + vo.curTriggerID);
        waitQueueList.Remove(vo);
    }

    public void SetGiftPackActive(int triggerID, int giftPackID, ActiveGiftPackVo? replaceVo)
    {
        Log.Info("============GiftPack===SetGiftPackActive======= triggerID " + triggerID);
        if (replaceVo != null) RemoveFromActiveList(replaceVo);
        if (giftPackList.Count >= MAX_ACTIVE_COUNT) RemoveFromActiveList(giftPackList.MinBy(pack => pack.endTime)!);
        giftPackList.Add(ActiveGiftPackVo.GetNewVo(triggerID, giftPackID));
    }

    public void RemoveFromActiveList(int triggerID)
    {
        if (GetActiveGiftPackVo(triggerID) is { } pack) RemoveFromActiveList(pack);
    }

    public void RemoveFromActiveList(ActiveGiftPackVo vo)
    {
        Log.Info("============GiftPack===RemoveFromActiveList======= triggerID " + vo.curTriggerID);
        if (giftPackList.Remove(vo)) PutInHistoryQueue(vo);
    }

    public void PutInHistoryQueue(ActiveGiftPackVo vo)
    {
        if (TypeOf(vo) is { } type) historyList.RemoveAll(pack => TypeOf(pack) == type);
        if (historyList.Count >= MAX_ACTIVE_COUNT) historyList.Remove(historyList.MinBy(pack => pack.endTime)!);
        historyList.Add(vo);
    }

    /// <summary>
    /// A pack that begins only in the future comes from a clock that was ahead. It must neither stand for that long nor hold back others.
    /// </summary>
    public void ForgiveWrongClock()
    {
        var now = Tools.Instance.GetTimeStamp(true);
        historyList.RemoveAll(pack => pack.startTime > now);
        foreach (var pack in giftPackList.Concat(waitQueueList).Where(pack => pack.startTime > now)) pack.ResetTime();
    }

    /// <summary>Counts how often money has run low.</summary>
    public void UpdateMoneyLessTime(short type, int curNum, int afterNum)
    {
        var low = GameValueConfig.Instance.GetMoneyLessConfig(type);
        if (curNum <= low || afterNum > low) return;

        switch (type)
        {
            case MoneyType.Diamonds: Count(ref diamondLessTime, GiftPackTriggerInfo.TriggerType.DimondLess); break;
            case MoneyType.Coins: Count(ref cupLessTime, GiftPackTriggerInfo.TriggerType.CupLess); break;
            case MoneyType.Prestige: Count(ref prestigeLessTime, GiftPackTriggerInfo.TriggerType.PrestigeLess); break;
        }

        static void Count(ref int times, GiftPackTriggerInfo.TriggerType trigger)
        {
            times++;
            GiftPackMgr.Instance.TriggerGiftPackCheck(trigger);
        }
    }

    public void AddDieInAirPort() => dieInAirPort++;

    public void ResetData()
    {
        notRechargeTime = killBossCount = diamondLessTime = cupLessTime = prestigeLessTime = 0;
        giftPackList.Clear();
        historyList.Clear();
        waitQueueList.Clear();
    }

    public void EnterNextRound()
    {
        ResetData();
        dieInAirPort = 0;
    }

    public void Fields(JsonFields json)
    {
        json.Field("f", ref notRechargeTime);
        json.Field("h", ref diamondLessTime);
        json.Field("i", ref cupLessTime);
        json.Field("j", ref prestigeLessTime);
        json.Field("k", ref killBossCount);
        json.Field("o", ref dieInAirPort);
        json.Records("l", giftPackList, IsConfigured);
        json.Records("m", historyList, IsConfigured);
        json.Records("n", waitQueueList, IsConfigured);
    }

    /// <summary>Whether a pack is still in the table. Others aren't saved.</summary>
    private static bool IsConfigured(ActiveGiftPackVo pack) =>
        TypeOf(pack) != null && GiftPackConfig.Instance.GetGiftPackInfoById(pack.curGiftPackID) != null;

    private static GiftPackTriggerInfo.TriggerType? TypeOf(ActiveGiftPackVo pack) =>
        GiftPackConfig.Instance.GetGiftPackTrigger(pack.curTriggerID)?.type;

    /// <summary>Packs of the same family have ids with the same first digit.</summary>
    private static char FamilyOf(int giftPackID) => giftPackID.ToString(CultureInfo.InvariantCulture)[0];
}
