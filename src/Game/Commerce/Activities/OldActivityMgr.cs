using Pb;

namespace KeepTheLamp;

/// <summary>The presents of the survival game. After the server has agreed, the game itself gives them to the player.</summary>
public sealed class OldActivityMgr : Activities
{
    static OldActivityMgr() => StartValues.Keep(typeof(OldActivityMgr));

    public static OldActivityMgr Instance => field ??= new();

    public override ActivityState FirstRecharge
    {
        get => (ActivityState)Math.Max(1, Current.Hero.isFisrtPayOld);
        protected set => Current.Hero.isFisrtPayOld = (int)value;
    }

    public override int TotalPay => Current.Hero.totalPayOld;

    public override string FirstOffer => "NewShopItem064";

    public override IReadOnlyList<string> DailyOffers { get; } = ["", "NewShopItem062", "NewShopItem063"];

    public override string PurchaseEvent => NotifyConfig.SHOP_OLD_DIALOG_ACTIVITY_RECHARGE;

    public override Signal Changed => DelegateMgr.Instance.activityRefreshOld;

    public override void AskForState() => ServerDataMgr.Instance.OnOldActivityStateRequest();

    public override int? DailyPrice(int id) => Table.GetOldDailyGiftInfoById(id)?.price;

    public override (string Title, string Desc, int Sum)? InvestStep(int id) =>
        Table.GetOldInvestInfoById(id) is { } row ? (row.Title, row.Desc, row.value) : null;

    public override void OnGetGiftRequest(ActivityType type, int id)
    {
        if (IsTaken(type, id)) return;

        // Looked up before the request, since another day may begin before the answer.
        var gift = GiftOf(type, id);
        var prestigeGoods = gift.Goods.Where(item => MetaItemConfig.instance.CheckIsPrestgeItem(item.metaID));
        ServerDataMgr.Instance.OnOldGetActivityGiftRequest(type, id, prestigeGoods, granted => OnGetGiftRet(type, id, granted, gift));
    }

    internal override RewardList CellsOf(ActivityType type, int id) => GiftOf(type, id).Cells();

    private void OnGetGiftRet(ActivityType type, int id, IList<PrestigeItem> granted, SurvivalGift gift)
    {
        // Marked here too, in case the server's new list doesn't arrive: else the present could be taken again.
        MarkTaken(type, id);
        if (gift.Money.Count > 0) ServerDataMgr.Instance.OnMoneyChangeRequest(ServerDataMgr.FromAPresent, 0, gift.MoneyChanges);
        gift.HandOutGoods();
        if (granted.Count > 0) ServerDataMgr.Instance.OnRpgGetPrestigeItem(isAddToBag: true);
        SpacielGiftHandle(type);
        VoManger.instance.Save();
        gift.Announce(PictureOf(type));
    }

    private static SurvivalGift GiftOf(ActivityType type, int id) => type switch
    {
        ActivityType.FirstRecharge when Table.GetOldFirstRechargeInfo() is { } row => new(row.award, row.money),
        ActivityType.DailyGiftPack when Table.GetOldDailyGiftInfoById(id) is { } row =>
            new([.. row.award.Skip(Weekday).Take(1)], [.. row.money_1.Take(1), .. row.money_2.Take(1)]),
        ActivityType.Invest when Table.GetOldInvestInfoById(id) is { } row => new(row.award, []),
        _ => new([], []),
    };
}
