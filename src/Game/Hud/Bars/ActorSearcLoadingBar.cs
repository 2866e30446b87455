namespace KeepTheLamp;

/// <summary>
/// The bar over the hero that fills while he searches. It only shows the time: the hero's behaviour tree ends the search.
/// </summary>
public sealed class ActorSearcLoadingBar : Component
{
    private const float SearchSeconds = 2;
    private const float StorySearchTime = 0.3f;

    public SceneObject bg;
    public Transform progress;

    private SoundFxPlayProxy? soundPlay;

    private static bool IsAtABody =>
        Tools.Instance.GetPlayerObjectHolder()?.CurrentCommand is { } command && command.searchItemGo != null
        && command.searchItemGo.GetComponent<SceneZombieDiedChest>() != null;

    protected override void OnActive()
    {
        Hide();
        Listen(QuillBoxFacade.NOTIFY.On(nameof(BDConfig.EVENT.START_PLAY_SEARCH_LOADING)), Show);
        Listen(QuillBoxFacade.NOTIFY.On(nameof(BDConfig.EVENT.SEARCH_COMMAND_QUIT)), Hide);
    }

    protected override void OnInactive() => StopSound();

    private void Show()
    {
        Hide();
        bg.SetActive(true);
        progress.SceneObject.SetActive(true);
        progress.LocalScale = new Vector2(0, 1);
        progress.TweenScaleX(1, GlobalConfig.IsStoryMode ? StorySearchTime : SearchSeconds).Ease(Ease.Linear).Then(Hide);
        soundPlay = SoundManger.instance.PlayFX(IsAtABody ? SoundManger.FX.Digging_Corpses : SoundManger.FX.SearchBox);
    }

    private void Hide()
    {
        progress.KillTweens();
        bg.SetActive(false);
        progress.SceneObject.SetActive(false);
        StopSound();
    }

    private void StopSound()
    {
        if (soundPlay != null) soundPlay.Stop();
        soundPlay = null;
    }
}
