namespace KeepTheLamp;

/// <summary>The loading screen before a building: a picture and a tip. Any key or click ends it as soon as the building is ready.</summary>
public sealed class LoadingFacade : Component
{
    private const float SecondsToRead = 3;

    public Image loadingImg;
    public Text loadingTipsTF;
    public Picture[] loadingImgArray = [];

    /// <summary>The picture on the way to a new city.</summary>
    public Picture flight;

    protected override void OnStart()
    {
        SoundManger.instance.SwitchBgMusic(SoundManger.BG.NONE);
        ShowPicture();
        QBDialogManger.Instance.Clear();
        StartRoutine(StartLoading());
    }

    protected override void OnFrame()
    {
        if (Input.WasAnythingPressed) GoOn();
    }

    private void ShowPicture()
    {
        if (Current.Run.isWelcomeDue && Current.Map.IsInSafeHouse)
        {
            (loadingImg.picture, loadingTipsTF.text) = (flight, QuillBoxFacade.I18N.GetText("LoadingScene_Flight"));
            return;
        }
        if (loadingImgArray.Length == 0) return;
        var chosen = Dice.Range(0, loadingImgArray.Length);
        var picture = loadingImgArray[chosen];
        string[] tips = [QuillBoxFacade.I18N.GetText($"LoadingTips_{chosen}"), .. TipsConfig.Instance.LoadingTipsOf(picture.Name)];
        (loadingImg.picture, loadingTipsTF.text) = (picture, GeneralUtils.GetRandomElementInArray(tips)!);
    }

    private IEnumerator<Wait> StartLoading()
    {
        Resources.UnloadUnused();
        GC.Collect();
        yield return Wait.Seconds(SecondsToRead);
        GoOn();
    }

    private void GoOn()
    {
        enabled = false;
        SceneMgr.Instance.ChangeOldScene(VoManger.instance.blackBoard.enterSceneType switch
        {
            BlackBoardVo.LOADING_ENTER_MAIN_SCENE.GAME_NORMAL => GlobalConfig.SCENE_MAIN,
            BlackBoardVo.LOADING_ENTER_MAIN_SCENE.FINAL_BOSS => GlobalConfig.SCENE_AIRPORT,
            BlackBoardVo.LOADING_ENTER_MAIN_SCENE.TUTORIAL => GlobalConfig.SCENE_TUTORIAL,
            _ => GlobalConfig.SCENE_STREET,
        });
    }
}
