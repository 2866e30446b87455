namespace KeepTheLamp;

/// <summary>
/// Loads all that the title needs before the player can choose, in this order: connection to the server, tables, login,
/// saved game. At last it shows the buttons. It runs each time that the title is shown; steps that are done already take no time.
/// </summary>
public sealed class WelcomeSceneStartHelper : Component
{
    /// <summary>The number of the tip that asks the player to accept the agreement first.</summary>
    private const int AgreeFirstTip = 21;

    private const int EnteredStoryMode = 3;

    /// <summary>From so many won places on, the player is shown the offers once after each start of the program.</summary>
    private const int OffersShownFrom = 5;

    /// <summary>Objects that are hidden until the texts are loaded.</summary>
    public List<SceneObject> showLaterObjects = [];
    public SceneObject beginBtn;
    public SceneObject againBtn;
    public SceneObject loadingInfoGo;
    public SceneObject oldGameNode;
    public SceneObject title;
    public SceneObject scenery;

    /// <summary>The home screen of the story mode, which is shown in place of the title.</summary>
    public SceneObject svrGameNode;

    /// <summary>Leads to the story mode.</summary>
    public Button backBtn;
    public Text btn_Text;
    public Toggle agreementToggle;
    public Button userAgreementBtn;
    public Button privacyClauseBtn;
    public Button ageNoticeBtn;

    private readonly SyncGameConfigLogicProxy configSync = new();

    /// <summary>
    /// Whether the player comes home from a fight of the story mode. Before the first victory there is no home, and a fight leads back to
    /// the title.
    /// </summary>
    private static bool IsOnWayHome => GlobalConfig.IsStoryMode && CombatMgr.Instance.HightMapIndex > 0;

    /// <summary>Whether the player has accepted the agreement. If not, a tip says so.</summary>
    public static bool CheckAgreement()
    {
        if (GameVariable.AgreeAgreement) return true;
        TipsMgr.Instance.OpenTipOfRow(AgreeFirstTip);
        return false;
    }

    protected override void OnStart()
    {
        LoadingInfoFacade.instance.SetLoadingInfoDisplay(loadingInfoGo);
        foreach (var later in showLaterObjects) later.SetActive(false);
        scenery.SetActive(!IsOnWayHome);
        BindNotices();
        ButtonEvents.Bind(backBtn, OnClickBackBtn, SoundManger.FX.GUI_Click);

        if (GamePingProxy.IS_ALREADY_PING)
        {
            OnPingFinish();
            return;
        }
        LoadingInfoFacade.instance.OnLoadingStatusChange(LoadingInfoFacade.STATUS_START_PING_SERVER);
        SceneObject.AddComponent<GamePingProxy>().StartPing(OnPingFinish);
    }

    private void BindNotices()
    {
        userAgreementBtn.Clicked += AgreementUI.OpenAgreement;
        privacyClauseBtn.Clicked += AgreementUI.OpenPrivacy;
        ageNoticeBtn.Clicked += () => UIMgr.Instance.OpenUI("AgeNoticeUI");
    }

    private void OnPingFinish()
    {
        LoadingInfoFacade.instance.OnLoadingStatusChange(LoadingInfoFacade.STATUS_START_LOAD_CONFIG);
        configSync.StartSync(OnMetaConfigInitComplete);
    }

    private void OnMetaConfigInitComplete()
    {
        if (IsDestroyed) return;
        // Used until the login has loaded the language that the player has chosen.
        QuillBoxFacade.I18N.SwitchToUsualLanguage();
        LoadingInfoFacade.instance.OnLoadingStatusChange(LoadingInfoFacade.STATUS_START_LOGIN_GC);
        GameVariable.IsAutoSelectTarget = Preferences.GetInt("IsAutoSelectTarget") == 1;

        QBSDK.instance.ManualInit();
        GameLoginLogic.instance.SetLogincFinishCallback(OnLoginCompleteHandler);
        GameSDK.Instance.GreementPrivacy();
        GameLoginLogic.instance.DoLoginLogic();
    }

    private void OnLoginCompleteHandler()
    {
        if (IsDestroyed) return;
        LoadingInfoFacade.instance.OnLoadingStatusChange(LoadingInfoFacade.STATUS_START_LOGIN_AC);
        GamePurchaseFacade.instance.ManualInit();
        QuillBoxFacade.I18N.Follow(Current.Account.language);
        // Only the account says whether the player wants music.
        SoundManger.instance.SwitchBgMusic(SoundManger.BG.Welcome);
        foreach (var later in showLaterObjects) later.SetActive(!IsOnWayHome);
        oldGameNode.SetActive(false);
        RestoreRun();
        ShowAgreement();

        GameStatistics.instance.Login();
        if (ServerDataMgr.Instance.IsFirstLogin) ForgetTipsOfLastStart();
        ServerDataMgr.Instance.SeverLoginReq(LoginCallBack);
    }

    /// <summary>A run that was lost comes back from the copy of the last defence night.</summary>
    private void RestoreRun()
    {
        var vo = VoManger.instance;
        if (vo.gameVo.IsOver && vo.LoadBackUpData(false))
        {
            vo.NewData();
            vo.LoadBackUpData(true);
        }
        if (vo.gameVo.IsOver && !vo.UseBackUpSuccess) return;

        // This button stands in the same row as that of the story mode.
        againBtn.SetActive(true);
        backBtn.SceneObject.Rect.SizeDelta = againBtn.Rect.SizeDelta;
        QBGUIHelper.SetText(
            beginBtn.Find("Text")!, string.Format(QuillBoxFacade.I18N.GetText("Welcome_Continue_Day"), vo.gameVo.DayToGoOn));
        if (vo.mapVo.allBuildingVoList.Find(building => building.isSetAsSafeHouse) is { } home) vo.mapVo.CurrentEnterBuildVo = home;
    }

    /// <summary>Hot fixes may answer true. Then the player needn't accept the agreement.</summary>
    public bool IsCancelAggement() => false;

    private void ShowAgreement()
    {
        // Without a box to tick, nobody could ever begin.
        var canTick = agreementToggle != null && agreementToggle.SceneObject.IsActiveSelf;
        GameVariable.AgreeAgreement = IsCancelAggement() || !canTick || Preferences.GetInt(GlobalConfig.ClauseAgreeNew) == 1;
        if (agreementToggle == null) return;

        agreementToggle.SetSilently(GameVariable.AgreeAgreement);
        agreementToggle.Changed = isOn =>
        {
            ButtonEvents.Play(SoundManger.FX.GUI_Click);
            GameVariable.AgreeAgreement = isOn;
            Preferences.Set(GlobalConfig.ClauseAgreeNew, isOn ? 1 : 0);
            Preferences.Save();
        };
    }

    private static void ForgetTipsOfLastStart()
    {
        foreach (var key in (string[])[GlobalConfig.PreWarTipsKey, GlobalConfig.AutoBuyCard, GlobalConfig.FirstInMod2])
            Preferences.Set(key, 0);
        Preferences.Save();
    }

    private void LoginCallBack()
    {
        if (IsDestroyed) return;
        LoadingInfoFacade.instance.OnLoadingStatusChange(LoadingInfoFacade.STATUS_ALL_FINISH);
        btn_Text.text = QuillBoxFacade.I18N.GetText(CombatMgr.Instance.HightMapIndex == 0 ? "Welcome_NewStory" : "Welcome_Story");
        if (CombatMgr.Instance.HightMapIndex > 0 && !againBtn.IsActiveSelf) PutStoryFirst();
        oldGameNode.SetActive(true);
        if (IsOnWayHome) OnClickGameMode2();
        else if (GlobalConfig.IsStoryMode)
        {
            GlobalConfig.GameMode = GlobalConfig.MODE_SURVIVAL;
            GlobalConfig.JustLost = false;
        }
        else if (GlobalConfig.GoOnFromTitle) beginBtn.GetComponent<WelcomeSceneNewGameBtn>()!.OnClickNewGameBtn();
        GlobalConfig.GoOnFromTitle = false;
    }

    /// <summary>
    /// Makes the story the main button if that is all there is to go on with. N then begins a new game, as it does beside a run.
    /// </summary>
    private void PutStoryFirst()
    {
        var story = backBtn.SceneObject;
        MainButton.Mark(story, isMain: true, otherKey: Key.None);
        MainButton.Mark(beginBtn, isMain: false, otherKey: Key.None);
        story.GetComponent<Shortcut>()!.enabled = true;
        beginBtn.GetComponent<Shortcut>()!.key = Key.N;

        // They change places, and with them their heights and the sizes of their texts.
        var (upper, lower) = (beginBtn.Rect, story.Rect);
        (upper.AnchoredPosition, lower.AnchoredPosition) = (lower.AnchoredPosition, upper.AnchoredPosition);
        (upper.SizeDelta, lower.SizeDelta) = (upper.SizeDelta with { Y = lower.Size.Y }, lower.SizeDelta with { Y = upper.Size.Y });
        var begin = beginBtn.Find("Text")!.GetComponent<Text>()!;
        (begin.size, btn_Text.size) = (btn_Text.size, begin.size);
    }

    private void OnClickBackBtn()
    {
        if (!CheckAgreement()) return;
        OnClickGameMode2();
        ServerDataMgr.Instance.OnRpgStatisticsRequest(EnteredStoryMode, 1);
    }

    /// <summary>Enters the story mode.</summary>
    private void OnClickGameMode2()
    {
        GlobalConfig.GameMode = GlobalConfig.MODE_STORY;
        GuideMgr.Instance.Initialize();
        TaskMgr.Instance.Initialize();
        if (CombatMgr.Instance.HightMapIndex == 0) UIMgr.Instance.Open<OpenningUI>();
        else ShowHome();

        ServerDataMgr.Instance.OnRpgTaskListRequest();
        ActivityMgr.Instance.AskForState();
        Preferences.Set(GlobalConfig.FirstInMod2, 1);
    }

    private void ShowHome()
    {
        title.SetActive(false);
        svrGameNode.SetActive(true);
        if (CombatMgr.Instance.HightMapIndex >= OffersShownFrom && Preferences.GetInt(GlobalConfig.FirstInMod2) == 0)
            UIMgr.Instance.Open<ActivityListUI>().SwitchPage(ActivityListUI.DailyPage);
        else if (GlobalConfig.JustLost)
        {
            GlobalConfig.JustLost = false;
            UIMgr.Instance.Open<FightLostUI>();
        }
    }
}
