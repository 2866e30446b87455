namespace KeepTheLamp;

/// <summary>What the hero carries in one of his two hands on a defence night.</summary>
public sealed class DFPickUpItemData
{
    /// <summary>Empty while the hand is.</summary>
    public string metaID = "";

    public int count;
    public int maxValue;

    public void Clear() => (metaID, count, maxValue) = ("", 0, 0);

    public void CopyData(DFPickUpItemData other) => (metaID, count, maxValue) = (other.metaID, other.count, other.maxValue);
}
