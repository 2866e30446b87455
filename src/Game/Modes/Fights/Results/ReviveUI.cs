namespace KeepTheLamp;

/// <summary>The question after the hero's death in the story mode: revive him for diamonds, or lose the fight.</summary>
public sealed class ReviveUI : BaseUI
{
    /// <summary>The buttons work only after this time, since a click that was meant for a zombie must neither pay nor give up.</summary>
    private const float ChoiceAfterSeconds = 0.8f;

    public CanvasGroup choice;
    public Button comfirmBtn;
    public Text consume;

    public void GiveUp()
    {
        Close();
        UIMgr.Instance.Open<CombatLoseUI>();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        ButtonEvents.Bind(comfirmBtn, ServerDataMgr.Instance.DungeonReviveRequest, SoundManger.FX.GUI_Click);
    }

    protected override void OnActive()
    {
        base.OnActive();
        Listen(DelegateMgr.Instance.dungeonRevive, OnRevive);
        consume.text = $" X {DropConfig.Instance.GetExpenseByCount(CombatMgr.Instance.ReviveCount)}";
        choice.isInteractable = false;
        new TweenSequence(this).Wait(ChoiceAfterSeconds).Then(() => choice.isInteractable = true).Unscaled();
    }

    private void OnRevive(int refusal)
    {
        if (refusal != 0)
        {
            GiveUp();
            return;
        }
        HeroMgr.Instance.Revive();
        Close();
    }
}
