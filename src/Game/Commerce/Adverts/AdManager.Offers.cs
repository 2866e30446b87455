namespace KeepTheLamp;

// Chooses when the game offers the player an advert, and for what.
public sealed partial class AdManager
{
    public const int ForEnergy = 1, ForFood = 2, ForHealth = 3;

    /// <summary>The conditions of the safe house's offers, in the order of their rows. Each gets the value of its row.</summary>
    private static readonly Func<float, bool>[] occasions =
    [
        // Each comes a second time, with another offer for a hero who is even worse off.
        IsTired, IsHungry, IsHurt,
        IsTired, IsHungry, IsHurt,
        _ => Record.userWeaponBreak,
        _ => HasBuilt(MetaWorkshopConfig.WORKSHOP_TYPE_BED),
        _ => HasBuilt(MetaWorkshopConfig.WORKSHOP_TYPE_TOOL),
        _ => HasBuilt(MetaWorkshopConfig.WORKSHOP_TYPE_FOOD),
        _ => Current.Run.GetOrCreateGardenVo(0).isAlreadyFixed,
    ];

    public static bool IsAdReady => GameVariable.IsHasLoadedAd && GameVariable.IsShowAdChannel;

    private static AdVo Record => VoManger.instance.adVo;

    public int GetCurrentBtnAdId() => Record.btnAdId;

    /// <summary>Whether there is an offer. If there is none yet, the first one whose condition holds is made.</summary>
    public bool CanShowSaveHouseBtnAd()
    {
        if (Record is { btnAdId: > 0, showTime: > 0 } && IsOfUse(Record.btnAdId)) return true;

        (Record.btnAdId, Record.showTime) = (0, 0);
        for (var id = 1; id <= occasions.Length; id++)
        {
            if (Record.SaveHouseBtnAdShow[id - 1] || AdvertisingConfig.Instance.GetSpecialAdInfo(id) is not { } offer) continue;
            if (!occasions[id - 1](offer.value)) continue;

            (Record.btnAdId, Record.showTime) = (id, offer.time);
            return true;
        }
        return false;
    }

    /// <summary>To be called in each second at home. When the time of an offer is over, it doesn't come again in this run.</summary>
    public void CountDownOffer()
    {
        if (Record.showTime > 0 && --Record.showTime == 0) Record.FinishSaveHouseAd(Record.btnAdId);
    }

    /// <param name="id">The offer that the player agreed to, even if it ran out during the advert.</param>
    public void GetSaveHouseBtnAdReward(int id)
    {
        if (AdvertisingConfig.Instance.GetSpecialAdInfo(id) is not { } offer) return;

        if (IsRecovery(offer)) Restore(offer);
        else PlayerVoHanlder.GainItemListShowUI(offer.award[0].item, offer.award[0].count);
        Record.FinishSaveHouseAd(id);
        DelegateMgr.Instance.adAward.Send();
        VoManger.instance.Save();
    }

    private static bool IsRecovery(SpecialAdInfo offer) => offer.type is ForEnergy or ForFood or ForHealth;

    /// <summary>Whether an offer still helps. The player may have eaten or slept since it was made.</summary>
    private static bool IsOfUse(int id) =>
        AdvertisingConfig.Instance.GetSpecialAdInfo(id) is { } offer && (!IsRecovery(offer) || MissingFor(offer) > 0);

    private static int MissingFor(SpecialAdInfo offer)
    {
        var vitals = Current.Vitals;
        var (now, most) = offer.type switch
        {
            ForEnergy => (vitals.currentEnergy, vitals.maxEnergy),
            ForFood => (vitals.currentHungry, vitals.maxHungry),
            _ => (vitals.currentBlood, vitals.maxBlood),
        };
        // With decimals, since the float 0.8 is slightly more than that, and rounding up would give one point too many.
        return Math.Max(0, (int)Math.Ceiling(most * (decimal)offer.recover) - now);
    }

    private static void Restore(SpecialAdInfo offer)
    {
        var missing = MissingFor(offer);
        if (offer.type == ForEnergy) Current.Vitals.AddEnergy(missing);
        else if (offer.type == ForFood) Current.Vitals.AddHungry(missing);
        else Current.Vitals.AddBlood(missing);
        ButtonEvents.Play(SoundManger.FX.PurgeBuff);
        QuillBoxFacade.NOTIFY.LaterBroadcast(NotifyConfig.PLAYER_VO_PROPERTY_CHANGE);
    }

    private static bool IsTired(float share) => (float)Current.Vitals.currentEnergy / Current.Vitals.maxEnergy < share;

    private static bool IsHungry(float share) => (float)Current.Vitals.currentHungry / Current.Vitals.maxHungry < share;

    private static bool IsHurt(float share) => (float)Current.Vitals.currentBlood / Current.Vitals.maxBlood < share;

    private static bool HasBuilt(string workshop) => Current.Run.GetWorkshopLevelByType(workshop) > 0;
}
