using Pb;

namespace KeepTheLamp;

/// <summary>The two cards that make the survival game easier. Where both are held the better one counts.</summary>
public sealed class AdventureVIPMgr : Singleton<AdventureVIPMgr>
{
    private const int ZCard = 4;
    private const int WCard = 5;

    /// <summary>The server's day stamp.</summary>
    private int ymdTime;

    private int zCardEnd, zCardGet;
    private int wCardEnd, wCardGet;

    public bool HadOwnYCard() => wCardEnd > 0;

    /// <summary>How long a card is valid; 0 for one that the player doesn't have, -1 for ever.</summary>
    public int GetYMCardEndTime(int cardId) => cardId switch { ZCard => zCardEnd, WCard => wCardEnd, _ => 0 };

    /// <summary>The day stamp of its last gift.</summary>
    public int GetYMCardGetTime(int cardId) => cardId switch { ZCard => zCardGet, WCard => wCardGet, _ => 0 };

    public int GetYMDTime() => ymdTime;

    public void OnCardTimeRet(OldGetCardTimeResponse data)
    {
        ymdTime = data.CurTime;
        (zCardEnd, zCardGet, wCardEnd, wCardGet) = (data.ZCardEnd, data.ZCardGet, data.WCardEnd, data.WCardGet);
        DelegateMgr.Instance.onSpeedMultipleChange?.Invoke();
        DelegateMgr.Instance.activityDialogRefreshOld?.Invoke();
    }

    public float GetSpeedMultipleByVIPType() => 1 + ByCard(
        GameValueConfig.Instance.GetPlayerWCardSpeedMultiple, GameValueConfig.Instance.GetPlayerZCardSpeedMultiple);

    /// <summary>The share of the usual stamina that everything costs.</summary>
    public float GetEnergySubMultipleByVIPType() => Math.Max(0, 1 - ByCard(
        GameValueConfig.Instance.GetPlayerWCardEnergySub, GameValueConfig.Instance.GetPlayerZCardEnergySub));

    private float ByCard(Func<float> withWCard, Func<float> withZCard) => wCardEnd > 0 ? withWCard() : zCardEnd > 0 ? withZCard() : 0;
}
