namespace KeepTheLamp;

/// <summary>The opening of the story mode: a film with a few lines of text, then the first place.</summary>
public sealed class OpenningUI : BaseUI
{
    /// <summary>The kind of a line that is added below those before it. Any other line replaces the one before.</summary>
    private const int PilesUp = 1;

    public FilmPlayer film;

    /// <summary>For each line, the second of the film that belongs to it.</summary>
    public float[] moments = [];

    /// <summary>For each line, the second at which the film waits until the next line comes.</summary>
    public float[] ends = [];

    /// <summary>Darkens the film behind several lines.</summary>
    public SceneObject Bg;
    public SceneObject content1;
    public ObjectTemplate text1Template;
    public Text text2;
    public Button skipBtn;

    public Text skipText;

    private int curStoryIndex = -1;
    private bool isGoingGameScene;

    private static bool WasSeen => Preferences.GetInt(GlobalConfig.OpeningSeen) == 1;

    /// <summary>Called when the first place can't be entered, for example without energy.</summary>
    public void BackToTitle()
    {
        GlobalConfig.GameMode = GlobalConfig.MODE_SURVIVAL;
        Close();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        ButtonEvents.Bind(skipBtn, OnClickSkip, SoundManger.FX.GUI_Click);
    }

    protected override void OnActive()
    {
        isGoingGameScene = false;
        curStoryIndex = -1;
        text2.Alpha = 0;
        skipText.text = QuillBoxFacade.I18N.GetText(WasSeen ? "OpenningUI_Skip" : "OpenningUI_Next");
        Bg.SetActive(false);
        film.Play();
        film.Time = moments[0];
        After(1, () => Play(0), "story");
    }

    protected override void OnInactive() => film.Stop();

    private void OnClickSkip()
    {
        if (WasSeen) OnStoryEnd();
        else if (curStoryIndex >= 0) Play(curStoryIndex + 1);
    }

    private void Play(int index)
    {
        if (isGoingGameScene) return;
        StopRoutine("story");
        curStoryIndex = index;
        if (index >= IndexConfig.Instance.open.Length || IndexConfig.Instance.open[index] is not { Dec: not "" } line)
        {
            OnStoryEnd();
            return;
        }
        // The first picture is there before its line.
        if (index > 0 && index < moments.Length) film.Time = moments[index];
        film.Next = index + 1 < moments.Length ? moments[index + 1] : null;
        if (index < ends.Length) film.WaitsAt = ends[index];
        Bg.SetActive(line.image == PilesUp);
        content1.SetActive(line.image == PilesUp);
        StartRoutine(line.image == PilesUp ? PlayStoryText1(line) : PlayStoryText2(line), "story");
    }

    private IEnumerator<Wait> PlayStoryText1(OpenInfo line)
    {
        var text = text1Template.Copy<Text>(content1);
        text.text = line.Dec;
        text.Alpha = 0;
        text.TweenAlpha(1, seconds: 1);
        yield return Wait.Seconds(line.Delay / 1000f);
        Play(curStoryIndex + 1);
    }

    private IEnumerator<Wait> PlayStoryText2(OpenInfo line)
    {
        text2.KillTweens();
        text2.TweenAlpha(0, seconds: 1);
        yield return Wait.Seconds(text2.Alpha > 0 ? 1 : 0);
        text2.KillTweens();
        text2.text = line.Dec;
        text2.TweenAlpha(1, seconds: 1);
        yield return Wait.Seconds(line.Delay / 1000f);
        Play(curStoryIndex + 1);
    }

    private void OnStoryEnd()
    {
        if (isGoingGameScene) return;

        StopRoutine("story");
        Preferences.Set(GlobalConfig.OpeningSeen, 1);
        Preferences.Save();
        isGoingGameScene = true;
        content1.DestroyChildren();
        CombatMgr.Instance.SelectMapIndex = 0;
        SceneMgr.Instance.ChangeScene(GlobalConfig.SCENE_GAME);
    }
}
