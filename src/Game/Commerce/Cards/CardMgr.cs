namespace KeepTheLamp;

/// <summary>Base of the passes, which are valid for some days and give something each day. The server keeps them.</summary>
public abstract class CardMgr<T> : Singleton<T> where T : CardMgr<T>, new()
{
    private readonly Dictionary<int, (int End, int Get)> cards = [];
    private int dateOfServer;

    public abstract Signal Changed { get; }

    public abstract IReadOnlyList<(int Card, string Offer)> OnSale { get; }

    /// <summary>The server's number for today, such as 20250131.</summary>
    public int GetYMDTime() => dateOfServer;

    /// <summary>Until when a pass is valid; 0 if the player doesn't have it, -1 for ever.</summary>
    public int GetYMCardEndTime(int cardId) => cards.GetValueOrDefault(cardId).End;

    /// <summary>The day on which its last gift was taken.</summary>
    public int GetYMCardGetTime(int cardId) => cards.GetValueOrDefault(cardId).Get;

    public bool HadGiftToday(int cardId) => GetYMCardGetTime(cardId) == dateOfServer;

    public void OnCardGiftRet(int cardId, int diamonds, int today)
    {
        UpdateCurTime(today);
        UpdateCardGetTime(cardId, today);
        PlayerVoHanlder.GainMoney(GlobalConfig.DIAMOND_META_ID, diamonds);
        ButtonEvents.Play(SoundManger.FX.Award);
        Changed.Send();
    }

    /// <summary>Gives the diamonds that come at once with a pass.</summary>
    /// <param name="id">The shop's offer that was bought.</param>
    public void OnReceiveBuyMYCardComplete(string id)
    {
        foreach (var (card, _) in OnSale.Where(pass => pass.Offer == id))
            PlayerVoHanlder.GainMoney(GlobalConfig.DIAMOND_META_ID, CardConfig.Instance.GetCardInfoById(card).F_diamond);
    }

    public void UpdateCurTime(int today) => dateOfServer = today;

    public void UpdateCardTime(int cardId, int endTime, int getTime) => cards[cardId] = (endTime, getTime);

    public void UpdateCardGetTime(int cardId, int getTime) => UpdateCardTime(cardId, GetYMCardEndTime(cardId), getTime);
}
