namespace KeepTheLamp;

// The airdrops come in a chain, one after the other. The first chain has no time limit; later ones begin anew each day.
public sealed partial class AdManager
{
    private const int SecondsPerDay = 24 * 60 * 60;

    /// <summary>Whether the server has refused an airdrop today.</summary>
    public bool IsAirDropRefused => IsToday(Record.serverRejectTime);

    /// <summary>Whether the clock was set back to a time before the last airdrop.</summary>
    public bool IsBeforeLastAirDrop => Now < Record.lastAirdropTime;

    public int SecondsToNextAirDrop => (int)Math.Max(0, Record.nextUnlockTime - Now);

    private static long Now => Tools.Instance.GetTimeStamp(inSeconds: true);

    public int GetAirdropIndex() => Record.everyStartIndex;

    public bool AirDropGiftFinish() => Record.everyStartIndex >= AdvertisingConfig.Instance.EveryStart.Length;

    public void CheckAirDropCycleRefresh()
    {
        ForgiveWrongClock();
        if (IsToday(Record.lastAirdropTime) || IsBeforeLastAirDrop || Record.airdropRoundCount == 0 && !AirDropGiftFinish()) return;

        Record.airdropRoundCount++;
        (Record.everyStartIndex, Record.nextUnlockTime, Record.lastAirdropTime) = (0, 0, Now);
        TellAirDropChange();
    }

    public void CheckAirDropServerState()
    {
        if (!AirDropGiftFinish()) AskForAirDrop(allowed: () => Record.serverRejectTime = 0);
    }

    /// <summary>Asks the server for the next airdrop. A refusal holds for the rest of the day.</summary>
    public void AskForAirDrop(Action allowed, Action? refused = null) =>
        ServerDataMgr.Instance.OnAirDropStateRequest(GetAirdropIndex(), mayTake =>
        {
            if (!mayTake) OnServerRejectAirDrop();
            (mayTake ? allowed : refused)?.Invoke();
        });

    public void TakeAirDropItem()
    {
        var (index, chain) = (Record.everyStartIndex, Record.airdropRoundCount);
        if (SecondsToNextAirDrop > 0 || AdvertisingConfig.Instance.GetEveryStartInfoByIndex(index) is not { } row) return;

        ServerDataMgr.Instance.OnAirDropTakeRequest(index, () =>
        {
            var gift = AirDrop.Of(row, chain).Open();
            gift.HandOutGoods();
            ServerDataMgr.Instance.OnMoneyChangeRequest(ServerDataMgr.InPlaceOfAnAdvert, index, gift.MoneyChanges, () => gift.Announce());
            SetAirDropIndex(index);
        });
    }

    /// <summary>
    /// Lets the player go on after a clock that was far ahead was put right. A clock that was set back a little, to get more airdrops,
    /// still means waiting.
    /// </summary>
    private static void ForgiveWrongClock()
    {
        if (Record.lastAirdropTime <= Now + SecondsPerDay) return;

        Record.lastAirdropTime = Now;
        Record.nextUnlockTime =
            Math.Min(Record.nextUnlockTime, Now + (AdvertisingConfig.Instance.GetEveryStartInfoByIndex(Record.everyStartIndex)?.time ?? 0));
    }

    private static bool IsToday(long time) => Tools.Instance.CheckIsSameDay(time, Now);

    private static void OnServerRejectAirDrop()
    {
        Record.serverRejectTime = Now;
        TellAirDropChange();
    }

    private static void SetAirDropIndex(int finishedIndex)
    {
        (Record.everyStartIndex, Record.lastAirdropTime) = (finishedIndex + 1, Now);
        if (AdvertisingConfig.Instance.GetEveryStartInfoByIndex(finishedIndex + 1) is { } next) Record.nextUnlockTime = Now + next.time;
        TellAirDropChange();
    }

    private static void TellAirDropChange()
    {
        DelegateMgr.Instance.airdropRefresh.Send();
        VoManger.instance.Save();
    }
}
