namespace KeepTheLamp;

/// <summary>The buttons over a person: talk, trade, attack.</summary>
public sealed class NPCInteractiveBar : Component
{
    /// <summary>The only talk that can be repeated.</summary>
    private const string EndlessTalk = "Dialogue011";

    public SceneObject root;
    public SceneObject talkBtn;
    public SceneObject treadBtn;
    public SceneObject attackBtn;

    private NPCActorVo record;
    private MetaNpcInfo? person;
    private Action? onStoryTalk;

    /// <summary>
    /// Whether the person can be talked to. Somebody who misses a mission item talks about it until it is found; all others talk once.
    /// </summary>
    private bool HasSomethingToSay => person is { dialogueID.Length: > 0 } && (person.missionItemID.Length > 0
        ? !Current.Run.IsHaveTalkHistory(person.missionItemID)
        : person.dialogueID == EndlessTalk || !Current.Run.IsHaveTalkHistory(person.dialogueID));

    public void Initialize(NPCActorVo vo, Action? tellStory = null)
    {
        onStoryTalk = tellStory;
        (record, person) = (vo, MetaNpcConfig.instance.GetNpcInfo(vo.npcMetaID));
        treadBtn.SetActive(!GlobalConfig.IsStoryMode);
        attackBtn.SetActive(!GlobalConfig.IsStoryMode);
        Hide();
    }

    public void Show()
    {
        if (root.IsActiveSelf) return;
        talkBtn.SetActive(!GlobalConfig.IsSurvival || HasSomethingToSay);
        root.SetActive(true);
        HudMotion.Pop(Transform);
        ButtonEvents.Play(SoundManger.FX.GUI_icon);
    }

    public void Hide() => root.SetActive(false);

    public void OnClickAttackBtn()
    {
        Hide();
        QBDialogManger.Instance.Open<CommonMsgDialog>(
            dialog => dialog.OnShow(QuillBoxFacade.I18N.GetText("Msg_AttackNPC"), OnConfirmAttackNPC));
    }

    public void OnClickTreadBtn()
    {
        Hide();
        QBDialogManger.Instance.Open<TradeNPCDialog>(dialog => dialog.OnShow(record));
    }

    public void OnClickTalkBtn()
    {
        Hide();
        if (!GlobalConfig.IsSurvival) onStoryTalk?.Invoke();
        else if (person != null && !OffersSwapAgain(person)) Tools.Instance.HoldTalk(person.dialogueID, isRunFinishAction: true);
    }

    protected override void OnActive()
    {
        Listen(QuillBoxFacade.NOTIFY.On<Vector2>(NotifyConfig.GAME_TAP_ON_FLOOR), OnReceiveClickAtFloor);
        Listen(DelegateMgr.Instance.playerMove, OnWalkOff);
    }

    protected override void OnInactive() => Hide();

    /// <summary>Whoever has told of her mission item shows only the swap the next time.</summary>
    private static bool OffersSwapAgain(MetaNpcInfo person)
    {
        if (person.missionItemID == "" || !Current.Run.IsHaveTalkHistory(person.dialogueID)) return false;
        if (MetaMissionItemConfig.instance.GetMissionItem(person.missionItemID) is not { tradeItemNum: > 0 }) return false;

        QBDialogManger.Instance.PopDialog(DialogConfig.MissionTradeDialog, person.missionItemID);
        return true;
    }

    private void OnConfirmAttackNPC() => QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.CONFIRM_TO_ATTACK_NPC, record);

    private void OnReceiveClickAtFloor(Vector2 place) => Hide();

    private void OnWalkOff(short direction) => Hide();
}
