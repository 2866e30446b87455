namespace KeepTheLamp;

// What the hero carries to the cannons: two kinds at most, the newer one first.
public sealed partial class DFGameMgr
{
    private const int HandsAreFullTip = 11;
    private const int NoWeapon = -1;

    /// <summary>An empty slot never stands before a full one.</summary>
    public DFPickUpItemData[] pickUpList { get; } = [new(), new()];

    public bool havePickUpItem => GlobalConfig.IsDefenceNight && pickUpList[0].metaID != "";

    /// <summary>The first of his supplies that the cannon beside him would take.</summary>
    public string? WantedSupply
    {
        get
        {
            if (!havePickUpItem || nearWeapon == null) return null;
            foreach (var slot in pickUpList)
            {
                if (nearWeapon.CheckCanUse(slot.metaID)) return slot.metaID;
            }
            return null;
        }
    }

    public DFSupplyInfo GetDFBulletSupplyInfo() => DefendConfig.Instance.GetBulletSupplyInfoByHouseLv(GetCurrentSafeInfo()!.house)!;

    public DFSupplyInfo GetDFRepairSupplyInfo() => DefendConfig.Instance.GetRepairSupplyInfoByHouseLv(GetCurrentSafeInfo()!.house)!;

    /// <returns>Below 0 where he doesn't carry it.</returns>
    public int GetPickUpItemIndex(string itemID) => Array.FindIndex(pickUpList, slot => slot.metaID == itemID);

    /// <summary>He takes one armful. For a third kind he drops the oldest.</summary>
    public void AddPickUpItem(string metaID, bool isBullet)
    {
        var rule = isBullet
            ? GetDFBulletSupplyInfo().count.ElementAtOrDefault(DefendConfig.Instance.GetCannonTypeByBulletID(metaID) - 1)
            : GetDFRepairSupplyInfo().count[0];
        if (rule == null)
        {
            Log.Error("子弹补给配置缺少对应炮塔的数量");
            return;
        }

        var slot = GetPickUpItemFromListByID(metaID);
        (slot.metaID, slot.count, slot.maxValue) = (metaID, Math.Min(slot.count + rule.once, rule.max), rule.max);
        if (Tools.Instance.GetPlayerObjectHolder() is { } hero)
        {
            QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.GAME_TAP_UI_WEAPON_ICON, NoWeapon);
            hero.BrainBD.ChangeWeapon(isCaheRuningCommand: false);
        }
        ShowSupplies();
    }

    /// <summary>The cannon beside him takes what it needs.</summary>
    public void HandOverSupplies()
    {
        if (nearWeapon == null) return;

        // A slot that runs empty lets the other move up.
        foreach (var (id, count) in pickUpList.Select(slot => (slot.metaID, slot.count)).ToList()) nearWeapon.UpdateWeaponByItem(id, count);
    }

    /// <summary>A cannon has taken some of what he carries.</summary>
    public void SubPickUpItem(string metaID, bool isBullet, int count)
    {
        if (GetPickUpItemIndex(metaID) is not (>= 0 and var index)) return;

        pickUpList[index].count -= count;
        if (pickUpList[index].count <= 0) pickUpList[index].Clear();
        SortPickUpList();
        ShowSupplies();
    }

    /// <summary>Whether he has no hand free for a weapon. Then he says so.</summary>
    public bool RefusesWeapon()
    {
        if (havePickUpItem) TipsMgr.Instance.OpenTips(LanguageConfig.Instance.GetTipsStr(HandsAreFullTip));
        return havePickUpItem;
    }

    private static void ShowSupplies()
    {
        Tools.Instance.GetPlayerObjectHolder()?.UpdatePickUpItem();
        DelegateMgr.Instance.onUpdatePickUpItem?.Invoke();
    }

    private DFPickUpItemData GetPickUpItemFromListByID(string metaID)
    {
        if (GetPickUpItemIndex(metaID) is >= 0 and var index) return pickUpList[index];

        pickUpList[1].CopyData(pickUpList[0]);
        pickUpList[0].Clear();
        return pickUpList[0];
    }

    private void SortPickUpList()
    {
        if (pickUpList[0].metaID != "") return;
        pickUpList[0].CopyData(pickUpList[1]);
        pickUpList[1].Clear();
    }
}
