using Pb;

namespace KeepTheLamp;

/// <summary>The month card and the year card of the story mode.</summary>
public sealed class MYCardMgr : CardMgr<MYCardMgr>, ICards
{
    private const int MonthCard = 1;
    private const int YearCard = 2;

    public IReadOnlyList<(int Card, string Offer)> OnSale { get; } = [(MonthCard, "ShopItem060"), (YearCard, "ShopItem061")];

    public string PurchaseEvent => NotifyConfig.SHOP_DIALOG_BUY_MYCARD;

    public override ref Action? Changed => ref DelegateMgr.Instance.activityDialogRefresh;

    /// <summary>Everything at the workbench costs less.</summary>
    public bool HasYearCard => GetYMCardEndTime(YearCard) != 0;

    public bool HasAnyCard => HasYearCard || GetYMCardEndTime(MonthCard) != 0;

    public void AskForTimes() => ServerDataMgr.Instance.OnRpgGetMYCardTimeRequest();

    public void AskForGift(int cardId) => ServerDataMgr.Instance.GetYMCardGiftRequest(cardId);

    public void OnCardTimeRet(RpgGetMYCardTimeResponse data)
    {
        Update(data.YmdTime, (MonthCard, data.MCardEnd, data.MCardGet), (YearCard, data.YCardEnd, data.YCardGet));
        Changed?.Invoke();
    }
}
