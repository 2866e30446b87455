using static KeepTheLamp.TradeNPCDialogConfig;

namespace KeepTheLamp;

/// <summary>A cell of a trade, with the price of one piece. A tap moves one piece, a long press moves one after the other.</summary>
public sealed class TradeItemCellRender : ItemCellRenderBasic, IPointerDown, IPointerUp
{
    private const float FirstRepeat = 0.4f, LaterRepeats = 0.08f;

    public Text priceTF;

    /// <summary>Covers an item that the trader doesn't offer yet, with the relationship that is needed.</summary>
    public SceneObject noShowCover;
    public Text needTF;

    private TradeNPCDialog dialog;
    private TYPE list;
    private ItemVo? held;
    private double nextRepeat;
    private bool hasRepeated;

    public override bool IsHidden => vo != null && dialog.Trade.IsCovered(list, vo);

    public void BelongTo(TradeNPCDialog owner, TYPE listType) => (dialog, list) = (owner, listType);

    public override void Refresh()
    {
        base.Refresh();
        noShowCover.SetActive(IsHidden);
        priceTF.SceneObject.Parent!.SetActive(vo != null && !IsHidden && (list is TYPE.NPC_BAG_ITEM or TYPE.PLAYER_BAG_ITEM));
        if (vo == null) return;

        priceTF.text = Invariant($"{TradeItemData.WorthOfOne(vo)}");
        if (!IsHidden) return;
        icon.SetAsEmpty();
        durableBar.SetActive(false);
        needTF.text = Invariant($"{dialog.Trade.npcMeta.GetNeedRelationship(vo.metaID)}");
    }

    public void OnPointerDown(PointerEvent pointer)
    {
        held = IsHidden ? null : vo;
        nextRepeat = Time.RealNow + FirstRepeat;
        hasRepeated = false;
    }

    public void OnPointerUp(PointerEvent pointer) => held = null;

    // A long press ends when the stack is used up, since the next item is under the finger then.
    protected override void OnFrame()
    {
        if (held == null || held != vo || Time.RealNow < nextRepeat) return;
        (nextRepeat, hasRepeated) = (Time.RealNow + LaterRepeats, true);
        dialog.MoveOne(list, held);
    }

    protected override void OnClickCellRender()
    {
        if (vo == null || hasRepeated) return;
        if (IsHidden) Refuse();
        else dialog.MoveOne(list, vo);
    }

    private void Refuse()
    {
        GUIFlyMsgManger.Say("FlyMsg_03");
        var padlock = noShowCover.Find("Lock")!.Transform;
        padlock.KillTweens();
        padlock.LocalAngle = 0;
        padlock.ShakeAngle(degrees: 20, swings: 4, seconds: 0.35f).Unscaled();
    }
}
