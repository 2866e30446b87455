namespace KeepTheLamp;

/// <summary>Asks the player once to rate the game, if it came from a store with ratings.</summary>
public static class BigMapAskForVotePopHelper
{
    public static string Store => ChannelConfig.Instance.GetChannelInfo(SDKDataMgr.Instance.RealChannelId).name;

    public static void TryToPopAskForVoteDialog()
    {
        var saved = VoManger.instance;
        if (Store is not ("zorvix" or "quml" or "ios") || saved.gameVo.date.day < GlobalConfig.ASK_VOTE_DIALOG_POP_DAY || saved.appVo.isAlreadyAskForVote) return;

        saved.appVo.isAlreadyAskForVote = true;
        QBDialogManger.Instance.Open<AskVoteDialog>();
    }
}
