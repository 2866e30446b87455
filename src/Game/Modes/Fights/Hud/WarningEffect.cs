namespace KeepTheLamp;

/// <summary>Where clearing the place isn't the task, the first seconds say so, or less where the guide begins to point at something.</summary>
public sealed class WarningEffect : Component
{
    private const int Beats = 8;
    private const float HalfBeat = 0.5f;

    public SceneObject overlay;
    public Image redFrame;
    public Text title;
    public Text goal;

    protected override void OnStart()
    {
        if (CombatMgr.Instance.PassType != CombatPassType.KillAll) StartRoutine(Warn());
    }

    // Or the guide's arrow could stand in the middle of the sentence.
    protected override void OnLateFrame()
    {
        if (overlay.IsActiveSelf && GuideMgr.Instance.PointsAt != null) overlay.SetActive(false);
    }

    private IEnumerator<Wait> Warn()
    {
        var pass = DungeonConfig.Instance.GetPassInfoById((int)CombatMgr.Instance.PassType)!;
        (title.text, goal.text) = (pass.name, pass.pass_note);
        yield return Wait.Seconds(HalfBeat);

        SoundManger.instance.PlayFX(SoundManger.FX.Warning);
        overlay.SetActive(true);
        HudMotion.Pop(title.Transform);
        for (var beat = 0; beat < Beats; beat++)
        {
            redFrame.TweenAlpha(0.55f, HalfBeat);
            yield return Wait.Seconds(HalfBeat);
            redFrame.TweenAlpha(0, HalfBeat);
            yield return Wait.Seconds(HalfBeat);
        }
        overlay.SetActive(false);
    }
}
