namespace KeepTheLamp;

/// <summary>Of some things the server keeps the count.</summary>
public static partial class PlayerVoHanlder
{
    /// <summary>The server knows how many goods of its own the player has.</summary>
    /// <param name="addToBag">Otherwise what is missing comes into the storage box.</param>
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

    /// <summary>Of special items the server knows each piece.</summary>
    public static void SyncSpecailItem()
    {
        var server = PrestigeItemMgr.Instance;
        var missing = new Dictionary<int, SpecialItemInfo>(server.SpecialItemDataDic);
        var unknown = new List<ItemVo>();
        foreach (var item in server.SpecialItemsID.SelectMany(GetItemOwnList))
        {
            if (missing.Remove(item.onlyID, out var known)) (item.num, item.reformLv) = (known.count, known.reformLv);
            else unknown.Add(item);
        }
        foreach (var item in unknown)
        {
            // What is worn gives way to a new piece of its kind, as after a rebuild: the slot isn't left empty.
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
