namespace KeepTheLamp;

/// <summary>The presents of the story mode. The server hands them out.</summary>
public sealed class ActivityMgr : Activities
{
    static ActivityMgr() => StartValues.Keep(typeof(ActivityMgr));

    public static ActivityMgr Instance => field ??= new();

    public override ActivityState FirstRecharge
    {
        get => (ActivityState)Math.Max(1, Current.Hero.isFisrtPay);
        protected set => Current.Hero.isFisrtPay = (int)value;
    }

    public override int TotalPay => Current.Hero.totalPay;

    public override string FirstOffer => "ShopItem064";

    public override IReadOnlyList<string> DailyOffers { get; } = ["", "ShopItem062", "ShopItem063"];

    public override string PurchaseEvent => NotifyConfig.SHOP_DIALOG_ACTIVITY_RECHARGE;

    public override Signal Changed => DelegateMgr.Instance.activityRefresh;

    public override void AskForState() => ServerDataMgr.Instance.OnRpgActivityStateRequest();

    public override int? DailyPrice(int id) => Table.GetDailyGiftInfoById(id)?.price;

    public override (string Title, string Desc, int Sum)? InvestStep(int id) =>
        Table.GetInvestInfoById(id) is { } row ? (row.Title, row.Desc, row.value) : null;

    public override void OnGetGiftRequest(ActivityType type, int id) =>
        ServerDataMgr.Instance.OnRpgGetActivityGiftRequest(type, id, answer =>
        {
            SpacielGiftHandle(type);
            Current.Hero.coin = answer.OwnCoin;
            Current.Account.diamond = answer.OwnCash;
            var goods = BagCombineItem.ListOf(answer.ItemList, answer.WeaponList, answer.EquipList);
            UIMgr.Instance.Open<GainItemsUI>().SetItemList(null, goods, answer.Coin, answer.Cash, PictureOf(type));
        }, grantedUnheard: () => SpacielGiftHandle(type));

    internal override RewardList CellsOf(ActivityType type, int id)
    {
        var (goods, gold, diamonds) = type switch
        {
            ActivityType.FirstRecharge when Table.GetFirstRechargeInfo() is { } row =>
                (row.award.Select(item => Good(item, otherwise: BagItemType.Chip)), row.gold, row.diamond),
            ActivityType.DailyGiftPack when Table.GetDailyGiftInfoById(id) is { } row =>
                (row.award.Skip(Weekday).Take(1).Concat(row.award2.Take(1)).Select(Item), 0, row.diamond),
            ActivityType.Invest when Table.GetInvestInfoById(id) is { } row =>
                (row.award.Select(item => Good(item, otherwise: BagItemType.Item)), 0, 0),
            _ => (Enumerable.Empty<BagCombineItem>(), 0, 0),
        };
        var cells = new RewardList();
        cells.AddItems(null, goods);
        cells.AddMoney(gold, cell => cell.SetGoldView(gold, isNew: true));
        cells.AddMoney(diamonds, cell => cell.SetDimondView(diamonds));
        return cells;
    }

    private static BagCombineItem Item(RechargeItemInfo2 item) => new(item.id, BagItemType.Item, item.count);

    private static BagCombineItem Good(RechargeItemInfo item, BagItemType otherwise) =>
        new(item.id, item.type switch { 1 => BagItemType.Weapon, 2 => BagItemType.Equip, _ => otherwise }, item.count);
}
