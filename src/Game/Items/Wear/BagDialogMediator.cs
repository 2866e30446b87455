namespace KeepTheLamp;

/// <summary>Puts things from the bag into the hero's ten slots, and takes them out again.</summary>
public sealed class BagDialogMediator : QBMediatorBasic
{
    public override void RegisterEvent()
    {
        var notify = QuillBoxFacade.NOTIFY;
        notify.AddListener<PlayerWearItem, ItemVo?>(NotifyConfig.BAG_DIALOG_CLICK_CHANGE_WEAR_ITEM, OnReceiveChangeWearItem);
        notify.AddListener<ItemVo>(NotifyConfig.BAG_DIALOG_CLICK_ITEM_CELLRENDER_CHANNGE_WEAR, OnReceiveChangeWearItemByVo);
    }

    /// <param name="item">The item; null empties the slot.</param>
    private static void OnReceiveChangeWearItem(PlayerWearItem slot, ItemVo? item)
    {
        if (slot.weraType == MetaItem.ITEM_WEAR_TYPE.WEAPON && DFGameMgr.Instance.RefusesWeapon()) return;

        Wear(slot.weraType, slot.index, item);
        var isOnlyWeapon = item != null && Current.Player.weaponList.OfType<ItemVo>().SequenceEqual([item]);
        if (isOnlyWeapon && Current.Player.WeaponInHand == null) TakeInHand(slot.index);
    }

    /// <summary>Takes an item out of its slot, or puts it into a suitable one.</summary>
    private static void OnReceiveChangeWearItemByVo(ItemVo item)
    {
        // The power suit makes its sound only when the player puts it on or takes it off.
        IronmanMgr.Instance.isPlayerOper = true;
        var type = item.meta!.wearType;
        var slots = Current.Player.SlotsFor(type);
        if (slots.Length == 0 || (type == MetaItem.ITEM_WEAR_TYPE.WEAPON && DFGameMgr.Instance.RefusesWeapon())) return;

        if (item.isWear)
        {
            var wornIn = Array.IndexOf(slots, item);
            if (wornIn >= 0) Wear(type, wornIn, null);
            item.isWear = false;
            return;
        }

        var index = SlotFor(type, slots);
        Wear(type, index, item);
        if (type == MetaItem.ITEM_WEAR_TYPE.WEAPON && slots.Skip(1).All(other => other == null)) TakeInHand(index);
    }

    /// <summary>
    /// The slot for an item: clothes have their own, in the order of their types; all else gets the first free one, or the last.
    /// </summary>
    private static int SlotFor(MetaItem.ITEM_WEAR_TYPE type, ItemVo?[] slots)
    {
        if (slots == Current.Player.equipmentList) return type - MetaItem.ITEM_WEAR_TYPE.EQUIPMENT_HAT;

        var free = Array.IndexOf(slots, null);
        return free >= 0 ? free : slots.Length - 1;
    }

    private static void Wear(MetaItem.ITEM_WEAR_TYPE type, int index, ItemVo? item)
    {
        var slots = Current.Player.SlotsFor(type);
        if (slots.Length == 0) return;

        if (slots[index] is { } before) before.isWear = false;
        slots[index] = item;
        if (item != null)
        {
            item.isWear = true;
            item.wearIndex = index;
        }

        if (type == MetaItem.ITEM_WEAR_TYPE.WEAPON) TrySwitchWeaponAndNotify(index);
        else if (type == MetaItem.ITEM_WEAR_TYPE.USEABLE) DelegateMgr.Instance.updateOldItemInfo.Send();
        else PlayerVoHanlder.RecalcuatePlayerBasicProperty();
    }

    private static void TrySwitchWeaponAndNotify(int index)
    {
        if (index == Current.Player.selectWeaponIndex)
        {
            if (Current.Player.weaponList[index] == null) TakeInHand(PlayerVo.BareHands);
            QuillBoxFacade.NOTIFY.LaterBroadcast(NotifyConfig.PLAYER_VO_USE_WEAPON_CHANGE);
        }
        DelegateMgr.Instance.updateOldWeaponInfo.Send();
    }

    private static void TakeInHand(int index)
    {
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.GAME_TAP_UI_WEAPON_ICON, index);

        // Set here too, since on the map there is no hero who changes his weapon.
        Current.Player.selectWeaponIndex = index;
        DelegateMgr.Instance.updateOldWeaponInfo.Send();
    }
}
