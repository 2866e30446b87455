namespace KeepTheLamp;

/// <summary>Shows the carried supplies in the hero's arms.</summary>
public sealed class TDPickUpItem : Component
{
    public Sprite item1;
    public Sprite item2;

    public void Refresh()
    {
        Show(item1, DFGameMgr.Instance.pickUpList[0]);
        Show(item2, DFGameMgr.Instance.pickUpList[1]);
    }

    private static void Show(Sprite item, DFPickUpItemData slot) => item.image = ItemArt.Icon(slot.metaID);
}
