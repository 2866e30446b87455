using Pb;

namespace KeepTheLamp;

/// <summary>The two cards that make the survival game easier. Where both are held the better one counts.</summary>
public sealed class AdventureVIPMgr : CardMgr<AdventureVIPMgr>
{
    private const int ZCard = 4;
    private const int WCard = 5;

    public bool HadOwnYCard() => GetYMCardEndTime(WCard) > 0;

    public void OnCardTimeRet(OldGetCardTimeResponse data)
    {
        Update(data.CurTime, (ZCard, data.ZCardEnd, data.ZCardGet), (WCard, data.WCardEnd, data.WCardGet));
        DelegateMgr.Instance.onSpeedMultipleChange?.Invoke();
        DelegateMgr.Instance.activityDialogRefreshOld?.Invoke();
    }

    public float GetSpeedMultipleByVIPType() => 1 + ByCard(
        GameValueConfig.Instance.GetPlayerWCardSpeedMultiple, GameValueConfig.Instance.GetPlayerZCardSpeedMultiple);

    /// <summary>The share of the usual stamina that everything costs.</summary>
    public float GetEnergySubMultipleByVIPType() => Math.Max(0, 1 - ByCard(
        GameValueConfig.Instance.GetPlayerWCardEnergySub, GameValueConfig.Instance.GetPlayerZCardEnergySub));

    private float ByCard(Func<float> withWCard, Func<float> withZCard) =>
        HadOwnYCard() ? withWCard() : GetYMCardEndTime(ZCard) > 0 ? withZCard() : 0;
}
