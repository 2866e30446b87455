namespace KeepTheLamp;

/// <summary>One of the two slots for supplies that the hero carries on a defence night.</summary>
public sealed class DFPickUpItemData
{
    /// <summary>The id of the supply; empty for an empty slot.</summary>
    public string metaID = "";

    public int count;
    public int maxValue;

    public void Clear() => (metaID, count, maxValue) = ("", 0, 0);

    public void CopyData(DFPickUpItemData other) => (metaID, count, maxValue) = (other.metaID, other.count, other.maxValue);
}
