/*
 * Lets the player change settings, save, and go back to the title. OnShow decides from the game
 * mode, the scene and the SDK's data what is visible, then draws the toggles and fits the window,
 * which comes last because the height depends on what is visible. A toggle changes the stored
 * value first and is then redrawn from it. The way home has three branches: outside the story mode
 * it asks and saves, in a story fight it asks and breaks the fight off, and elsewhere in the story
 * it leaves at once.
 */
namespace KeepTheLamp;

/// <summary>The settings: music, sounds, automatic aiming, gift codes, saving, and the way back to the title.</summary>
public sealed class SettingDialog : QBDialogBasic
{
    public VerticalLayout rows;
    public Button saveBtn;
    public Button homeBtn;
    public Text homeTF;
    public SceneObject authenticBtn;
    public SceneObject cdKeyBtn;
    public QBToggleBtn soundBtn;
    public QBToggleBtn fxBtn;
    public Text versionTF;
    public Text idTF;
    public SceneObject mailTF;
    public SceneObject AutoAttack;
    public QBToggleBtn aimBtn;

    private static bool IsInStoryFight => GlobalConfig.IsStoryMode && SceneMgr.Instance.IsCombateScene();

    public override void OnShow()
    {
        authenticBtn.SetActive(GameVariable.IsShowAuthenBtn);
        cdKeyBtn.SetActive(SDKDataMgr.Instance.IsShowCdKey);
        var isOnTitle = GlobalConfig.IsSurvival && Scenes.Current == GlobalConfig.SCENE_WELCOME;
        saveBtn.SceneObject.SetActive(GlobalConfig.IsSurvival && !isOnTitle);
        // OnClickSaveBtn disables the button after a save, so it has to be enabled again at each
        // showing.
        saveBtn.interactable = true;
        // Both reasons to hide the button need survival: being on the title, or being in the final
        // fight. In the story mode it therefore shows everywhere.
        homeBtn.SceneObject.SetActive(!isOnTitle && !(GlobalConfig.IsSurvival && VoManger.instance.blackBoard.isDuringFinalFight));
        homeTF.text = QuillBoxFacade.I18N.GetText(IsInStoryFight ? "SettingDialog_LeaveFight" : "SettingDialog_Home");
        // The line that says where to report faults
        mailTF.SetActive(SDKDataMgr.Instance.isShowQQ);
        AutoAttack.SetActive(GlobalConfig.IsStoryMode);
        versionTF.text = $"{App.Version}({GlobalConfig.CHANNEL_NAME})";
        idTF.text = "ID: " + Current.Account.playerDisplayID;
        RefreshToggleBtn();
        FitToRows();
    }

    public void OnClickGoHomeBtn()
    {
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
        if (!GlobalConfig.IsStoryMode)
        {
            var question = QuillBoxFacade.I18N.GetText("Msg_Confrim_GoWelcome");
            QBDialogManger.Instance.Open<CommonMsgDialog>(dialog => dialog.OnShow(question, SaveAndLeave));
        }
        else if (IsInStoryFight)
        {
            Close();
            UIMgr.Instance.OpenTips(AskToLeaveFight(), LeaveFight);
        }
        else
        {
            // The mode has to change before the scene loads. In story mode with a won place, the
            // title would open the story's home instead.
            GlobalConfig.GameMode = GlobalConfig.MODE_SURVIVAL;
            SceneMgr.Instance.ChangeOldScene(GlobalConfig.SCENE_WELCOME);
        }
    }

    public void OnClickSaveBtn()
    {
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
        saveBtn.interactable = false;
        VoManger.instance.Save();
        GUIFlyMsgManger.Say("FlyMsg_06");
    }

    public void OnClickSoundBtn()
    {
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
        Current.Account.isPlaySound = !Current.Account.isPlaySound;
        SoundManger.instance.OnSoundSettingChange();
        // The flag is flipped already, so the message names the new state: switching music on says
        // FlyMsg_07.
        GUIFlyMsgManger.Say(Current.Account.isPlaySound ? "FlyMsg_07" : "FlyMsg_08");
        RefreshToggleBtn();
    }

    public void OnClickFxBtn()
    {
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
        Current.Account.isPlayFX = !Current.Account.isPlayFX;
        GUIFlyMsgManger.Say(Current.Account.isPlayFX ? "FlyMsg_09" : "FlyMsg_10");
        RefreshToggleBtn();
    }

    public void OnClickAimBtn()
    {
        AutoAttackBtn.SwitchAim();
        RefreshToggleBtn();
    }

    public void OnClickExchangeBtn()
    {
        QBDialogManger.Instance.Open<CDKeyDialog>();
        Close();
    }

    public void OnClickAuthenticaBtn() => UIMgr.Instance.Open<AuthenticationUI>();

    private static string AskToLeaveFight()
    {
        var question = QuillBoxFacade.I18N.GetText("SettingDialog_AskToLeaveFight");
        // The costs are named only while the fight is undecided; a finished one gets the bare
        // question, and its place isn't looked up.
        if (CombatMgr.Instance.IsFinish) return question;

        var place = CombatMgr.Instance.GetCurrentCheckPointInfo()!;
        return question + "\n" + string.Format(QuillBoxFacade.I18N.GetText("SettingDialog_LeavingCosts"), place.expend, place.DefeatGold);
    }

    private static void LeaveFight()
    {
        // Unlike the other way out of the story, this keeps the story mode, so the welcome scene
        // leads to the story's home if HightMapIndex is above 0, and otherwise falls back to
        // survival.
        CombatMgr.Instance.BreakOff();
        SceneMgr.Instance.ChangeScene(GlobalConfig.SCENE_WELCOME);
    }

    private static void SaveAndLeave()
    {
        VoManger.instance.Save();
        SceneMgr.Instance.ChangeOldScene(GlobalConfig.SCENE_WELCOME);
    }

    /// <summary>The window is as high as the rows that have something to show.</summary>
    private void FitToRows()
    {
        // Hides a row when all its buttons are hidden. This looks at each button's own flag, so a
        // row hidden earlier can come back, and it must happen before the height is measured.
        foreach (var row in new[] { saveBtn.SceneObject.Parent!, cdKeyBtn.Parent! })
            row.SetActive(row.Children.Any(button => button.IsActiveSelf));
        var room = rows.SceneObject.Rect.Size;
        // Adds just the difference between the wanted and the present height: rows that need 500
        // in a room of 420 make the window 80 higher, and rows that need 400 make it 20 lower.
        SceneObject.Rect.Size += new Vector2(0, rows.PreferredHeight(room.X) - room.Y);
    }

    private void RefreshToggleBtn()
    {
        Show(soundBtn, Current.Account.isPlaySound);
        Show(fxBtn, Current.Account.isPlayFX);
        Show(aimBtn, GameVariable.IsAutoSelectTarget);

        static void Show(QBToggleBtn button, bool isOn) => button.toggleType = isOn ? QBToggleBtn.TYPE.ON : QBToggleBtn.TYPE.OFF;
    }
}
