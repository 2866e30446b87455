using Pb;

namespace KeepTheLamp;

/// <summary>Sends the time of a won run to the rankings.</summary>
public static class NetworkGameLeaderBoardLogic
{
    /// <summary>Only runs on the hard difficulty count.</summary>
    public static void SendFinishTimeToLeaderboard(GameDateTime time)
    {
        if (MetaDifficultyConfig.instance.CurSelectDiff == EDifficulty.easy) return;

        var account = Current.Account;
        var request = new UploadRankRequest
        {
            Platform = GlobalConfig.DEVICE_PLATFORM,
            Uuid = account.playerID,
            Name = account.playerNickName,
            Time = time.secondFromStart,
        };
        new GameHttpRequestProxy().SendRequest(
            GameConst.UploadRankRequest, request, UploadRankResponse.Parser,
            answer => Log.Info("[NETWORK] Upload to Leaderboard succeed , PlayerID is : " + answer.Uuid),
            () => Log.Info("[NETWORK] Sned to leaderboard on error"));
    }
}
