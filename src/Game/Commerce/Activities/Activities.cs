using Pb;

namespace KeepTheLamp;

/// <summary>
/// The presents of one mode: for the first purchase, three bags a day, and for certain sums of all payments. The server says which can be
/// taken.
/// </summary>
public abstract class Activities
{
    public const string FirstHeroPicture = "Img/Npc/HeadIcon_Player1";

    public static Activities OfThisMode => GlobalConfig.IsStoryMode ? ActivityMgr.Instance : OldActivityMgr.Instance;

    public List<ActivityBaseData> dailyGift { get; private set; } = [];

    public List<ActivityBaseData> investData { get; private set; } = [];

    public abstract ActivityState FirstRecharge { get; protected set; }

    public abstract int TotalPay { get; }

    /// <summary>The shop's offer for the first purchase.</summary>
    public abstract string FirstOffer { get; }

    /// <summary>The shop's offers for the daily bags. The first bag has none.</summary>
    public abstract IReadOnlyList<string> DailyOffers { get; }

    public abstract string PurchaseEvent { get; }

    /// <summary>Called with each answer of the server.</summary>
    public abstract Signal Changed { get; }

    protected static ActivityConfig Table => ActivityConfig.Instance;

    protected static int Weekday => (int)Clock.LocalNow.DayOfWeek;

    public abstract void AskForState();

    public abstract void OnGetGiftRequest(ActivityType type, int id);

    /// <returns>The price; null if the table has no such bag.</returns>
    public abstract int? DailyPrice(int id);

    /// <returns>The texts and the sum; null if the table has no such step.</returns>
    public abstract (string Title, string Desc, int Sum)? InvestStep(int id);

    public bool HasReady(ActivityType type) => type == ActivityType.FirstRecharge
        ? FirstRecharge == ActivityState.Ready
        : (type == ActivityType.Invest ? investData : dailyGift).Exists(gift => gift.ntype == ActivityState.Ready);

    public bool IsTaken(ActivityType type, int id) => type == ActivityType.FirstRecharge
        ? FirstRecharge == ActivityState.Taken
        : (type == ActivityType.Invest ? investData : dailyGift).Exists(gift => gift.id == id && gift.ntype == ActivityState.Taken);

    public void Buy(string offer) => QuillBoxFacade.NOTIFY.Broadcast(PurchaseEvent, offer);

    public void UpdateData(IList<RpgActiveInfo> first, IEnumerable<RpgActiveInfo> daily, IEnumerable<RpgActiveInfo> invest)
    {
        if (first.Count > 0) FirstRecharge = (ActivityState)first[0].Ntype;
        dailyGift = [.. daily.Where(gift => DailyPrice(gift.Id) != null).Select(Read)];
        investData = [.. invest.Where(gift => InvestStep(gift.Id) != null).Select(Read)];
        Changed.Send();
        DelegateMgr.Instance.redTipRefresh.Send(RedTipType.Activity, Enum.GetValues<ActivityType>().Any(HasReady));

        static ActivityBaseData Read(RpgActiveInfo gift) => new(gift.Id, (ActivityState)gift.Ntype);
    }

    /// <summary>Today's contents of a present.</summary>
    internal abstract RewardList CellsOf(ActivityType type, int id);

    /// <summary>Unlocks the hero that comes with the first purchase.</summary>
    internal static void SpacielGiftHandle(ActivityType type)
    {
        if (type != ActivityType.FirstRecharge) return;
        if (MetaItemConfig.instance.GetMetaShopItemByID(GlobalConfig.CHARACTER_REDGIRL_SHOP_META_ID) is not { } offer) return;

        if (int.TryParse(offer.unlockMetaID, out var hero)) Current.Account.TryToUnlockCharactor(hero);
        else Log.Error("Can't parse unlock metaID " + offer.unlockMetaID + " to int");
    }

    protected void MarkTaken(ActivityType type, int id)
    {
        var gifts = type == ActivityType.Invest ? investData : dailyGift;
        if (type == ActivityType.FirstRecharge) FirstRecharge = ActivityState.Taken;
        else if (gifts.FindIndex(gift => gift.id == id) is >= 0 and var place) gifts[place] = new(id, ActivityState.Taken);
        Changed.Send();
    }

    protected static string PictureOf(ActivityType type) => type == ActivityType.FirstRecharge ? FirstHeroPicture : "";
}
