namespace KeepTheLamp;

/// <summary>What goes into his bag and out of it.</summary>
public sealed partial class PlayerVo
{
    /// <summary>Doesn't ask whether he can carry it.</summary>
    public void AddItemVoNumInBag(string metaID, int num, int durability, int reformLv, int fromScene, int onlyID = 0)
    {
        if (MetaItemConfig.instance.GetMetaItemByID(metaID) is not { isPrestige: false } meta) return;
        if (meta.isSkill)
        {
            Learn(meta);
            return;
        }

        num = Math.Abs(num);
        if (MetaItemConfig.instance.IsItemCanOverlay(meta))
        {
            var stack = GetBagNoDurabilityItemVoByMetaID(metaID, fromScene) ?? Append();
            stack.num += num;
            if (stack.isWear)
            {
                QuillBoxFacade.NOTIFY.LaterBroadcast(NotifyConfig.PLAYER_VO_WEAR_ITEM_LIST_CHANGE);
                DelegateMgr.Instance.updateOldWeaponInfo.Send();
            }
        }
        else
        {
            for (var i = 0; i < num; i++) Append().num = 1;
        }
        TellBagChange();

        ItemVo Append()
        {
            var item = ItemVo.GetNewOne(metaID, 0);
            (item.durability, item.reformLv, item.fromScene, item.onlyID) = (durability, reformLv, fromScene, onlyID);
            bagList.Add(item);
            return item;
        }
    }

    public void SubItemVoNumInBag(ItemVo? vo, int subNum)
    {
        if (vo == null) return;

        vo.num -= Math.Abs(subNum);
        if (vo.num < 0)
        {
            Log.Info($"{subNum} {vo.metaID} were taken out of the bag, {-vo.num} more than it had (aYcqeHgnIHmPmKLi).");
            vo.num = 0;
        }
        if (vo.num < 1) TakeOut(vo);
        TellBagChange();
    }

    /// <summary>One more use of a weapon. The last one breaks it.</summary>
    public void SubItemDurability(ItemVo? vo)
    {
        if (vo == null)
        {
            Log.Error("There is no item to wear out (fNAFKpcSwZmKvEld).");
            return;
        }
        if (vo.meta?.NeverBreaks(vo.reformLv) == true) return;

        vo.durability--;
        if (vo.durability <= 0)
        {
            if (vo == WeaponInHand) VoManger.instance.adVo.userWeaponBreak = true;
            SubItemVoNumInBag(vo, 1);
        }
        DoubleCheckItemReference();
        DelegateMgr.Instance.updateOldWeaponInfo.Send();
    }

    public bool IsItemInBag(long uid) => bagList.Exists(item => item.uid == uid);

    public ItemVo? GetBagNoDurabilityItemVoByMetaID(string metaID, int fromScene)
    {
        // Asked in every frame for the rounds of a gun, where a lambda would make garbage.
        foreach (var item in bagList)
        {
            if (item.metaID == metaID && item.fromScene == fromScene) return item;
        }
        return null;
    }

    public ItemVo? GetBagDurabilityItemVo(string metaID, int durability) =>
        bagList.Find(item => item.metaID == metaID && item.durability == durability);

    /// <summary>What was picked up in the final fight counts as long as it lasts.</summary>
    public int GetBagNoDurabilityItemNumByMetaID(string metaID)
    {
        var num = GetBagNoDurabilityItemVoByMetaID(metaID, ItemVo.FromCity)?.num ?? 0;
        if (GlobalConfig.IsAtAirport) num += GetBagNoDurabilityItemVoByMetaID(metaID, ItemVo.FromAirport)?.num ?? 0;
        return num;
    }

    public int GetOwnItemNumByMetaId(string metaId)
    {
        var box = Current.Run.storageBox.itemVoList;
        if (MetaItemConfig.instance.IsItemCanOverlay(metaId))
            return (GetBagNoDurabilityItemVoByMetaID(metaId, 0)?.num ?? 0) + (box.Find(item => item.metaID == metaId)?.num ?? 0);

        return bagList.Concat(box).Count(item => item.metaID == metaId && item.num > 0);
    }

    public int GetBagItemTotalWeight() => bagList.Sum(item => item.TotalWeight);

    /// <summary>How many more of this he can carry; below 0 when he carries too much already.</summary>
    public int GetCanSwitchItemByVo(ItemVo vo) => vo.HowManyFit(property.maxWeight - GetBagItemTotalWeight());

    public void AddPrestigeItem(string metaID, int num, int durability)
    {
        if (MetaItemConfig.instance.CheckIsPrestgeItem(metaID))
        {
            var stack = GetBagNoDurabilityItemVoByMetaID(metaID, ItemVo.FromCity);
            if (stack == null)
            {
                stack = ItemVo.GetNewOne(metaID, 0);
                stack.durability = durability;
                bagList.Add(stack);
            }
            stack.num += num;
        }
        QuillBoxFacade.NOTIFY.LaterBroadcast(NotifyConfig.PLAYER_VO_BAG_LIST_CHANGE);
    }

    public void AddPrestigeItemToChest(string metaID, int num, int durability)
    {
        if (!MetaItemConfig.instance.CheckIsPrestgeItem(metaID)) return;

        var item = ItemVo.GetNewOne(metaID, 0);
        item.durability = durability;
        Current.Run.storageBox.AddItemVoNumInChest(item, num);
    }

    public void AddItemByOnlyID(int onlyID, string metaID, int count, int reformLv)
    {
        var item = ItemVo.GetNewOne(metaID, reformLv);
        (item.onlyID, item.num) = (onlyID, count);
        bagList.Add(item);
        QuillBoxFacade.NOTIFY.LaterBroadcast(NotifyConfig.PLAYER_VO_BAG_LIST_CHANGE);
    }

    /// <summary>A skill isn't carried: its item teaches what its cost names.</summary>
    private static void Learn(MetaItem skill)
    {
        if (skill.itemCost.Length == 0) return;

        ServerDataMgr.Instance.OnSkillUpgradeRequest(
            [.. skill.itemCost.Select(cost => cost.metaID)], skillLv: 1, SkillBuyType.LearnForDiamonds, moneyValue: 0, showLoading: true);
    }

    private void TakeOut(ItemVo vo)
    {
        var wasInHand = vo.isWear && vo == WeaponInHand;
        if (!bagList.Remove(vo)) Log.Error($"{vo.metaID} is not in the bag that it should be taken out of (cLkpdkzxEwDOBuiD).");
        if (vo.isWear)
        {
            if (wasInHand)
            {
                selectWeaponIndex = BareHands;
                QuillBoxFacade.NOTIFY.LaterBroadcast(NotifyConfig.PLAYER_VO_USE_WEAPON_CHANGE);
                QuillBoxFacade.NOTIFY.LaterBroadcast(NotifyConfig.GAME_TAP_UI_WEAPON_ICON, BareHands);
            }
            if (RemoveReferenceFromArray(vo, weaponList) || RemoveReferenceFromArray(vo, useableItemList)
                || RemoveReferenceFromArray(vo, equipmentList))
            {
                QuillBoxFacade.NOTIFY.LaterBroadcast(NotifyConfig.PLAYER_VO_WEAR_ITEM_LIST_CHANGE);
                PlayerVoHanlder.RecalcuatePlayerBasicProperty();
            }
            DelegateMgr.Instance.updateOldWeaponInfo.Send();
        }
        DoubleCheckItemReference();
    }

    private static void TellBagChange()
    {
        QuillBoxFacade.NOTIFY.LaterBroadcast(NotifyConfig.PLAYER_VO_BAG_LIST_CHANGE);
        DelegateMgr.Instance.updateOldItemInfo.Send();
    }
}
