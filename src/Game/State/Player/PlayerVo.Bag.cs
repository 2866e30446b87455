namespace KeepTheLamp;

/// <summary>Adds things to the bag of the survival game, and removes them.</summary>
public sealed partial class PlayerVo
{
    /// <summary>Adds an item without checking the weight.</summary>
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

    /// <summary>Counts a use of a weapon. After the last one it breaks.</summary>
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

    /// <summary>The stack of an item in the bag. What was found in the airport fight has a stack of its own.</summary>
    public ItemVo? GetBagNoDurabilityItemVoByMetaID(string metaID, int fromScene)
    {
        // A loop, since this is called in every frame for the rounds of a gun, and a lambda would make garbage.
        foreach (var item in bagList)
        {
            if (item.metaID == metaID && item.fromScene == fromScene) return item;
        }
        return null;
    }

    public ItemVo? GetBagDurabilityItemVo(string metaID, int durability) =>
        bagList.Find(item => item.metaID == metaID && item.durability == durability);

    /// <summary>How many of an item are in the bag. During the airport fight, those found there are included.</summary>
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
            return (GetBagNoDurabilityItemVoByMetaID(metaId, ItemVo.FromCity)?.num ?? 0)
                + (box.Find(item => item.metaID == metaId)?.num ?? 0);

        return bagList.Concat(box).Count(item => item.metaID == metaId && item.num > 0);
    }

    public int GetBagItemTotalWeight() => bagList.Sum(item => item.TotalWeight);

    /// <summary>How many more of an item the hero can carry; below 0 if he carries too much already.</summary>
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

    /// <summary>Learns the skill that an item stands for. Such an item isn't put into the bag.</summary>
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
