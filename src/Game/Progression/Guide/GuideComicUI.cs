namespace KeepTheLamp;

/// <summary>A step of the guide that shows one large picture. It can be closed after a moment.</summary>
public sealed class GuideComicUI : BaseUI
{
    private const float LookingSeconds = 3;

    public Image comicImage;
    public SceneObject btnClose;

    private int curGuideId;

    public void SetComic(string name, int guideId)
    {
        curGuideId = guideId;
        comicImage.picture = Resources.Load<Picture>($"{GlobalConfig.GuideComicPath}/{name}");
        comicImage.SetNativeSize();
        btnClose.SetActive(false);
        btnClose.KillTweens();
        btnClose.TweenNothing(LookingSeconds).Unscaled().Then(() => btnClose.SetActive(true));
    }

    public override void Close()
    {
        GuideMgr.Instance.ForceFinish(curGuideId);
        base.Close();
    }
}
