namespace KeepTheLamp;

/// <summary>The dialog of an opened chest or of the storage box, with the bag beside it.</summary>
public sealed class ItemSwithDialog : QBDialogBasic, IShow<string>
{
    private const string ExtraDrop = "SkillExtraGain";
    private const float SecondsToFirstExtra = 0.3f;
    private const float SecondsBetweenExtras = 0.7f;

    public bool isSafeHouseStorage;
    public ObjectTemplate BagItemCellRenderPrefab;
    public SceneObject bagPanelListRootGo;
    public Text bagWeightTF;
    public Image bagWeightBar;
    public ObjectTemplate ChestItemCellRenderPrefab;
    public SceneObject chestPanelListRootGo;
    public Button pickAllBtn;
    public Button? saveAllBtn;

    /// <summary>Replaces <see cref="pickAllBtn"/> when the chest is empty, so that the same key opens, empties and closes it.</summary>
    public SceneObject? doneBtn;

    public ChestVo chestVo { get; private set; } = new();

    public override void Initialize()
    {
        AddSubComponent(new BagWeightTFCp(bagWeightTF, bagWeightBar));
        AddSubComponent(new SwitchItemDialogChestPanelCp(SwitchItemDialogChestPanelCp.TYPE.SEARCH_CHEST)
        {
            listRootGo = chestPanelListRootGo,
            CellRenderPrefab = ChestItemCellRenderPrefab,
        });
        AddSubComponent(new SwitchItemDialogChestPanelCp(SwitchItemDialogChestPanelCp.TYPE.BAG)
        {
            listRootGo = bagPanelListRootGo,
            CellRenderPrefab = BagItemCellRenderPrefab,
        });
    }

    /// <summary>Shows the storage box.</summary>
    public override void OnShow() => Show(isSafeHouseStorage ? Current.Run.storageBox : null, "the storage box");

    /// <summary>Shows a chest of the present building.</summary>
    public void OnShow(string chestUID) =>
        Show(isSafeHouseStorage ? null : Current.Building?.GetStuffVoByUID<ChestVo>(chestUID), chestUID);

    public override void OnHide()
    {
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.CHEST_DIALOG_CLOSE);
        if (chestVo.isExtraGainChest) FindSomethingMore();
    }

    protected override void OnActive() => Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.CHEST_VO_CHANGE), RefreshAllBtn);

    protected override void AddUIEvent()
    {
        AddBtnEvent(pickAllBtn, OnClickPickUpAllBtn, SoundManger.FX.Pick);
        if (saveAllBtn != null) AddBtnEvent(saveAllBtn, OnClickSaveAllBtn, SoundManger.FX.Pick);
    }

    private void Show(ChestVo? chest, string name)
    {
        chestVo = chest ?? new ChestVo();
        RefreshAllBtn();
        if (chest != null) return;

        // Things that are put into a missing chest would be lost, so the dialog closes, as soon as its grids have been shown.
        Log.Error($"{SceneObject.Name} has no chest to show: {name}");
        World.AtEndOfFrame(Close);
    }

    private void RefreshAllBtn()
    {
        pickAllBtn.interactable = chestVo.itemVoList.Count > 0;
        if (doneBtn != null)
        {
            pickAllBtn.SceneObject.SetActive(pickAllBtn.interactable);
            doneBtn.SetActive(!pickAllBtn.interactable);
        }
        if (saveAllBtn != null) saveAllBtn.interactable = Current.Player.bagList.Exists(item => !item.isWear);
    }

    private void OnClickPickUpAllBtn() => QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.SWITCH_ITEM_DIALOG_CLICK_PICKUP_ALL_BTN, chestVo);

    private void OnClickSaveAllBtn() => QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.SWITCH_ITEM_DIALOG_CLICK_SAVE_ALL_BTN, chestVo);

    /// <summary>Gives an extra find by the hero's skill at searching, once for each chest. It comes even if the bag is full.</summary>
    private void FindSomethingMore()
    {
        chestVo.isExtraGainChest = false;
        foreach (var (index, item) in MetaItemDropConfig.instance.Roll(ExtraDrop).Index())
            PlayerVoHanlder.ExtraGainItem(item.metaID, item.num, SecondsToFirstExtra + index * SecondsBetweenExtras, reformLv: 0);
    }
}
