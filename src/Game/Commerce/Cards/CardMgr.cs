namespace KeepTheLamp;

/// <summary>Cards that are valid for some days and give something each day. The server keeps them.</summary>
public abstract class CardMgr<T> : Singleton<T> where T : CardMgr<T>, new()
{
    private readonly Dictionary<int, (int End, int Get)> cards = [];
    private int ymdTime;

    public abstract Signal Changed { get; }

    /// <summary>The server's stamp of today.</summary>
    public int GetYMDTime() => ymdTime;

    /// <summary>How long a card is valid; 0 for one that the player doesn't have, -1 for ever.</summary>
    public int GetYMCardEndTime(int cardId) => cards.GetValueOrDefault(cardId).End;

    /// <summary>The stamp of the day of its last gift.</summary>
    public int GetYMCardGetTime(int cardId) => cards.GetValueOrDefault(cardId).Get;

    public bool HadGiftToday(int cardId) => GetYMCardGetTime(cardId) == ymdTime;

    public void OnCardGiftRet(int cardId, int diamonds, int today)
    {
        Update(today, (cardId, GetYMCardEndTime(cardId), today));
        PlayerVoHanlder.GainMoney(GlobalConfig.DIAMOND_META_ID, diamonds);
        ButtonEvents.Play(SoundManger.FX.Award);
        Changed.Send();
    }

    protected void Update(int today, params ReadOnlySpan<(int Card, int End, int Get)> told)
    {
        ymdTime = today;
        foreach (var (card, end, get) in told) cards[card] = (end, get);
    }
}
