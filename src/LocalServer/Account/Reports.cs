using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>What a real server would count and read. Here it is only acknowledged: nothing leaves or is gathered on this machine.</summary>
internal sealed class Reports : Topic
{
    [Answers(GameConst.RpgStatisticsRequest)]
    private RpgStatisticsResponse Count(RpgStatisticsRequest request) => new() { Id = request.Id };

    [Answers(GameConst.ErrorStackTraceRequest)]
    private ErrorStackTraceResponse Note(ErrorStackTraceRequest _) => new();
}
