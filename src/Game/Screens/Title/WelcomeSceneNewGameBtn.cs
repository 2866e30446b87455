namespace KeepTheLamp;

/// <summary>The large button of the title: begins a new game, or continues the saved run.</summary>
public sealed class WelcomeSceneNewGameBtn : Component
{
    public void OnClickNewGameBtn()
    {
        if (WelcomeSceneStartHelper.CheckAgreement()) Play();
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
    }

    /// <summary>Opens the choice of a hero for a new run. The saved run stays until one is chosen.</summary>
    public void OnClickBeginAgainBtn()
    {
        if (!WelcomeSceneStartHelper.CheckAgreement()) return;
        QBDialogManger.Instance.Open<AskNewGameDialog>(dialog => dialog.OnShow(() => ChooseHero(Current.Account)));
    }

    private static void Play()
    {
        var vo = VoManger.instance;
        GlobalConfig.GameMode = GlobalConfig.MODE_SURVIVAL;
        if (vo.gameVo.mayGetUp) QBDialogManger.Instance.Open<GameLoseDialog>();
        else if (vo.gameVo.isValidData || vo.UseBackUpSuccess) Tools.Instance.EnterOldGame();
        else if (vo.appVo.isNotBrandNew) ChooseHero(vo.appVo);
        else vo.CreateNewGameData(BeginFirstGame);
    }

    private static void ChooseHero(AppVo account)
    {
        account.isAlreadyFirstPopChoiceHeroDialog = true;
        QBDialogManger.Instance.PopDialog(DialogConfig.ChoiceHeroDialog);
    }

    private static void BeginFirstGame()
    {
        Current.Run.isFirstTimeGame = true;
        SoundManger.instance.SwitchBgMusic(SoundManger.BG.NONE);
        Scenes.Load(GlobalConfig.SCENE_CG);
        Tools.Instance.GetServerData();
        Current.Vitals.Refill();
        ServerDataMgr.Instance.OnUploadPlayerDataRequest();
    }
}
