namespace KeepTheLamp;

/// <summary>One entry of a list that shows the bag of the story mode.</summary>
public readonly record struct BagShowItem(int id, BagItemType itemType)
{
    public bool IsWorn => BagMgr.Instance.CheckItemEquiped(itemType, id);

    public bool IsComposable => itemType == BagItemType.Chip && BagMgr.Instance.CheckItemComposeAbleById(id);

    public bool IsWorthMaking => itemType == BagItemType.Chip && BagMgr.Instance.IsWorthMaking(id);

    /// <summary>The weapon or garment; null for items and chips.</summary>
    public BagEquipBase? Piece => BagMgr.Instance.GetPiece(id, itemType);
}
