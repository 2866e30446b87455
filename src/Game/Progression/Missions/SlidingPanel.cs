namespace KeepTheLamp;

/// <summary>Base of the lists of goals at the edge of the screen. They can be pushed in, so that only the title is visible.</summary>
public abstract class SlidingPanel : Component
{
    private const float SlideSeconds = 0.15f;

    protected static readonly Color Done = Color.Parse("#8bc932e1");

    /// <summary>The part that slides, with the list on it.</summary>
    public RectTransform bgRect;

    public SceneObject content;
    public Button button;
    public Transform arrow;

    private bool isOut;

    public virtual void PullPanel()
    {
        content.SetActive(true);
        Slide(pulls: true);
    }

    public void PushPanel() => Push();

    protected virtual void OnPushed() { }

    /// <summary>Shows the list pushed in from the beginning, without a slide.</summary>
    protected void StartPushed() => Push().Complete();

    protected override void OnCreate() => ButtonEvents.Bind(button, () =>
    {
        if (isOut) PushPanel();
        else PullPanel();
    }, SoundManger.FX.NONE);

    protected void AutoPush(float seconds) => After(seconds, PushPanel, nameof(AutoPush));

    private Tween Push() => Slide(pulls: false).Then(() =>
    {
        content.SetActive(false);
        OnPushed();
    });

    private Tween Slide(bool pulls)
    {
        isOut = pulls;
        StopRoutine(nameof(AutoPush));
        arrow.LocalScale = new Vector2(1, pulls ? 1 : -1);
        bgRect.KillTweens();
        return bgRect.TweenAnchored(new Vector2(0, pulls ? 0 : bgRect.Size.Y), SlideSeconds).Ease(Ease.Linear);
    }
}
