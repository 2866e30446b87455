namespace KeepTheLamp;

/// <summary>After the won airport fight, the light of the runway fills the screen, and the ending follows.</summary>
public sealed class FinalFightFinishCover : FinalFightListener
{
    private const float FadeSeconds = 2;

    protected override void OnFightEnd()
    {
        var cover = GetComponent<Graphic>()!;
        cover.isTouchable = true;
        SoundManger.instance.PlayFX(SoundManger.FX.Win);
        // The zombies stand still meanwhile, so that the hero can't die now.
        QBTimeScale.instance.Pause();
        cover.TweenAlpha(1, FadeSeconds).Ease(Ease.InQuad).Unscaled().Then(ShowEnding);
    }

    private static void ShowEnding()
    {
        QBTimeScale.instance.Resume();
        SceneMgr.Instance.ChangeOldScene(GlobalConfig.SCENE_FINISH);
    }
}
