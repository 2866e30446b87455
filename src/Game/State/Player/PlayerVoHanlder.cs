namespace KeepTheLamp;

/// <summary>
/// Gives, uses and takes the things and money of the survival game. Only changes of coins and diamonds are saved here at once.
/// </summary>
public static partial class PlayerVoHanlder
{
    private static ChestVo StorageBox => Current.Run.storageBox;

    public static void GainItem(string metaID, int num, int reformLv, bool showTip)
    {
        if (!Gain(metaID, num, reformLv) || !showTip) return;
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.UICOMMON_SHOW_FLY_MSG, GainText("FlyMsg_02", metaID, Math.Abs(num)));
    }

    /// <summary>Gives an extra find from luck or a skill. Its message comes a little later than that of the rest.</summary>
    public static void ExtraGainItem(string metaID, int num, float delay, int reformLv)
    {
        if (!Gain(metaID, num, reformLv)) return;
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.UICOMMON_SHOW_FLY_MSG_WITH_DELAY, GainText("FlyMsg_15", metaID, Math.Abs(num)), delay);
    }

    public static void GetPrestigeItem(string metaID, int num) =>
        Current.Player.AddPrestigeItem(metaID, Math.Abs(num), DurabilityOf(metaID));

    public static void GainItemListShowUI(List<MetaCombineInfo> items)
    {
        foreach (var item in items) GainItem(item.metaID, item.num, item.reformLv, showTip: false);
        UIMgr.Instance.Open<GainItemsUI>().SetItemList(items);
    }

    public static void GainItemListShowUI(string metaID, int num) =>
        GainItemListShowUI([new MetaCombineInfo { metaID = metaID, num = num }]);

    /// <summary>Gives coins or diamonds, says so on the screen, and saves.</summary>
    /// <param name="metaID"><see cref="GlobalConfig.COINS_META_ID"/> or <see cref="GlobalConfig.DIAMOND_META_ID"/>.</param>
    public static void GainMoney(string metaID, int num)
    {
        Current.Account.AddItemByVo(new ItemVo { metaID = metaID, num = num });
        QuillBoxFacade.NOTIFY.LaterBroadcast(NotifyConfig.SHOP_DIALOG_REFRESH_UI);
        QuillBoxFacade.NOTIFY.LaterBroadcast(NotifyConfig.UICOMMON_SHOW_FLY_MSG, GainText("FlyMsg_02", metaID, num));
        VoManger.instance.Save();
    }

    public static void GainCoins(int num) => GainMoney(GlobalConfig.COINS_META_ID, num);

    /// <summary>Unlike <see cref="GainCoins"/> it is told the new balance, not the gain. A lower one changes nothing.</summary>
    public static void GainDiamond(int num)
    {
        if (num > Current.Account.diamond) GainMoney(GlobalConfig.DIAMOND_META_ID, num - Current.Account.diamond);
    }

    /// <exception cref="ArgumentNullException">There is no such item.</exception>
    public static void UseItem(ItemVo? vo, int useNum)
    {
        if (vo == null)
        {
            Log.Error("There is no item to use (UtUjamNGGRBTvcMT).");
            throw new ArgumentNullException(nameof(vo));
        }
        useNum = Math.Abs(useNum);
        if (vo.num < useNum)
        {
            Log.Error($"Can't use {useNum} {vo.metaID}: there are only {vo.num} (aMbmkjiGRszKlUld).");
            return;
        }
        if (vo.meta is { type: MetaItem.ITEM_TYPE.GIFT })
        {
            UseGift(vo, useNum);
            return;
        }

        Current.Player.SubItemVoNumInBag(vo, useNum);
        for (var i = 0; i < useNum; i++)
        {
            foreach (var effect in vo.meta?.effect ?? []) ChangePlayerPropertyByEffect(effect.type, effect.value);
        }
        SoundManger.instance.PlayFXbyUseItemID(vo.metaID);
    }

    public static void UseGift(ItemVo vo, int useNum)
    {
        Log.Info(vo.metaID);
        if (MetaItemConfig.instance.GetMetaGiftItemByID(vo.metaID) is not { } gift) return;

        if (gift.IsOptional)
        {
            UIMgr.Instance.Open<GiftSelectUI>().SetItemList(vo, useNum, gift.gainItemList);
            return;
        }
        Current.Player.SubItemVoNumInBag(vo, useNum);
        GainItemListShowUI([.. gift.gainItemList.Select(item =>
            new MetaCombineInfo { metaID = item.metaID, num = item.num * useNum, reformLv = item.reformLv })]);
    }

    public static void UseNoDurabilityItem(string metaID, int useNum) =>
        UseItem(Current.Player.GetBagNoDurabilityItemVoByMetaID(metaID, ItemVo.FromCity), useNum);

    /// <summary>Takes items from the bag, and what is missing there from the storage box.</summary>
    public static void UseOwnItem(string metaId, int useNum)
    {
        if (MetaItemConfig.instance.CheckIsPrestgeItem(metaId)) return;

        if (Current.Player.GetBagNoDurabilityItemVoByMetaID(metaId, ItemVo.FromCity) is { } stack)
        {
            var fromBag = Math.Min(stack.num, useNum);
            UseItem(stack, fromBag);
            useNum -= fromBag;
        }
        TakeFromBox(metaId, useNum);
    }

    /// <summary>
    /// Takes a price: stacked items from the bag first and then from the storage box, weapons and clothes by <see cref="LeastMissed"/>.
    /// </summary>
    public static void SubOwnItem(string metaId, int useNum)
    {
        if (MetaItemConfig.instance.GetMetaItemByID(metaId) is not { isPrestige: false } meta) return;

        if (MetaItemConfig.instance.IsItemCanOverlay(meta))
        {
            TakeFromBox(metaId, useNum - TakeFromBag(metaId, useNum));
            return;
        }

        foreach (var piece in LeastMissed(metaId, useNum)) SubPiece(piece);
    }

    /// <summary>
    /// Which weapons or clothes a price takes: first what isn't worn, then what is rebuilt the least, then what is worn out most.
    /// </summary>
    public static ItemVo[] LeastMissed(string metaID, int count) =>
    [
        .. GetItemOwnList(metaID).OrderBy(item => item.isWear).ThenBy(item => item.reformLv).ThenBy(item => item.durability).Take(count),
    ];

    public static void SubNoDurabilityItem(string metaID, int useNum)
    {
        if (MetaItemConfig.instance.CheckIsPrestgeItem(metaID)) return;
        if (Current.Player.GetBagNoDurabilityItemVoByMetaID(metaID, ItemVo.FromCity) is { num: > 0 } stack)
            Current.Player.SubItemVoNumInBag(stack, useNum);
    }

    public static void SubDurabilityItem(string metaID, int durability)
    {
        if (MetaItemConfig.instance.CheckIsPrestgeItem(metaID)) return;
        if (Current.Player.GetBagDurabilityItemVo(metaID, durability) is { num: > 0 } item) Current.Player.SubItemVoNumInBag(item, 1);
    }

    public static void SubPrestigeItem(string metaId, int useNum)
    {
        if (MetaItemConfig.instance.CheckIsPrestgeItem(metaId)) TakeFromBox(metaId, useNum - TakeFromBag(metaId, useNum));
    }

    /// <summary>All entries of an item: those of the bag from its end, then those of the storage box from its end.</summary>
    public static ItemVo[] GetItemOwnList(string metaID) =>
        [.. StorageBox.itemVoList.Concat(Current.Player.bagList).Where(item => item.metaID == metaID && item.num > 0).Reverse()];

    private static bool Gain(string metaID, int num, int reformLv)
    {
        if (MetaItemConfig.instance.GetMetaItemByID(metaID) is not { isPrestige: false } meta) return false;

        Current.Player.AddItemVoNumInBag(metaID, Math.Abs(num), meta.GetDurabilityByReformLv(reformLv), reformLv,
            fromScene: ItemVo.FromCity);
        return true;
    }

    private static string GainText(string format, string metaID, int num) =>
        string.Format(QuillBoxFacade.I18N.GetText(format), QuillBoxFacade.I18N.NameOf(metaID), num);

    /// <returns>How many the bag had.</returns>
    private static int TakeFromBag(string metaId, int useNum)
    {
        if (Current.Player.GetBagNoDurabilityItemVoByMetaID(metaId, ItemVo.FromCity) is not { num: > 0 } stack) return 0;

        var num = Math.Min(stack.num, useNum);
        Current.Player.SubItemVoNumInBag(stack, num);
        return num;
    }

    private static void TakeFromBox(string metaId, int useNum)
    {
        if (useNum < 1) return;
        if (StorageBox.itemVoList.Find(item => item.metaID == metaId) is { num: > 0 } item) StorageBox.SubItemVoNumInChest(item, useNum);
    }

    private static void SubPiece(ItemVo piece)
    {
        if (StorageBox.itemVoList.Contains(piece)) StorageBox.SubItemVoNumInChest(piece, piece.num);
        else Current.Player.SubItemVoNumInBag(piece, piece.num);
    }

    private static int DurabilityOf(string metaID) => MetaItemConfig.instance.GetMetaItemByID(metaID)?.durability ?? 0;
}
