using Pb;

namespace KeepTheLamp;

/// <summary>The month card and the year card of the story mode.</summary>
public sealed class MYCardMgr : CardMgr<MYCardMgr>
{
    private const int MonthCard = 1;
    private const int YearCard = 2;

    /// <summary>Everything at the workbench costs less.</summary>
    public bool HasYearCard => GetYMCardEndTime(YearCard) != 0;

    public bool HasAnyCard => HasYearCard || GetYMCardEndTime(MonthCard) != 0;

    public void OnCardTimeRet(RpgGetMYCardTimeResponse data)
    {
        Update(data.YmdTime, (MonthCard, data.MCardEnd, data.MCardGet), (YearCard, data.YCardEnd, data.YCardGet));
        DelegateMgr.Instance.activityDialogRefresh?.Invoke();
    }
}
