namespace KeepTheLamp;

/// <summary>A thing of the story mode that is used up, or a part that others are made from.</summary>
public sealed class BagItem(int id, int count)
{
    public readonly int id = id;
    public int count = count;
    public readonly ItemInfo? config = ItemConfig.Instance.GetItemInfoById(id);
}
