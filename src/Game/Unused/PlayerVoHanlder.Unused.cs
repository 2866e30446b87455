namespace KeepTheLamp;

// The game takes weapons of any level as materials.
public static partial class PlayerVoHanlder
{
    private const int AnyLevel = -1;

    public static ItemVo[] GetItemOwnList(string metaID, int reformLv) =>
        Array.FindAll(GetItemOwnList(metaID), item => reformLv == AnyLevel || item.reformLv == reformLv);

    /// <summary>Takes a price. Only of weapons the level counts.</summary>
    public static void SubOwnItem(string metaId, int useNum, int reformLv)
    {
        if (reformLv == AnyLevel || MetaItemConfig.instance.GetMetaItemByID(metaId)?.type != MetaItem.ITEM_TYPE.WEAPON)
            SubOwnItem(metaId, useNum);
        else
            foreach (var piece in LeastMissed(metaId, int.MaxValue).Where(piece => piece.reformLv == reformLv).Take(useNum)) SubPiece(piece);
    }
}
