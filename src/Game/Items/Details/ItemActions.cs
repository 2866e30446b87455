namespace KeepTheLamp;

/// <summary>The buttons below an item from the bag of the survival game: wear it, take it off, use it, or close.</summary>
public sealed class ItemActions : BaseView
{
    public SceneObject wearBtn;
    public SceneObject takeOffBtn;
    public SceneObject useBtn;
    public SceneObject okBtn;

    private ItemVo? item;
    private Action? close;

    /// <summary>
    /// Shows the button that is possible now: to put an item on, or to take it off. Things that aren't clothes are put at hand.
    /// </summary>
    public static void OfferWearing(ItemVo? item, SceneObject wearBtn, SceneObject takeOffBtn)
    {
        var isClothing = item?.meta?.type == MetaItem.ITEM_TYPE.EQUIPMENT;
        wearBtn.SetActive(item is { isWear: false });
        takeOffBtn.SetActive(item is { isWear: true });
        Label(wearBtn, isClothing ? "ItemActions_Wear" : "ItemActions_Ready");
        Label(takeOffBtn, isClothing ? "ItemActions_TakeOff" : "ItemActions_PutAway");
    }

    /// <param name="shown">The item; null hides all buttons.</param>
    /// <param name="closeScreen">Called after each of the buttons.</param>
    public void Show(ItemVo? shown, Action closeScreen)
    {
        (item, close) = (shown, closeScreen);
        var canWear = item?.meta?.type
            is MetaItem.ITEM_TYPE.FOOD or MetaItem.ITEM_TYPE.EQUIPMENT or MetaItem.ITEM_TYPE.THROWABLE or MetaItem.ITEM_TYPE.WEAPON;
        var canUse = item?.meta is { isUseable: true };

        OfferWearing(canWear ? item : null, wearBtn, takeOffBtn);
        useBtn.SetActive(canUse);
        okBtn.SetActive(item != null && !canWear && !canUse);
        MainButton.Mark(wearBtn, isMain: !canUse, otherKey: Key.Q);
    }

    protected override void OnCreate()
    {
        AddBtnEvent(wearBtn, ChangeWear, SoundManger.FX.Dress);
        AddBtnEvent(takeOffBtn, ChangeWear, SoundManger.FX.Dress);
        AddBtnEvent(useBtn, Use);
        AddBtnEvent(okBtn, () => close?.Invoke());
    }

    private static void Label(SceneObject button, string key) => LabelOf(button).text = QuillBoxFacade.I18N.GetText(key);

    private static Text LabelOf(SceneObject button) => button.Find("Text")!.GetComponent<Text>()!;

    private void ChangeWear()
    {
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.BAG_DIALOG_CLICK_ITEM_CELLRENDER_CHANNGE_WEAR, item!);
        close?.Invoke();
    }

    private void Use()
    {
        if (Tools.Instance.CheckCanUseItem(item!)) PlayerVoHanlder.UseItem(item, 1);
        close?.Invoke();
    }
}
