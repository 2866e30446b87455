using static KeepTheLamp.TradeNPCDialogConfig;

namespace KeepTheLamp;

/// <summary>
/// The dialog for trading with a person: the bag on the left, the trader's goods on the right, and the two offers on scales between them.
/// </summary>
public sealed class TradeNPCDialog : QBDialogBasic, IShow<NPCActorVo>
{
    public ObjectTemplate CellRenderPrefab;
    public SceneObject npcBagListRoot;
    public SceneObject npcTradeListRoot;
    public SceneObject playerBagListRoot;
    public SceneObject playerTradeListRoot;
    public TradeNPCTalkCp npcTalkCp;
    public TradeSmallStuffCp smallStuffCp;
    public TradeScales scales;
    public Text weightTF;
    public Image weightBar;
    public Button tradeBtn;

    private readonly List<TradeListCp> grids = [];

    public TradeDialogDTO Trade { get; } = new();

    public override void Initialize()
    {
        AddSubComponent(new BagWeightTFCp(weightTF, weightBar));
        AddGrid(TYPE.NPC_BAG_ITEM, npcBagListRoot);
        AddGrid(TYPE.NPC_IN_TRADE_ITEM, npcTradeListRoot);
        AddGrid(TYPE.PLAYER_BAG_ITEM, playerBagListRoot);
        AddGrid(TYPE.PLAYER_IN_TRADE_ITEM, playerTradeListRoot);
    }

    public void OnShow(NPCActorVo npcVo)
    {
        Trade.Refresh(npcVo);
        scales.ShowRatio(Trade.npcMeta.ratio);
        ShowBargain();
    }

    public void MoveOne(TYPE from, ItemVo item)
    {
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
        Trade.MoveOne(from, item);
        RefreshAllCp();
    }

    public void OnClickTradeBtn()
    {
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.CONFIRM_TRADE_WITH_NPC, Trade, Trade.npcInTradeItemList, Trade.playerInTradeItemList);
        Trade.Refresh(Trade.npcVo);
        RefreshAllCp();
        npcTalkCp.Act(Bargain.Verdict.Generous);
    }

    private void AddGrid(TYPE type, SceneObject root)
    {
        grids.Add(new TradeListCp(type, Trade) { listRootGo = root, CellRenderPrefab = CellRenderPrefab });
        AddSubComponent(grids[^1]);
    }

    private void RefreshAllCp()
    {
        foreach (var grid in grids) grid.Refresh();
        ShowBargain();
    }

    private void ShowBargain()
    {
        var bargain = Trade.Bargain;
        npcTalkCp.Refresh(Trade.npcVo.npcMetaID, bargain.Mood);
        smallStuffCp.Refresh(Trade.npcVo, bargain.Surplus);
        scales.Show(bargain);
        tradeBtn.interactable = bargain.IsDeal;
    }
}
