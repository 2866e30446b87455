using Pb;

namespace KeepTheLamp;

// What the game asks its server about the safe house and what lies in it.
public sealed partial class ServerDataMgr
{
    public void OnRpgWarItemRequest() => Ask(
        GameConst.RpgWarItemRequest, new RpgWarItemRequest(), RpgWarItemResponse.Parser,
        answer => PrestigeItemMgr.Instance.OnWorkShopDataRet(answer.Info));

    /// <summary>Upgrades, breaks or repairs a workshop or the house.</summary>
    public void OnRpgOperWarItemRequest(int oper, WarItemInfo info, IEnumerable<PrestigeItem> costList)
    {
        // A report of damage costs nothing, and comes in the middle of a fight: the game doesn't ask whether it has arrived.
        Action? lookUp = info.Broken == PrestigeItemMgr.Whole ? () => LookUpHouseChange(oper, info) : null;
        Ask(GameConst.RpgOperWarItemRequest, new RpgOperWarItemRequest { Oper = oper, Info = info, Costlist = { costList } },
            RpgOperWarItemResponse.Parser, answer =>
            {
                if (answer.Info != null) OnHouseChanged(answer.Oper, answer.Info);
                // The answer was cut off.
                else lookUp?.Invoke();
            },
            showLoading: oper == PrestigeItemMgr.Upgrade, unanswered: lookUp);
    }

    /// <param name="isAddToBag">Whether new items go into the bag. Else they go into the storage box at home.</param>
    public void OnRpgGetPrestigeItem(bool isAddToBag) => Ask(
        GameConst.RpgGetPrestigeItem, new RpgGetPrestigeItem(), RpgGetPrestigeItemResponse.Parser, answer =>
        {
            Current.Hero.prestigeCoin = answer.Prestige;
            PrestigeItemMgr.Instance.SyncPrestigeItem(answer.Info, isAddToBag);
        });

    public void OnSpecialItemSyncRequest() => Ask(
        GameConst.SpecialItemSyncRequest, new SpecialItemSyncRequest(), SpecialItemSyncResponse.Parser,
        answer => SyncSpecialItems(answer.ItemList), showLoading: false);

    /// <summary>
    /// Reports special items that were gained or used up. They are paid for already, so the report is repeated until it arrives.
    /// </summary>
    public void OnAddSpecialItemRequest(IEnumerable<SpecialItemInfo> changes) =>
        TellSpecialItems(new AddSpecialItemRequest { ItemList = { changes.SelectMany(Told) } });

    private void LookUpHouseChange(int oper, WarItemInfo wanted) => Ask(
        GameConst.RpgWarItemRequest, new RpgWarItemRequest(), RpgWarItemResponse.Parser, list =>
        {
            if (list.Info.Contains(wanted)) OnHouseChanged(oper, wanted);
        }, ifLost: IfLost.AskPlayer);

    private void OnHouseChanged(int oper, WarItemInfo part)
    {
        PrestigeItemMgr.Instance.OnWorkShopUpgradeRet(oper, part);
        if (oper != PrestigeItemMgr.BreakOrFix) OnRpgGetPrestigeItem(isAddToBag: true);
    }

    private static void TellSpecialItems(AddSpecialItemRequest news) => Ask(
        GameConst.AddSpecialItemRequest, news, AddSpecialItemResponse.Parser, answer => SyncSpecialItems(answer.ItemList),
        showLoading: false, unanswered: () => LookUpSpecialItems(news), ifLost: IfLost.TryQuietly);

    /// <summary>Finds out whether a report has arrived. If it has, it must not be sent again, or the items would be there twice.</summary>
    private static void LookUpSpecialItems(AddSpecialItemRequest news) => Ask(
        GameConst.SpecialItemSyncRequest, new SpecialItemSyncRequest(), SpecialItemSyncResponse.Parser, list =>
        {
            var known = PrestigeItemMgr.Instance.SpecialItemDataDic.Values.Select(item => (item.onlyID, item.count)).ToHashSet();
            if (!known.SetEquals(list.ItemList.Select(item => (item.OnlyID, item.Count)))) SyncSpecialItems(list.ItemList);
            else NetworkNotices.Postpone(() => TellSpecialItems(news));
        }, showLoading: false, ifLost: IfLost.TryQuietly);

    private static void SyncSpecialItems(IEnumerable<SpecialItem> all) => PrestigeItemMgr.Instance.OnSpecailItemDataRet(all.Select(item =>
        new SpecialItemInfo { onlyID = item.OnlyID, metaID = item.MetaID, count = item.Count, reformLv = item.ReformLv }));

    /// <summary>The entries of a report. Items that don't stack have one for each piece.</summary>
    private static IEnumerable<SpecialItem> Told(SpecialItemInfo change)
    {
        var counts = MetaItemConfig.instance.IsItemCanOverlay(change.metaID)
            ? [change.count]
            : Enumerable.Repeat(1, Math.Max(0, change.count));
        return counts.Select(count => new SpecialItem
        {
            OnlyID = change.onlyID, MetaID = change.metaID, Count = count, ReformLv = change.reformLv, AddType = change.addType,
        });
    }
}
