namespace KeepTheLamp;

/// <summary>Shows the broom, which a sweep uses up, and how many the player has.</summary>
public sealed class BroomCell : Component
{
    public ItemView cell;
    public Color missingColor;

    protected override void OnActive()
    {
        Listen(DelegateMgr.Instance.updateBagItem, UpdateView);
        UpdateView();
    }

    private void UpdateView()
    {
        var owned = BagMgr.Instance.GetOwnedCount(ItemConfig.Broom);
        cell.SetItemId(ItemConfig.Broom, BagItemType.Item, showBagCount: false);
        cell.SetItemCount($"{owned}/1");
        cell.SetItemCountColor(owned < 1 ? missingColor : Color.White);
        cell.SetTouchAction(id => Tools.Instance.ShowItemDetailTip(id, BagItemType.Item));
    }
}
