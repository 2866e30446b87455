namespace KeepTheLamp;

// How the server's answers and the fights change the bag.
public sealed partial class BagMgr
{
    public void UpdateWeapon(BagWeapon weapon)
    {
        bagWeapons[weapon.id] = weapon;
        AfterChangeOf(weapon);
    }

    public void UpdateEquip(BagEquip equip)
    {
        bagEquips[equip.id] = equip;
        AfterChangeOf(equip);
    }

    /// <summary>Changes the number of an item. If it gets less in a fight, the hero has used it, and it takes effect.</summary>
    /// <param name="count">How many more; below 0 for fewer.</param>
    public void UpdateItem(int id, int count)
    {
        if (ItemConfig.Instance.GetItemInfoById(id) is not { } row) return;

        var isChip = row.temType == ItemType.Material;
        var held = isChip ? bagChips : bagItems;
        if (held.TryGetValue(id, out var item))
        {
            if (count < 0 && !isChip && SceneMgr.Instance.IsCombateScene())
            {
                StoryFood.Apply(row);
                ItemMgr.Instance.AddUsedItem(id, -count);
            }
            item.count = Math.Max(0, item.count + count);
            if (item.count == 0) held.Remove(id);
        }
        else if (count > 0) held[id] = new BagItem(id, count);

        // In a fight, the slot stays after the last one is used, and shows that it is empty.
        if (!SceneMgr.Instance.IsCombateScene()) HeroMgr.Instance.FollowBag();
        RefreshRedTips(EquipType.Item);
    }

    public void RemoveItemByType(int id, BagItemType type)
    {
        var slot = GetPiece(id, type)?.Slot ?? EquipType.Item;
        _ = type switch
        {
            BagItemType.Weapon => bagWeapons.Remove(id),
            BagItemType.Equip => bagEquips.Remove(id),
            BagItemType.Item => bagItems.Remove(id),
            _ => bagChips.Remove(id),
        };
        RefreshRedTips(slot);
    }

    private void AfterChangeOf(BagEquipBase piece)
    {
        if (CheckItemEquiped(piece.Kind, piece.id))
        {
            HeroMgr.Instance.FollowBag();
            Current.Hero.UpdateEquip();
        }
        RefreshRedTips(piece.Slot);
    }
}
