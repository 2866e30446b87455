namespace KeepTheLamp;

/// <summary>Begins a new day at midnight while the game runs, so that the player gets the presents of that day.</summary>
internal sealed class Midnight
{
    private DateOnly today;

    /// <summary>To be called every frame.</summary>
    public void Update()
    {
        var date = DateOnly.FromDateTime(Clock.LocalNow);
        var isLoggedIn = VoManger.instance.isAlreadyLogin;
        if (isLoggedIn && date <= today) return;

        today = date;
        // The login itself gives the presents of its day.
        if (isLoggedIn) Begin();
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
