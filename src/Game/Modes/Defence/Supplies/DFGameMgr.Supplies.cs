namespace KeepTheLamp;

// The hero fetches shells and repairs for the cannons.
public sealed partial class DFGameMgr
{
    private const int HandsAreFullTip = 11;

    private readonly Armfuls armfuls = new();

    public DFPickUpItemData[] pickUpList => armfuls.Slots;

    public bool havePickUpItem => GlobalConfig.IsDefenceNight && !armfuls.IsEmpty;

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
    public int GetPickUpItemIndex(string itemID) => armfuls.IndexOf(itemID);

    /// <summary>He takes one armful.</summary>
    public void AddPickUpItem(string metaID, bool isBullet)
    {
        var rule = isBullet
            ? GetDFBulletSupplyInfo().count.ElementAtOrDefault(DefendConfig.Instance.GetCannonTypeByBulletID(metaID) - 1)
            : GetDFRepairSupplyInfo().count[0];
        if (rule == null)
        {
            Log.Error("The table of supplies has no number of shells for one of the cannons.");
            return;
        }

        armfuls.Add(metaID, rule.once, most: rule.max);
        if (Tools.Instance.GetPlayerObjectHolder() is { } hero)
        {
            QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.GAME_TAP_UI_WEAPON_ICON, PlayerVo.BareHands);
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
        if (armfuls.Remove(metaID, count)) ShowSupplies();
    }

    /// <summary>Whether he has no hand free for a weapon. Then he says so.</summary>
    public bool RefusesWeapon()
    {
        if (havePickUpItem) TipsMgr.Instance.OpenTipOfRow(HandsAreFullTip);
        return havePickUpItem;
    }

    private static void ShowSupplies()
    {
        Tools.Instance.GetPlayerObjectHolder()?.UpdatePickUpItem();
        DelegateMgr.Instance.onUpdatePickUpItem.Send();
    }
}
