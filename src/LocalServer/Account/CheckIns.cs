using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>On how many days the player has looked in, and which of the day's presents are gone.</summary>
internal sealed class CheckIns : Topic
{
    private const int Blueprint = 1;

    public int count;
    public int lastDay;
    public int videoDay;
    public int shareDay;
    public bool hadBlueprint;

    internal bool HadVideoToday => videoDay == Today;

    internal bool HadShareToday => shareDay == Today;

    internal void CountToday()
    {
        if (lastDay == Today) return;

        lastDay = Today;
        count++;
    }

    [Answers(GameConst.DailyRequest)]
    private DailyResponse Take(DailyRequest request)
    {
        if (request.DailyType == Blueprint)
        {
            if (hadBlueprint || count < AppVo.DaysForBlueprint) throw new Refusal(ServerError.NothingToCollect);
            hadBlueprint = true;
        }
        else
        {
            if (HadVideoToday) throw new Refusal(ServerError.CollectedToday);
            videoDay = Today;
        }
        return new DailyResponse();
    }

    [Answers(GameConst.GameShareBoxRequest)]
    private GameShareBoxResponse Share(GameShareBoxRequest _)
    {
        if (HadShareToday) throw new Refusal(ServerError.CollectedToday);

        shareDay = Today;
        return new GameShareBoxResponse();
    }
}
