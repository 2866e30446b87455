namespace KeepTheLamp;

public sealed partial class Tools
{
    /// <summary>While another talk is going on, this one waits its turn.</summary>
    /// <param name="guideID">The step of the defence guide that ends with it.</param>
    /// <param name="forceOpen">Also in a city in which it is no longer told.</param>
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
