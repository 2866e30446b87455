using Pb;

namespace KeepTheLamp;

/// <summary>The monthly and the yearly pass of the story mode.</summary>
public sealed class MYCardMgr : CardMgr<MYCardMgr>, ICards
{
    public const int MonthCard = 1;
    public const int YearCard = 2;
    public const string MonthCardOffer = "ShopItem060";
    public const string YearCardOffer = "ShopItem061";

    public override IReadOnlyList<(int Card, string Offer)> OnSale { get; } = [(MonthCard, MonthCardOffer), (YearCard, YearCardOffer)];

    public string PurchaseEvent => NotifyConfig.SHOP_DIALOG_BUY_MYCARD;

    public override Signal Changed => DelegateMgr.Instance.activityDialogRefresh;

    /// <summary>Whether the player has the yearly pass, which makes the workbench cheaper.</summary>
    public bool HasYearCard => GetYMCardEndTime(YearCard) != 0;

    public bool HasAnyCard => HasYearCard || GetYMCardEndTime(MonthCard) != 0;

    public void AskForTimes() => ServerDataMgr.Instance.GetYMCardTimeRequest();

    public void AskForGift(int cardId) => ServerDataMgr.Instance.GetYMCardGiftRequest(cardId);

    public void OnCardTimeRet(RpgGetMYCardTimeResponse data)
    {
        UpdateCurTime(data.YmdTime);
        UpdateCardTime(MonthCard, data.MCardEnd, data.MCardGet);
        UpdateCardTime(YearCard, data.YCardEnd, data.YCardGet);
        Changed.Send();
    }
}
