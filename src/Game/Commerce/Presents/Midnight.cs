namespace KeepTheLamp;

/// <summary>Begins a new day at midnight while the game runs, so that the player gets the presents of that day.</summary>
internal sealed class Midnight
{
    /// <summary>The dates that the clock has shown. However the clock is set, no date begins twice, and the earliest not at all.</summary>
    private readonly SortedSet<DateOnly> seen = [];

    /// <summary>To be called every frame.</summary>
    public void Update()
    {
        var date = DateOnly.FromDateTime(Clock.LocalNow);
        var isNew = seen.Add(date) && date > seen.Min;

        // The login itself gives the presents of its day.
        if (isNew && VoManger.instance.isAlreadyLogin) Begin();
    }

    /// <summary>Asks the server for the new day, which counts it by this request.</summary>
    private static void Begin()
    {
        var account = Current.Account;
        account.checkInDays++;
        account.isGainShareRewardToday = account.isGainVideoRewardToday = false;
        Activities.OfThisMode.AskForState();
        ICards cards = GlobalConfig.IsStoryMode ? MYCardMgr.Instance : AdventureVIPMgr.Instance;
        cards.AskForTimes();
    }
}
