namespace KeepTheLamp;

/// <summary>A line of the radio log. A tap shows the find, or plays the talk, again.</summary>
public sealed class MissionHistoryCellRender : Component
{
    public Image icon;
    public Text timeTF;
    public Text summaryTF;

    private TalkHistoryVo entry;

    private bool IsFind => entry.type == TalkHistoryVo.TYPE_MISSION_ITEM;

    public void Refresh(TalkHistoryVo vo)
    {
        entry = vo;
        if (IsFind) icon.picture = MissionItemInfoDialog.PictureOf(vo.metaID);
        else if (MetaDialogueConfig.instance.GetMetaDialogueByID(vo.metaID) is { } talk) icon.picture = FaceOf(talk);

        var then = new GameDateTime { secondFromStart = vo.time };
        then.Recalculate();
        var day = GameDateTime.NumberOf(then.day);
        timeTF.text = string.Format(QuillBoxFacade.I18N.GetText("Dialog_MissionHistory_02"), day, then.hour, then.min);
        summaryTF.text = QuillBoxFacade.I18N.GetText(vo.metaID + "_Summary");
    }

    public void OnClickCellRender()
    {
        if (IsFind) QBDialogManger.Instance.PopDialog(DialogConfig.MissionItemInfoDialog, entry.metaID, false);
        else Tools.Instance.OpenGameTalkDialog(entry.metaID);
    }

    /// <summary>The face of the person who talked; the hero's own one when he talked to himself.</summary>
    private static Picture? FaceOf(MetaDialogue talk) =>
        TalkView.Portrait(talk.rightAvatarIcon != "" ? talk.rightAvatarIcon : $"Player{Current.Run.playerCharacterType}");
}
