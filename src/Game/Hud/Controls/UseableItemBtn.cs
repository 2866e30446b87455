namespace KeepTheLamp;

/// <summary>The button of something that the hero can eat or throw. After each use, all these buttons pause for a second.</summary>
public sealed class UseableItemBtn : Component
{
    private const float CoolDownSeconds = 1;

    public int itemIndex;
    public ItemIcon cell;
    public Image cdCover;

    private ItemVo? Item => Current.Player.useableItemList[itemIndex];

    private bool IsDuringCoolDown => cdCover.fillAmount > 0;

    public void OnClickUseItemBtn()
    {
        if (Item is not { } item || IsDuringCoolDown || !Tools.Instance.CheckCanUseItem(item)) return;
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
        HudMotion.Pop(cell.icon.Transform);
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.GAME_TAP_UI_ITEM_ICON, itemIndex);
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.USE_ITEM_IN_GAME_UI, item.metaID);
    }

    protected override void OnActive()
    {
        Listen(QuillBoxFacade.NOTIFY.On<string>(NotifyConfig.USE_ITEM_IN_GAME_UI), OnUseItem);
        Listen(DelegateMgr.Instance.updateOldItemInfo, UpdateView);
    }

    protected override void OnStart() => UpdateView();

    private void OnUseItem(string metaID)
    {
        UpdateView();
        if (IsDuringCoolDown) return;
        cdCover.fillAmount = 1;
        cdCover.TweenFill(0, CoolDownSeconds).Ease(Ease.Linear);
    }

    private void UpdateView()
    {
        cell.SceneObject.SetActive(Item != null);
        if (Item is { } item) cell.DisplayAsUseableIcon(item);
    }
}
