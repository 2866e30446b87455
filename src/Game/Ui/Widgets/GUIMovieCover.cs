namespace KeepTheLamp;

/// <summary>The black bars above and below while the camera tells a story.</summary>
public sealed class GUIMovieCover : Component
{
    private const float COVER_TWEEN_TIME = 1;

    /// <summary>Hidden until the bars are gone.</summary>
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
        // Bars that were still on their way out would have brought it back.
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
        return bar.TweenScale(new Vector2(1, to), COVER_TWEEN_TIME);
    }
}
