namespace KeepTheLamp;

/// <summary>Compares the player's things with those that the server counts.</summary>
public static partial class PlayerVoHanlder
{
    /// <summary>Gives the player the prestige items that the server knows of and that are missing here.</summary>
    /// <param name="addToBag">Whether they go into the bag. Else they go into the storage box.</param>
    public static void SyncPrestigeItemCount(bool addToBag)
    {
        foreach (var meta in MetaItemConfig.instance.itemList.Where(meta => meta.isPrestige))
        {
            var missing = PrestigeItemMgr.Instance.GetPrestigeItemNum(meta.ID) - Current.Player.GetOwnItemNumByMetaId(meta.ID);
            if (missing < 0) SubPrestigeItem(meta.ID, -missing);
            else if (missing > 0 && addToBag) Current.Player.AddPrestigeItem(meta.ID, missing, meta.durability);
            else if (missing > 0) Current.Player.AddPrestigeItemToChest(meta.ID, missing, meta.durability);
        }
    }

    /// <summary>Makes the special items match the server's list, in which each piece has a number.</summary>
    public static void SyncSpecailItem()
    {
        var server = PrestigeItemMgr.Instance;
        var missing = new Dictionary<int, SpecialItemInfo>(server.SpecialItemDataDic);
        var unknown = new List<ItemVo>();
        foreach (var item in server.SpecialItemsID.SelectMany(id => GetItemOwnList(id)))
        {
            if (missing.Remove(item.onlyID, out var known)) (item.num, item.reformLv) = (known.count, known.reformLv);
            else unknown.Add(item);
        }
        foreach (var item in unknown)
        {
            // A worn piece that is gone is replaced by a new one of its kind, as after rebuilding, so that the slot isn't left empty.
            if (item.isWear && missing.Values.FirstOrDefault(piece => piece.metaID == item.metaID) is { } successor)
            {
                missing.Remove(successor.onlyID);
                (item.onlyID, item.num) = (successor.onlyID, successor.count);
                item.BecomeNew(successor.reformLv);
            }
            else SubPiece(item);
        }
        foreach (var item in missing.Values) Current.Player.AddItemByOnlyID(item.onlyID, item.metaID, item.count, item.reformLv);
    }
}
