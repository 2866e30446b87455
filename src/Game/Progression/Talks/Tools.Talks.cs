namespace KeepTheLamp;

// Opens talks.
public sealed partial class Tools
{
    /// <summary>Begins a talk, or lets it wait until the present one is over.</summary>
    /// <param name="guideID">The step of the defence guide that ends with this talk.</param>
    /// <param name="forceOpen">Shows the talk even in later cities, where it usually no longer comes.</param>
    public void OpenGameTalkDialog(string talkID, bool isRunFinishAction = false, short guideID = 0, bool forceOpen = false)
    {
        if (MetaDialogueConfig.instance.GetMetaDialogueByID(talkID) is not { } talk) return;
        if (!forceOpen && !talk.IsToldHere) return;

        QBDialogManger.Instance.Open<GameTalkDialog>(dialog => dialog.OnShow(talk, isRunFinishAction, guideID));
    }

    /// <summary>Opens a talk and writes it into the radio log.</summary>
    public void HoldTalk(string talkID, bool isRunFinishAction = false, bool forceOpen = false)
    {
        Current.Run.TryToAddHistory(talkID, TalkHistoryVo.TYPE_DIALOGUE);
        OpenGameTalkDialog(talkID, isRunFinishAction, guideID: 0, forceOpen);
    }
}
