namespace KeepTheLamp;

/// <summary>The black bars above and below, as in a film, while the player can only watch.</summary>
public sealed class GUIMovieCover : Component
{
    private const float SlideSeconds = 1;

    /// <summary>The controls, which are hidden until the bars are gone.</summary>
    public SceneObject guiRoot;
    public Transform topImg;
    public Transform bottomImg;

    protected override void OnActive()
    {
        Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.GUI_MOVIE_COVER_SHOW), OnReceiveMovieCoverShow);
        Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.GUI_MOVIE_COVER_HIDE), OnReceiveMovieCoverHide);
    }

    private void OnReceiveMovieCoverShow()
    {
        // The bars were still moving out, and won't show the controls any more.
        guiRoot.SetActive(true);
        Stretch(from: 0, to: 1);
    }

    private void OnReceiveMovieCoverHide()
    {
        guiRoot.SetActive(false);
        Stretch(from: 1, to: 0).Then(() => guiRoot.SetActive(true));
    }

    private Tween Stretch(float from, float to)
    {
        Stretch(topImg, from, to);
        return Stretch(bottomImg, from, to);
    }

    private static Tween Stretch(Transform bar, float from, float to)
    {
        bar.KillTweens();
        bar.LocalScale = new Vector2(1, from);
        return bar.TweenScale(new Vector2(1, to), SlideSeconds);
    }
}
