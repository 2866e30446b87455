namespace KeepTheLamp;

/// <summary>The dialog in which the player packs things into the chest for the next city.</summary>
public sealed class RoundChestDialog : QBDialogBasic
{
    public Text roundCapacityTxt;
    public Image roundCapacityBar;
    public SceneObject roundContent;
    public SceneObject ownContent;
    public ObjectTemplate roundItemPrefab;
    public ObjectTemplate ownItemPrefab;
    public Button btnConfirm;

    public override void Initialize()
    {
        AddSubComponent(new RoundChestDialogPanelCp(RoundSwitchItem.TYPE.ROUND_CHEST)
        {
            listRootGo = roundContent,
            CellRenderPrefab = roundItemPrefab,
        });
        AddSubComponent(
            new RoundChestDialogPanelCp(RoundSwitchItem.TYPE.OWN_LIST) { listRootGo = ownContent, CellRenderPrefab = ownItemPrefab });
    }

    public override void OnShow() => ShowCapacity();

    public override void OnHide() => VoManger.instance.Save();

    protected override void OnActive() => Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.CHEST_VO_CHANGE), ShowCapacity);

    protected override void AddUIEvent() => AddBtnEvent(btnConfirm, Close);

    private void ShowCapacity() => BagWeightTFCp.Show(
        roundCapacityTxt, roundCapacityBar, VoManger.instance.roundVo.GetRoundChestTotalWeight(),
        RoundChestMgr.Instance.GetChestMaxWeight());
}
