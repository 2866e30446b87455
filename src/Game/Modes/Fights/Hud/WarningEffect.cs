namespace KeepTheLamp;

/// <summary>
/// The sign with the goal in the first seconds of a fight whose goal isn't to kill all zombies. It goes earlier when the guide begins to
/// point at something.
/// </summary>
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

    // Checked in each frame, since the guide's arrow would cover the text.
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
