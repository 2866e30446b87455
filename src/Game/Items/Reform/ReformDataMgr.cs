using Pb;

namespace KeepTheLamp;

/// <summary>How often each kind of weapon of the survival game has been rebuilt. The server keeps that over all runs.</summary>
public sealed class ReformDataMgr : Singleton<ReformDataMgr>
{
    private readonly Dictionary<string, int> reformDataDic = [];

    /// <summary>Of any item: a weapon gets a new name each time it is rebuilt.</summary>
    public string GetItemNameByReformLv(string metaID, int reformLv) =>
        RowOf(metaID)?.name.ElementAtOrDefault(reformLv - 1) ?? QuillBoxFacade.I18N.NameOf(metaID);

    public int GetReformLevelByMetaId(string metaID) => Math.Min(RowOf(metaID)?.time ?? 0, reformDataDic.GetValueOrDefault(metaID));

    /// <summary>A better weapon takes more to make.</summary>
    public float GetReformMakeMultiple(string metaID) => GameValueConfig.Instance.GetReformMakeMultiple(GetReformLevelByMetaId(metaID));

    public bool CheckItemCanReform(string metaID) => RowOf(metaID)?.time > GetReformLevelByMetaId(metaID);

    /// <returns>Null when there is no next level.</returns>
    public MetaCombineInfo[]? NextMaterials(string metaID) => RowOf(metaID)?.MaterialsFor(GetReformLevelByMetaId(metaID) + 1);

    /// <summary>A weapon of any level will do: one that can only be found is found plain.</summary>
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
        reformDataDic.Clear();
        foreach (var weapon in serverData.Info) reformDataDic.TryAdd(weapon.MetaID, weapon.Level);
        DelegateMgr.Instance.changeWeapon.Send();
    }

    /// <summary>The server's yes counts, even if the materials have gone meanwhile.</summary>
    public void OnDoReformRet(string metaID, int level)
    {
        var isNext = level == GetReformLevelByMetaId(metaID) + 1 && CheckReformMetarial(metaID, level);
        var materials = isNext ? NextMaterials(metaID)! : [];
        if (level == 1) GiftPackMgr.Instance.TriggerGiftPackCheck(GiftPackTriggerInfo.TriggerType.ReformLv1, metaID);
        reformDataDic[metaID] = level;

        var specialChanges = materials.SelectMany(UsedUpOf).ToList();
        if (PrestigeItemMgr.Instance.CheckIsSpecialItem(metaID))
            specialChanges.Add(new SpecialItemInfo { metaID = metaID, count = 1, reformLv = level, addType = GainOrLoss.Gained });
        else HandOver(metaID, level);

        // After the new weapon has its slot, or the old one would leave it empty.
        foreach (var cost in materials.Where(cost => !PrestigeItemMgr.Instance.CheckIsSpecialItem(cost.metaID)))
            PlayerVoHanlder.SubOwnItem(cost.metaID, cost.num);

        if (specialChanges.Count > 0) ServerDataMgr.Instance.OnAddSpecialItemRequest(specialChanges);
        DelegateMgr.Instance.changeWeapon.Send();
        VoManger.instance.Save();
    }

    private static ArmsReformInfo? RowOf(string metaID) => ReformConfig.Instance.GetArmReformInfoByMetaId(metaID);

    /// <summary>Where the player has a weapon of this kind at hand, he gets the new one there, and the old one into the bag.</summary>
    private static void HandOver(string metaID, int level)
    {
        PlayerVoHanlder.GainItem(metaID, 1, level, showTip: false);
        var (made, old) = (Current.Player.bagList[^1], Array.Find(Current.Player.weaponList, item => item?.metaID == metaID));
        if (old == null) return;

        (made.reformLv, made.durability) = (old.reformLv, old.durability);
        old.BecomeNew(level);
    }

    /// <summary>Special items are only noted: the server has to take those.</summary>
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
