namespace KeepTheLamp;

/// <summary>
/// The dialog after the hero's death in the survival game: the length of the run, and the choice between reviving him and the title. There
/// the player begins a new run, or goes on from the last defence night.
/// </summary>
public sealed class GameLoseDialog : QBDialogBasic
{
    /// <summary>The number under which the server counts this.</summary>
    private const int LookedAtSharing = 10;

    /// <summary>
    /// The button for a new run works only after this time, since a click that was meant for the fight must not end the run.
    /// </summary>
    private const float RestartAfterSeconds = 0.8f;

    public Text survivalDayTF;
    public Image img_diff;
    public Text rebornBtnDescTF;
    public SceneObject diamondIcon;
    public Text rebornCostTF;
    public Button restartBtn;
    public Text restartTF;
    public SceneObject loseInfo;
    public SceneObject shareInfo;
    public Text shareTF;

    /// <summary>Visible only over the title. In the scene where the hero died, the player has to choose.</summary>
    public SceneObject closeBtn;

    private static bool IsFree => Current.Run.rebornTime == 0 && Current.Run.date.day <= GlobalConfig.FREE_REBORN_DAY_TIME;

    private static int Cost => GameLogicUtils.GetGameRebornDiamondCostNum();

    public override void OnShow()
    {
        var isOnTitle = Scenes.Current == GlobalConfig.SCENE_WELCOME;
        closeBtn.SetActive(isOnTitle);
        if (!isOnTitle) SoundManger.instance.SwitchBgMusic(SoundManger.BG.NONE);
        SoundManger.instance.PlayFX(SoundManger.FX.GUI_PlayerLose);

        var (texts, date, language) = (QuillBoxFacade.I18N, Current.Run.date, Current.Account.language);
        var difficulty = MetaDifficultyConfig.instance.CurSelectDiff == EDifficulty.easy ? "easy" : "hard";
        img_diff.picture = Resources.Load<Picture>($"Img/I18N/{language}/Ui_pic_diff_{difficulty}");
        survivalDayTF.text = SurvivalTime.InFigures(date);
        rebornBtnDescTF.text = texts.GetText(IsFree ? "Dialog_Lose_13" : "Dialog_Lose_14");
        restartTF.text = texts.GetText("GameLoseDialog_Restart");
        if (VoManger.instance.LookIntoBackUp() is { } lastNight) OfferLastNight(lastNight.DayToGoOn, isOnTitle);
        rebornCostTF.text = $"X {Cost}";
        diamondIcon.SetActive(!IsFree);
        shareTF.text =
            string.Format(texts.GetText("ShareMsg_01"), date.day, date.hour, date.min) + "\n" + texts.GetText("ShareMsg_Content");
        ShowBoard(loseInfo);
        restartBtn.interactable = false;
        new TweenSequence(this).Wait(RestartAfterSeconds).Then(() => restartBtn.interactable = true).Unscaled();
    }

    public void OnClickRebornBtn()
    {
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
        if (IsFree) Reborn();
        else if (Current.Account.diamond < Cost)
        {
            PrestigeShopUI.Open(ShopItemType.Diamond);
            GUIFlyMsgManger.SayError("Error_04");
        }
        else QBDialogManger.Instance.Open<DiamondConfirmDialog>(dialog =>
            dialog.OnShow(string.Format(QuillBoxFacade.I18N.GetText("Msg_ConfirmBuy_Reborn"), Cost), BuyReborn));
    }

    public void OnClickRestarBtn()
    {
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.CALL_TO_HANDLE_GAME_OVER);
    }

    public void OnClickSwitchShareInfoBtn()
    {
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
        ShowBoard(shareInfo.IsActiveSelf ? loseInfo : shareInfo);
        if (shareInfo.IsActiveSelf)
            ServerDataMgr.Instance.OnRpgStatisticsRequest(LookedAtSharing, 1, Tools.Instance.GetCurrentSurviveDay());
    }

    /// <summary>Copies the result to the clipboard, which is how it is shared on a desktop.</summary>
    public void OnClickShareBtn()
    {
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
        Clipboard.Text = shareTF.text;
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.CALL_TO_HANDLE_SHARD_SUCCEED);
    }

    private void OfferLastNight(int day, bool isOnTitle)
    {
        var texts = QuillBoxFacade.I18N;
        var offer = texts.GetText(isOnTitle ? "GameLoseDialog_LastNightHere" : "GameLoseDialog_LastNight");
        rebornBtnDescTF.text += "\n" + string.Format(offer, day);
        restartTF.text = string.Format(texts.GetText(isOnTitle ? "GameLoseDialog_BackToDay" : "SettingDialog_Home"), day);
    }

    private void ShowBoard(SceneObject board)
    {
        loseInfo.SetActive(board == loseInfo);
        shareInfo.SetActive(board == shareInfo);
        HudMotion.Pop(board.Transform);
    }

    private void BuyReborn()
    {
        NetworkServerVerify.instance.OnReborn(Cost, () =>
        {
            Current.Account.SubDiamond(Cost);
            Reborn();
        });
        GameStatistics.instance.CustomEvent("Reborn", ("Day", $"{Current.Run.date.day}"));
    }

    private void Reborn()
    {
        if (!GlobalConfig.IsAtAirport)
            GiftPackMgr.Instance.TriggerGiftPackCheck(GiftPackTriggerInfo.TriggerType.ReviveAfterDay);
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.CALL_TO_HANDLE_REBORN_IN_SAFE_HOUSE);
        Close();
    }
}
