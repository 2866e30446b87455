namespace KeepTheLamp;

/// <summary>Whoever plays on past midnight has looked in on the new day too, and finds its presents.</summary>
internal sealed class Midnight
{
    private DateOnly today;

    /// <summary>To be called every frame.</summary>
    public void Update()
    {
        var date = DateOnly.FromDateTime(Clock.LocalNow);
        if (VoManger.instance.isAlreadyLogin && date > today) Begin();
        if (!VoManger.instance.isAlreadyLogin || date > today) today = date;
    }

    /// <summary>The server counts the day when it hears from the player.</summary>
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
