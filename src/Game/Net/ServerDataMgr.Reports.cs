using Pb;

namespace KeepTheLamp;

// Errors and statistics that the game reports to its server.
public sealed partial class ServerDataMgr
{
    /// <summary>Tells the server of an error in the log. A report that can't be delivered is dropped.</summary>
    public void OnErrorStackTraceRequest(string error)
    {
        if (!Util.NetAvailable) return;

        Ask(GameConst.ErrorStackTraceRequest, new ErrorStackTraceRequest { Error = error },
            ErrorStackTraceResponse.Parser, showLoading: false);
    }

    /// <summary>Counts something that players do.</summary>
    /// <param name="point">The server's number for what is counted.</param>
    public void OnRpgStatisticsRequest(int point, int count, string param1 = "", string param2 = "", string param3 = "") => Ask(
        GameConst.RpgStatisticsRequest,
        new RpgStatisticsRequest
        {
            ChannelID = SDKDataMgr.Instance.RealChannelId, Id = point, Count = count, Param1 = param1, Param2 = param2, Param3 = param3,
        },
        RpgStatisticsResponse.Parser, showLoading: false);
}
