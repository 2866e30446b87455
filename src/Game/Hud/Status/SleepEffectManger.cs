namespace KeepTheLamp;

/// <summary>
/// Shows that the hero sleeps: the screen closes like eyes, a lamp and a line of text appear, and it opens again. The game clock stands
/// still meanwhile.
/// </summary>
public sealed class SleepEffectManger : Component
{
    private const float LidsClosed = 4;

    /// <summary>The parent of the other parts. It covers the screen, so that fingers and keys do nothing.</summary>
    public SceneObject cover;
    public Transform top, bottom;
    public Graphic bg;
    public Text msgTF;
    public CanvasGroup lamp;

    private TweenSequence? sleep;

    protected override void OnActive() => Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.GUI_SHOW_SLEEP_EFFECT), OnShowSleepEffect);

    protected override void OnInactive() => WakeUp();

    private void OnShowSleepEffect()
    {
        WakeUp();
        QBTimeScale.instance.Pause();
        cover.SetActive(true);
        (top.LocalScale, bottom.LocalScale) = (Vector2.One, new Vector2(1, -1));
        bg.Alpha = msgTF.Alpha = lamp.alpha = 0;
        sleep = new TweenSequence(this)
            .Append(MoveLid(top, LidsClosed)).Join(MoveLid(bottom, -LidsClosed))
            .Append(bg.TweenAlpha(1, seconds: 0.3f)).Wait(0.6f)
            .Append(msgTF.TweenAlpha(1, seconds: 0.7f)).Join(lamp.TweenAlpha(1, seconds: 0.7f)).Wait(1.5f)
            .Append(msgTF.TweenAlpha(0, seconds: 0.7f)).Join(lamp.TweenAlpha(0, seconds: 0.7f))
            .Append(MoveLid(top, 1)).Join(MoveLid(bottom, -1)).Join(bg.TweenAlpha(0, seconds: 0.3f))
            .Then(WakeUp).Unscaled();
    }

    private static Tween MoveLid(Transform lid, float to) => lid.TweenScaleY(to, 0.4f).Ease(Ease.Linear);

    private void WakeUp()
    {
        if (sleep == null) return;
        sleep.Kill();
        sleep = null;
        cover.SetActive(false);
        QBTimeScale.instance.Resume();
    }
}
