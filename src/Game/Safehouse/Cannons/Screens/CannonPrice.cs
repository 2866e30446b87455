/*
 * Keeps the last costs it was given and redraws them whenever the player's stock may have changed.
 * Show replaces the costs, while OnActive subscribes to both stock signals; each path ends in
 * Refresh, which reads the owned amounts afresh.
 */
namespace KeepTheLamp;

/// <summary>The price of a cannon, with how much of it the player has, and the button that pays it.</summary>
public sealed class CannonPrice : Component
{
    public ItemIcon[] Materials = [];
    public Button payBtn;

    private IdCount[] price = [];

    public void Show(IdCount[] costs)
    {
        price = costs;
        Refresh();
    }

    protected override void OnActive()
    {
        Listen(DelegateMgr.Instance.onBuyPrestigeItem, Refresh);
        Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.PLAYER_VO_BAG_LIST_CHANGE), Refresh);
        Refresh();
    }

    private static int Owned(IdCount cost) => Current.Player.GetOwnItemNumByMetaId(cost.id);

    private void Refresh()
    {
        foreach (var (place, cell) in Materials.Index()) cell.SceneObject.SetActive(place < price.Length);
        // Zip ends with the shorter list, so cells beyond the costs are left alone, having been
        // hidden above.
        foreach (var (cost, cell) in price.Zip(Materials))
        {
            cell.DisplayAsItemCostIcon(cost.id, Owned(cost), cost.count);
            cell.SetClickDetail(cost.id, 0);
        }
        payBtn.interactable = price.All(cost => Owned(cost) >= cost.count);
    }
}
