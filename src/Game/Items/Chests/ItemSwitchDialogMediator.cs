namespace KeepTheLamp;

/// <summary>Moves items between the bag, which has a weight limit, and a chest, which has none.</summary>
public sealed class ItemSwitchDialogMediator : QBMediatorBasic
{
    private static int FreeWeight => Current.Vitals.maxWeight - Current.Player.GetBagItemTotalWeight();

    /// <summary>Whether this is the airport fight. What is found there is lost after it, so things from before are marked.</summary>
    private static bool IsFinalFight => Tools.Instance.GetItemFromScene() == ItemVo.FromAirport;

    public override void RegisterEvent()
    {
        var notify = QuillBoxFacade.NOTIFY;
        notify.AddListener<ItemVo, ChestVo, int>(NotifyConfig.SWITCH_ITEM_DIALOG_CLICK_BAG_ITEM, OnReceiveClickBagItem);
        notify.AddListener<ItemVo, ChestVo, int>(NotifyConfig.SWITCH_ITEM_DIALOG_CLICK_SEARCH_CHEST_ITEM, OnReceiveClickSearchChestItem);
        notify.AddListener<ChestVo>(NotifyConfig.SWITCH_ITEM_DIALOG_CLICK_PICKUP_ALL_BTN, OnReceiveClickPickUpAll);
        notify.AddListener<ChestVo>(NotifyConfig.SWITCH_ITEM_DIALOG_CLICK_SAVE_ALL_BTN, OnReceiveClickSaveAllBagItemToChest);
    }

    private static void OnReceiveClickBagItem(ItemVo item, ChestVo chest, int count)
    {
        count = StillThere(Current.Player.bagList, item, count);
        if (count < 1) return;
        if (!CanLieIn(chest, item))
        {
            GUIFlyMsgManger.SayError("Error_12");
            return;
        }

        Current.Player.SubItemVoNumInBag(item, count);
        chest.AddItemVoNumInChest(item, count, isBroughtAlong: IsFinalFight && item.fromScene == ItemVo.FromCity);
    }

    private static void OnReceiveClickSearchChestItem(ItemVo item, ChestVo chest, int count)
    {
        count = StillThere(chest.itemVoList, item, count);
        if (count < 1) return;

        if (count * item.meta!.weight > FreeWeight) SayTooHeavy();
        else Take(chest, item, count);
    }

    /// <summary>Takes everything from a chest, the most valuable things first, until one doesn't fit.</summary>
    private static void OnReceiveClickPickUpAll(ChestVo chest)
    {
        var items = chest.itemVoList;
        items.Sort((a, b) => (b.meta!.sortOrder, b.sortIndex).CompareTo((a.meta!.sortOrder, a.sortIndex)));

        while (items.Count > 0 && TryToMoveItemFromChestToBag(chest, items[0])) { }
        if (items.Count > 0) SayTooHeavy();
    }

    private static void OnReceiveClickSaveAllBagItemToChest(ChestVo chest)
    {
        foreach (var item in Current.Player.bagList.Where(item => !item.isWear && CanLieIn(chest, item)).Reverse().ToList())
            OnReceiveClickBagItem(item, chest, item.num);
    }

    /// <summary>
    /// Whether an item can be put into a chest. Items that the server counts can only be put into the storage box: elsewhere they would be
    /// there twice after the next login.
    /// </summary>
    private static bool CanLieIn(ChestVo chest, ItemVo item) => chest == Current.Run.storageBox || !item.IsCountedByServer;

    private static bool TryToMoveItemFromChestToBag(ChestVo chest, ItemVo item)
    {
        var count = FreeWeight > 0 ? Math.Min(item.HowManyFit(FreeWeight), item.num) : 0;
        if (count > 0) Take(chest, item, count);
        return count > 0;
    }

    /// <summary>
    /// How many of them are still there. The grids are updated at the end of the frame, so a second tap can come too late.
    /// </summary>
    private static int StillThere(List<ItemVo> list, ItemVo item, int count) => list.Contains(item) ? Math.Min(count, item.num) : 0;

    private static void Take(ChestVo chest, ItemVo item, int count)
    {
        if (IsFinalFight && !item.isBroughtAlong) item.fromScene = ItemVo.FromAirport;

        if (item.meta!.isPrestige) Current.Player.AddPrestigeItem(item.metaID, count, item.durability);
        else Current.Player.AddItemVoNumInBag(item.metaID, count, item.durability, item.reformLv, item.fromScene, item.onlyID);
        chest.SubItemVoNumInChest(item, count);
    }

    private static void SayTooHeavy() => GUIFlyMsgManger.SayError("Error_01");
}
