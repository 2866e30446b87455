namespace KeepTheLamp;

/// <summary>The rewards for watching adverts, and how often each can be had.</summary>
public sealed partial class AdManager : Singleton<AdManager>
{
    private const int Daily = 1;

    private static List<AdButtonCounterVo> Counters => Record.buttonCounter;

    /// <returns>Below 1 when the button can't be used.</returns>
    public int GetADButtonUsableTime(int id) => RowOf(id) is { } row ? row.time - (RunningCounter(row)?.count ?? 0) : -1;

    public void AddADButtonCount(int id, int count)
    {
        if (RowOf(id) is not { } row) return;
        if (RunningCounter(row) is { } counter) counter.count += count;
        else
        {
            Counters.RemoveAll(old => old.ID == id);
            Counters.Add(new AdButtonCounterVo { ID = id, day = Tools.Instance.GetTimeStamp(inSeconds: true), count = count });
        }
        VoManger.instance.Save();
    }

    public void GetBuffAdReward(string buffId)
    {
        // The hero also gets some stamina, since he would be exhausted again at once without any.
        if (buffId == GlobalConfig.BUFF_ID_NO_ENERGY) Restore(AdvertisingConfig.Instance.special.First(offer => offer.type == ForEnergy));
        Current.Player.RemoveBuffVo(buffId);
    }

    private static ADInGameInfo? RowOf(int id)
    {
        var row = AdvertisingConfig.Instance.GetADInGameInfoById(id);
        if (row == null) Log.Error("Cannot Find AD In Game Info By Id: " + id);
        return row;
    }

    private static AdButtonCounterVo? RunningCounter(ADInGameInfo row) => Counters.Find(counter => counter.ID == row.ID
        && (row.cycle != Daily || Tools.Instance.CheckIsSameDay(counter.day, Tools.Instance.GetTimeStamp(inSeconds: true))));
}
