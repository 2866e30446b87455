namespace KeepTheLamp;

/// <summary>The banner at the moment of victory. The fight stands still, and all remaining zombies fall over.</summary>
public sealed class JiesuanUI : BaseUI
{
    private const float ShownFor = 1.4f;

    public CanvasGroup whole;

    protected override void OnActive()
    {
        base.OnActive();
        ButtonEvents.Play(SoundManger.FX.Win);
        whole.TweenAlpha(0, seconds: 0.3f).Delay(ShownFor).Unscaled().Then(OnAniPlayEnd);
    }

    protected override void OnInactive() => whole.KillTweens();

    private void OnAniPlayEnd()
    {
        UIMgr.Instance.CloseUI(SceneObject);
        EntityMgr.Instance.KillAllZombies();

        // If the goal was to kill zombies, the player can still look around, and leaves by a button.
        if (CombatMgr.Instance.PassType is not (CombatPassType.KillAll or CombatPassType.KillBoss)) UIMgr.Instance.Open<CombatWinUI>();
    }
}
