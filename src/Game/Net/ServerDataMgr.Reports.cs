using Pb;

namespace KeepTheLamp;

public sealed partial class ServerDataMgr
{
    /// <summary>Tells the server of an error in the log. A report that can't be delivered is dropped.</summary>
    public void OnErrorStackTraceRequest(string error) =>
        Ask(GameConst.ErrorStackTraceRequest, new ErrorStackTraceRequest { Error = error }, ErrorStackTraceResponse.Parser, showLoading: false);

    /// <summary>Counts something that players do.</summary>
    public void OnRpgStatisticsRequest(int point, int count) => Ask(
        GameConst.RpgStatisticsRequest, new RpgStatisticsRequest { Id = point, Count = count }, RpgStatisticsResponse.Parser, showLoading: false);
}
