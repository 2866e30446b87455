namespace KeepTheLamp;

/// <summary>
/// The ending of a city: the lit runway, the time of the run, and the last lines. Then the victory is reported to the server.
/// </summary>
public sealed class GameEndScene : Component
{
    private const int StoryLines = 5;
    private const float LineSeconds = 2;

    // When the parts of the screen appear, in seconds
    private const float TimeAt = 10.5f;
    private const float NameAt = 12.5f;
    private const float ExitAt = 12.7f;

    // How long things take
    private const float AppearSeconds = 1.3f;
    private const float CloseSeconds = 2;
    private const float FadeSeconds = 1;
    private const float ReadSeconds = 3;

    public SceneObject story;
    public Text survivalDayTF;
    public SceneObject topBar;
    public InputField playerNameTF;
    public SceneObject boxGo;
    public Text boxMsgTF;
    public Button exitBtn;

    /// <summary>The pictures of the heroes. Only the present one is shown.</summary>
    public SceneObject[] heroes = [];

    /// <summary>The cover with the last lines.</summary>
    public CanvasGroup seeYouAgain;
    public Text txt;
    public Button againBtn;

    /// <summary>The keys of the last lines.</summary>
    public string[] content = [];

    private bool isLeaving;

    private static GameDateTime Date => Current.Run.date;

    private static string DefaultName => QuillBoxFacade.I18N.GetText("Leaderboard_DefaultName");

    public void OnClickExitBtn()
    {
        if (isLeaving) return;

        isLeaving = true;
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
        TryToSendDataToLeaderboard();
        seeYouAgain.SceneObject.SetActive(true);
        seeYouAgain.TweenAlpha(1, CloseSeconds).Unscaled().Then(() => StartRoutine(TellLastLines()));
    }

    /// <summary>Reports the victory to the server. If that fails, a button appears that does it again.</summary>
    public void HandlerGameFinish()
    {
        againBtn.SceneObject.SetActive(false);
        ServerDataMgr.Instance.OnFinishAirportRequest(refused: _ => againBtn.SceneObject.SetActive(true));
    }

    protected override void OnStart()
    {
        var texts = QuillBoxFacade.I18N;
        SoundManger.instance.SwitchBgMusic(SoundManger.BG.SafeHouseFinishGame);
        heroes[Current.Run.playerCharacterType].SetActive(true);
        for (var number = 1; number <= StoryLines; number++)
        {
            var line = story.Find($"Msg_{number}")!;
            line.GetComponent<Text>()!.text = texts.GetText($"GameFinishTalk_{number}");
            QBGUIHelper.QBFadeShow(line, LineSeconds, (number - 1) * LineSeconds);
        }

        survivalDayTF.text = SurvivalTime.InFigures(Date);
        playerNameTF.text = Current.Account.playerNickName == "" ? DefaultName : Current.Account.playerNickName;
        var (rounds, round) = (RoundConfig.Instance, RoundMgr.Instance.GetCurRoundID());
        boxMsgTF.text = string.Format(
            texts.GetText("GameEndScene_Award"), rounds.GetGainCupByRound(round), rounds.GetGainPrestigeByRound(round));
        Appear(survivalDayTF.SceneObject, TimeAt, FadeSeconds);
        Appear(topBar, NameAt, AppearSeconds);
        Appear(boxGo, ExitAt, AppearSeconds);
        Appear(exitBtn.SceneObject, ExitAt, AppearSeconds);
    }

    /// <summary>
    /// Shows a part after some time. Its buttons can't be pressed before, since a key that was meant for the fight must not end the scene.
    /// </summary>
    private void Appear(SceneObject part, float at, float seconds) => After(at, () =>
    {
        part.SetActive(true);
        QBGUIHelper.QBFadeShow(part, seconds, 0);
    });

    private void TryToSendDataToLeaderboard()
    {
        if (playerNameTF.text != DefaultName) Current.Account.playerNickName = playerNameTF.text;
        NetworkGameLeaderBoardLogic.SendFinishTimeToLeaderboard(Date);
    }

    private IEnumerator<Wait> TellLastLines()
    {
        foreach (var key in content)
        {
            FadeLineTo(0);
            yield return Wait.RealSeconds(FadeSeconds);
            txt.text = QuillBoxFacade.I18N.GetText(key);
            FadeLineTo(1);
            yield return Wait.RealSeconds(ReadSeconds);
        }
        HandlerGameFinish();
    }

    private void FadeLineTo(float alpha)
    {
        txt.KillTweens();
        txt.TweenAlpha(alpha, FadeSeconds);
    }
}
