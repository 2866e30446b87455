namespace KeepTheLamp;

/// <summary>
/// Auntie Gong in the yard of the safe house, who offers the defence nights. On days when one is possible, she calls out.
/// </summary>
public sealed class DefendEntryStuff : Component, IInteractiveable
{
    public SceneObject talkItem;
    public WorldText talkText;
    public Sprite spriteRenderer;

    /// <summary>Her pictures: on an ordinary day, and on one when a defence night is possible.</summary>
    public Picture[] faceSprites = [];

    public float interactiveRange = 1.5f;
    public bool isPlayUseInteractiveItemAnimation;

    public float InteractiveRange => interactiveRange;

    public bool IsPlayUseInteractiveItemAnimation => isPlayUseInteractiveItemAnimation;

    public void Interactive(SceneObject user)
    {
        if (!Home.RefusesWork()) UIMgr.Instance.Open<DefendEntryUI>();
    }

    public void CheckShow()
    {
        var (isAtHome, isOpen) = (Current.Map.IsInSafeHouse, Current.Run.CheckShowDefendEntry());
        SceneObject.SetActive(isAtHome && !GlobalConfig.IsDefenceNight && !GameVariable.FinishGame);
        spriteRenderer.image = faceSprites[isOpen ? 1 : 0];
        talkItem.SetActive(isOpen);
        talkText.text = LanguageConfig.Instance.GetUIStr("DefendUI18");
    }

    protected override void OnStart()
    {
        Listen(DelegateMgr.Instance.onDayChange, CheckShow);
        Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.CALL_TO_MOVE_SAFE_HOUSE), CheckShow);
        CheckShow();
    }
}
