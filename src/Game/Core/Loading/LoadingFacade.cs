namespace KeepTheLamp;

/// <summary>A picture and something to read, while memory is tidied up for the building that comes next.</summary>
public sealed class LoadingFacade : Component
{
    public Image loadingImg;
    public Text loadingTipsTF;
    public Picture[] loadingImgArray = [];

    protected override void OnStart()
    {
        SoundManger.instance.SwitchBgMusic(SoundManger.BG.NONE);
        ShowPicture();
        StartRoutine(StartLoading());
        QBDialogManger.Instance.Clear();
    }

    private void ShowPicture()
    {
        if (loadingImgArray.Length == 0) return;
        var chosen = Dice.Range(0, loadingImgArray.Length);
        var picture = loadingImgArray[chosen];
        string[] tips = [QuillBoxFacade.I18N.GetText($"LoadingTips_{chosen}"), .. TipsConfig.Instance.LoadingTipsOf(picture.Name)];
        (loadingImg.picture, loadingTipsTF.text) = (picture, GeneralUtils.GetRandomElementInArray(tips)!);
    }

    private static IEnumerator<Wait> StartLoading()
    {
        Resources.UnloadUnused();
        yield return Wait.Seconds(1);
        GC.Collect();
        yield return Wait.Seconds(2);
        SceneMgr.Instance.ChangeOldScene(VoManger.instance.blackBoard.enterSceneType switch
        {
            BlackBoardVo.LOADING_ENTER_MAIN_SCENE.GAME_NORMAL => GlobalConfig.SCENE_MAIN,
            BlackBoardVo.LOADING_ENTER_MAIN_SCENE.FINAL_BOSS => GlobalConfig.SCENE_AIRPORT,
            BlackBoardVo.LOADING_ENTER_MAIN_SCENE.TUTORIAL => GlobalConfig.SCENE_TUTORIAL,
            _ => GlobalConfig.SCENE_STREET,
        });
    }
}
