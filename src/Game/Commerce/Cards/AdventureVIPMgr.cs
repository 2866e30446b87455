using Pb;

namespace KeepTheLamp;

/// <summary>The two passes that make the survival game easier. With both, the better one counts.</summary>
public sealed class AdventureVIPMgr : CardMgr<AdventureVIPMgr>, ICards
{
    /// <summary>The weaker pass, for a month.</summary>
    public const int ZCard = 4;

    /// <summary>The better pass, for a year.</summary>
    public const int WCard = 5;

    public const string ZCardOffer = "NewShopItem074";
    public const string WCardOffer = "NewShopItem075";

    public override IReadOnlyList<(int Card, string Offer)> OnSale { get; } = [(ZCard, ZCardOffer), (WCard, WCardOffer)];

    public string PurchaseEvent => NotifyConfig.SHOP_DIALOG_BUY_OLD_MYCARD;

    public override Signal Changed => DelegateMgr.Instance.activityDialogRefreshOld;

    /// <summary>Whether the player has the better pass now.</summary>
    public bool HadOwnYCard() => GetYMCardEndTime(WCard) != 0;

    /// <returns>The pass that counts; 0 for none.</returns>
    public int GetVipType() => HadOwnYCard() ? WCard : GetYMCardEndTime(ZCard) != 0 ? ZCard : 0;

    public void AskForTimes() => ServerDataMgr.Instance.OnOldGetCardTimeRequest();

    public void AskForGift(int cardId)
    {
        ServerDataMgr.Instance.OnOldGetCardGiftRequest(cardId);
        if (cardId == WCard && HadOwnYCard() && SkillDataMgr.Instance.GetSkillServerLvByID(SkillDataMgr.InvestigateSkill) <= 0)
            SkillDataMgr.Instance.RequestUnlockSkillFree([SkillDataMgr.InvestigateSkill]);
    }

    public void OnCardTimeRet(OldGetCardTimeResponse data)
    {
        UpdateCurTime(data.CurTime);
        UpdateCardTime(ZCard, data.ZCardEnd, data.ZCardGet);
        UpdateCardTime(WCard, data.WCardEnd, data.WCardGet);
        DelegateMgr.Instance.onSpeedMultipleChange.Send();
        Changed.Send();
    }

    public float GetSpeedMultipleByVIPType() => 1 + ByCard(
        GameValueConfig.Instance.GetPlayerWCardSpeedMultiple, GameValueConfig.Instance.GetPlayerZCardSpeedMultiple);

    /// <summary>The factor for everything that costs stamina.</summary>
    public float GetEnergySubMultipleByVIPType() => Math.Max(0, 1 - ByCard(
        GameValueConfig.Instance.GetPlayerWCardEnergySub, GameValueConfig.Instance.GetPlayerZCardEnergySub));

    private float ByCard(Func<float> withWCard, Func<float> withZCard) =>
        GetVipType() switch { WCard => withWCard(), ZCard => withZCard(), _ => 0 };
}
