namespace KeepTheLamp;

/// <summary>The pictures of a comic, in the order in which they appear. The first appears by itself.</summary>
public sealed class ComicTemplate : Component
{
    private const float FadeSeconds = 0.5f;

    public CanvasGroup[] imgList = [];

    private int shownPictures;
    private bool isFading;

    public bool CheckIsFinished() => !isFading && shownPictures == imgList.Length;

    public void PlayNext()
    {
        if (isFading || shownPictures == imgList.Length) return;

        isFading = true;
        imgList[shownPictures++].TweenAlpha(1, FadeSeconds).Unscaled().Then(() => isFading = false);
        SoundManger.instance.PlayFX(SoundManger.FX.GUI_open);
    }

    protected override void OnCreate()
    {
        foreach (var picture in imgList) picture.alpha = 0;
    }

    protected override void OnStart() => PlayNext();
}
