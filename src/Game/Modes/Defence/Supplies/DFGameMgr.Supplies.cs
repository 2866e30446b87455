namespace KeepTheLamp;

// The hero carries shells and spare parts to the cannons.
public sealed partial class DFGameMgr
{
    private const int HandsAreFullTip = 11;

    private readonly Armfuls armfuls = new();

    public DFPickUpItemData[] pickUpList => armfuls.Slots;

    public bool havePickUpItem => GlobalConfig.IsDefenceNight && !armfuls.IsEmpty;

    /// <summary>The first of the carried supplies that the cannon beside the hero needs.</summary>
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

    /// <returns>The slot; below 0 if the hero doesn't carry it.</returns>
    public int GetPickUpItemIndex(string itemID) => armfuls.IndexOf(itemID);

    /// <summary>Takes supplies from a heap, as many as the hero takes at once.</summary>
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

        if (armfuls.IsEmpty) Current.Player.weaponPutAway = Current.Player.WeaponInHand;
        armfuls.Add(metaID, rule.once, most: rule.max);
        if (Tools.Instance.GetPlayerObjectHolder() is { } hero)
        {
            // He puts his weapon away, since he needs both hands.
            QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.GAME_TAP_UI_WEAPON_ICON, PlayerVo.BareHands);
            hero.BrainBD.ChangeWeapon(resumesLater: false);
        }
        ShowSupplies();
    }

    /// <summary>Gives the cannon beside the hero the supplies that it needs.</summary>
    public void HandOverSupplies()
    {
        if (nearWeapon == null) return;

        // From a copy, since the slots change places when one gets empty.
        foreach (var (id, count) in pickUpList.Select(slot => (slot.metaID, slot.count)).ToList()) nearWeapon.UpdateWeaponByItem(id, count);
    }

    /// <summary>Removes supplies that a cannon has taken.</summary>
    public void SubPickUpItem(string metaID, bool isBullet, int count)
    {
        if (!armfuls.Remove(metaID, count)) return;

        if (armfuls.IsEmpty) DrawWeapon();
        ShowSupplies();
    }

    /// <summary>The hero drops all that he carries. The heaps that it came from never run out.</summary>
    public void PutDownSupplies()
    {
        if (armfuls.IsEmpty) return;

        armfuls.Clear();
        DrawWeapon();
        ShowSupplies();
    }

    /// <summary>Whether the hero can't take a weapon because he carries supplies. Then he says so.</summary>
    public bool RefusesWeapon()
    {
        if (havePickUpItem) TipsMgr.Instance.OpenTipOfRow(HandsAreFullTip);
        return havePickUpItem;
    }

    private static void DrawWeapon()
    {
        if (Current.Player.weaponPutAway == null) return;

        var slot = Array.IndexOf(Current.Player.weaponList, Current.Player.weaponPutAway);
        Current.Player.weaponPutAway = null;
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.GAME_TAP_UI_WEAPON_ICON, slot);
        // Set here too, since at the end of the scene no hero hears it.
        Current.Player.selectWeaponIndex = slot;
    }

    private static void ShowSupplies()
    {
        Tools.Instance.GetPlayerObjectHolder()?.UpdatePickUpItem();
        DelegateMgr.Instance.onUpdatePickUpItem.Send();
    }
}
