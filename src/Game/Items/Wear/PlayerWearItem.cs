namespace KeepTheLamp;

/// <summary>One of the hero's ten slots in the bag dialog.</summary>
public sealed class PlayerWearItem : Component
{
    public MetaItem.ITEM_WEAR_TYPE weraType;
    public int index;
    public ItemIcon icon;
    public SceneObject durableBar;
    public Image durableCover;

    private (ItemVo? Item, int Count, int Durability, int ReformLv) shown;

    public ItemVo? GetItemVo()
    {
        var slots = Current.Player.SlotsFor(weraType);
        return index < slots.Length ? slots[index] : null;
    }

    protected override void OnActive() => RefreshDisplay(GetItemVo());

    protected override void OnLateFrame()
    {
        var item = GetItemVo();
        if (StateOf(item) == shown) return;

        RefreshDisplay(item);
        icon.Bounce();
    }

    private static (ItemVo?, int, int, int) StateOf(ItemVo? item) =>
        item == null ? default : (item, item.num, item.durability, item.reformLv);

    private void RefreshDisplay(ItemVo? item)
    {
        shown = StateOf(item);
        if (weraType == MetaItem.ITEM_WEAR_TYPE.USEABLE) icon.DisplayAsUseableIcon(item);
        else icon.DisplayAsEquipmentIcon(item?.metaID, item?.reformLv ?? 0);
        WearBar.Show(item, durableBar, durableCover);
    }
}
