using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>
/// Answers the reports that a real server would collect, such as statistics. Here they are neither kept nor sent anywhere.
/// </summary>
internal sealed class Reports : Topic
{
    [Answers(GameConst.RpgStatisticsRequest)]
    private RpgStatisticsResponse Count(RpgStatisticsRequest request) => new() { Id = request.Id };

    [Answers(GameConst.ErrorStackTraceRequest)]
    private ErrorStackTraceResponse Note(ErrorStackTraceRequest _) => new();

    /// <summary>Ignored: tasks advance by what the server sees itself, not by what the game reports.</summary>
    [Answers(GameConst.RpgUpdateTaskRequest)]
    private RpgUpdateTaskResponse NoteProgress(RpgUpdateTaskRequest _) => new();

    /// <summary>The story mode has no rankings.</summary>
    [Answers(GameConst.RpgRankListRequest)]
    private RpgRankListResponse ListNobody(RpgRankListRequest request) => new() { RankType = request.RankType };
}
