namespace KeepTheLamp;

/// <summary>The row of an item that fits a slot, with the button that puts it in or takes it out.</summary>
public sealed class PlayerWearableItemCellRender : BaseView
{
    public ItemIcon icon;
    public Text nameTF;
    public Text descTF;
    public ItemEffectRow effects;
    public SceneObject equipmentBtn;
    public SceneObject demountBtn;
    public SceneObject durableBar;
    public Image durableCover;

    private PlayerWearItem slotToFill;
    private ItemVo shownItem;

    public void Refresh(ItemVo item, PlayerWearItem slot)
    {
        (shownItem, slotToFill) = (item, slot);
        icon.DisplayAsInventoryIcon(item.metaID, item.num, item.reformLv);
        icon.HideCountOfSinglePiece(item);
        icon.SetClickDetail(item.metaID, item.reformLv);
        WearBar.Show(item, durableBar, durableCover);
        nameTF.text = ReformDataMgr.Instance.GetItemNameByReformLv(item.metaID, item.reformLv);
        descTF.text = QuillBoxFacade.I18N.DescriptionOf(item.metaID);
        if (item.meta!.isHaveDurability && MetaWeaponInfo.Of(item.metaID) is { } weapon)
            effects.ShowAttack(AttributeList.AttackOf(weapon, item.reformLv));
        else effects.Show(item.meta);
        ItemActions.OfferWearing(item, equipmentBtn, demountBtn);
    }

    protected override void OnCreate()
    {
        AddBtnEvent(equipmentBtn, () => PutIntoSlot(shownItem), SoundManger.FX.Dress);
        AddBtnEvent(demountBtn, () => PutIntoSlot(null), SoundManger.FX.Dress);
    }

    private void PutIntoSlot(ItemVo? item) =>
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.BAG_DIALOG_CLICK_CHANGE_WEAR_ITEM, slotToFill, item);
}
