using Pb;

namespace KeepTheLamp;

/// <summary>Rebuilds the weapons of the survival game. The server keeps the level of each kind, which holds for all runs.</summary>
public sealed class ReformDataMgr : Singleton<ReformDataMgr>
{
    private readonly Dictionary<string, int> levels = [];

    /// <summary>The name of an item. Weapons get a new name each time they are rebuilt.</summary>
    public string GetItemNameByReformLv(string metaID, int reformLv) =>
        RowOf(metaID)?.name.ElementAtOrDefault(reformLv - 1) ?? QuillBoxFacade.I18N.NameOf(metaID);

    /// <summary>How often a kind of weapon was rebuilt. The table's "time" is how often it can be.</summary>
    public int GetReformLevelByMetaId(string metaID) => Math.Min(RowOf(metaID)?.time ?? 0, levels.GetValueOrDefault(metaID));

    /// <summary>The factor for the materials of making a weapon, which rises with its level.</summary>
    public float GetReformMakeMultiple(string metaID) => GameValueConfig.Instance.GetReformMakeMultiple(GetReformLevelByMetaId(metaID));

    public bool CheckItemCanReform(string metaID) => RowOf(metaID)?.time > GetReformLevelByMetaId(metaID);

    /// <returns>The price of the next level; null if there is none.</returns>
    public MetaCombineInfo[]? NextMaterials(string metaID) => RowOf(metaID)?.MaterialsFor(GetReformLevelByMetaId(metaID) + 1);

    /// <summary>Whether the player has the materials for a level. A needed weapon can be of any level.</summary>
    public bool CheckReformMetarial(string metaID, int targetLv) =>
        RowOf(metaID)?.MaterialsFor(targetLv) is { } materials && new WorkPrice(materials).CanBePaid;

    public void ReformReq(string metaID)
    {
        if (NextMaterials(metaID) is not { } materials) return;

        var forServer = materials.Where(cost => MetaItemConfig.instance.CheckIsPrestgeItem(cost.metaID))
            .Select(cost => new PrestigeItem { Id = cost.metaID, Count = (uint)cost.num });
        ServerDataMgr.Instance.OnRpgDoReformRequest(metaID, GetReformLevelByMetaId(metaID) + 1, forServer);
    }

    public void OnReformDataListRet(RpgReformListResponse serverData)
    {
        levels.Clear();
        foreach (var weapon in serverData.Info) levels.TryAdd(weapon.MetaID, weapon.Level);
        DelegateMgr.Instance.changeWeapon.Send();
    }

    /// <summary>Called when the server has agreed. The weapon is rebuilt even if materials are missing by now.</summary>
    public void OnDoReformRet(string metaID, int level)
    {
        // Asked first, since the new weapon could be taken for a material.
        var isPaid = CanTakeMaterials(metaID, level);
        var specialChanges = isPaid ? NextMaterials(metaID)!.SelectMany(UsedUpOf).ToList() : [];
        if (PrestigeItemMgr.Instance.CheckIsSpecialItem(metaID))
            specialChanges.Add(new SpecialItemInfo { metaID = metaID, count = 1, reformLv = level, addType = GainOrLoss.Gained });
        else HandOver(metaID, level);

        // Only after the new weapon is in its slot. Else taking the old one would empty the slot.
        if (isPaid) DoReform(metaID, level);
        if (level == 1) GiftPackMgr.Instance.TriggerGiftPackCheck(GiftPackTriggerInfo.TriggerType.ReformLv1, metaID);
        levels[metaID] = level;

        if (specialChanges.Count > 0) ServerDataMgr.Instance.OnAddSpecialItemRequest(specialChanges);
        DelegateMgr.Instance.changeWeapon.Send();
        VoManger.instance.Save();
    }

    private static ArmsReformInfo? RowOf(string metaID) => ReformConfig.Instance.GetArmReformInfoByMetaId(metaID);

    private bool CanTakeMaterials(string metaID, int level) =>
        level == GetReformLevelByMetaId(metaID) + 1 && CheckReformMetarial(metaID, level);

    /// <summary>Takes the materials for the next level of a weapon, except special items.</summary>
    /// <returns>False, and nothing is taken, if it isn't the next level or something is missing.</returns>
    private bool DoReform(string metaID, int level)
    {
        if (!CanTakeMaterials(metaID, level)) return false;

        foreach (var cost in NextMaterials(metaID)!.Where(cost => !PrestigeItemMgr.Instance.CheckIsSpecialItem(cost.metaID)))
            PlayerVoHanlder.SubOwnItem(cost.metaID, cost.num);
        return true;
    }

    /// <summary>
    /// Gives the new weapon. If one of its kind is at hand, the new one takes its place, and the old one stays in the bag.
    /// </summary>
    private static void HandOver(string metaID, int level)
    {
        PlayerVoHanlder.GainItem(metaID, 1, level, showTip: false);
        var (made, old) = (Current.Player.bagList[^1], Array.Find(Current.Player.weaponList, item => item?.metaID == metaID));
        if (old == null) return;

        (made.reformLv, made.durability) = (old.reformLv, old.durability);
        old.BecomeNew(level);
    }

    /// <summary>The special items that a price uses up. The server takes them.</summary>
    private static IEnumerable<SpecialItemInfo> UsedUpOf(MetaCombineInfo cost)
    {
        if (!PrestigeItemMgr.Instance.CheckIsSpecialItem(cost.metaID)) return [];

        var levels = MetaItemConfig.instance.IsItemCanOverlay(cost.metaID)
            ? [(cost.reformLv, cost.num)]
            : PlayerVoHanlder.LeastMissed(cost.metaID, cost.num).CountBy(item => item.reformLv).Select(level => (level.Key, level.Value));
        return levels.Select(level => new SpecialItemInfo
        {
            metaID = cost.metaID,
            reformLv = level.Item1,
            count = level.Item2,
            addType = GainOrLoss.UsedUp,
        });
    }
}
