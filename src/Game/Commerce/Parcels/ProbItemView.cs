namespace KeepTheLamp;

/// <summary>The row of a thing that a parcel can contain, with its chance.</summary>
public sealed class ProbItemView : Component
{
    public ItemView item;
    public Text num;

    public void Show(ProbShowItem entry)
    {
        item.SetItemId(entry.id, entry.itemType, showBagCount: false);
        item.SetTouchAction(id => Tools.Instance.ShowItemDetailTip(id, entry.itemType));
        if (entry.itemType == BagItemType.Item) item.SetItemCount(entry.count);
        num.text = Invariant($"{entry.prob:N2}%");
    }
}
