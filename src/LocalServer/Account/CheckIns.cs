using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>The presents for coming every day: on how many days the player has come, and which presents of today have been taken.</summary>
internal sealed class CheckIns : Topic
{
    // The number of the blueprint in a request. Any other means the present for watching a video.
    private const int Blueprint = 1;
    private const int ShopVideosADay = 5;

    public int count;
    public int lastDay;
    public int videoDay;
    public int shareDay;
    public bool hadBlueprint;
    public int shopVideoDay;
    public int shopVideos;

    internal bool HadVideoToday => videoDay == Today;

    internal bool HadShareToday => shareDay == Today;

    internal void CountToday()
    {
        if (lastDay == Today) return;

        lastDay = Today;
        count++;
        The<Tickets>().CountDay();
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

    /// <summary>The game adds the coins itself.</summary>
    [Answers(GameConst.GameAdItemRequest)]
    private GameAdItemResponse CountShopVideo(GameAdItemRequest _)
    {
        if (shopVideoDay != Today) (shopVideoDay, shopVideos) = (Today, 0);
        if (shopVideos >= ShopVideosADay) throw new Refusal(ServerError.DailyLimit);

        shopVideos++;
        return new GameAdItemResponse();
    }
}
