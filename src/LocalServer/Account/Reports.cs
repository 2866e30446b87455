using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>What a real server would count and read. Here it is only acknowledged: nothing leaves or is gathered on this machine.</summary>
internal sealed class Reports : Topic
{
    [Answers(GameConst.RpgStatisticsRequest)]
    private RpgStatisticsResponse Count(RpgStatisticsRequest request) => new() { Id = request.Id };

    [Answers(GameConst.ErrorStackTraceRequest)]
    private ErrorStackTraceResponse Note(ErrorStackTraceRequest _) => new();

    /// <summary>Tasks advance by what the server sees itself, not by what it is told.</summary>
    [Answers(GameConst.RpgUpdateTaskRequest)]
    private RpgUpdateTaskResponse NoteProgress(RpgUpdateTaskRequest _) => new();

    /// <summary>The story mode has no rankings.</summary>
    [Answers(GameConst.RpgRankListRequest)]
    private RpgRankListResponse ListNobody(RpgRankListRequest request) => new() { RankType = request.RankType };
}
