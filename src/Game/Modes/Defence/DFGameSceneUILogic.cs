namespace KeepTheLamp;

/// <summary>Shows the light of the morning after a won night, from the side where the last zombie was killed.</summary>
public sealed class DFGameSceneUILogic : Component
{
    private const float DawnSeconds = 1.5f;

    public CanvasGroup winEffect;
    public Transform lightEffect;

    protected override void OnActive() => Listen(DelegateMgr.Instance.playDfWinEffect, PlayWinEffect);

    private void PlayWinEffect(bool isPlay, bool isLeft)
    {
        winEffect.SceneObject.SetActive(isPlay);
        if (!isPlay) return;

        lightEffect.LocalScale = new Vector2(isLeft ? -1 : 1, 1);
        winEffect.alpha = 0;
        winEffect.TweenAlpha(1, DawnSeconds).Unscaled();
    }
}
