/*
 * Fills one row of the ranking, with a bar that compares its time with the longest.
 */
namespace KeepTheLamp;

public sealed class LeaderboardCellRender : Component
{
    public RankPlace place;
    public Text nameTF;
    public Text timeTF;
    public Image timeBar;

    /// <param name="seconds">Of the game clock.</param>
    public static string TimeText(int seconds)
    {
        // Whole units only, the rest of the seconds is dropped: 93784 gives 1 day, 2 hours and 3
        // minutes.
        var time = TimeSpan.FromSeconds(seconds);
        return string.Format(QuillBoxFacade.I18N.GetText("Leaderboard_03"), time.Days, time.Hours, time.Minutes);
    }

    /// <param name="longest">The time of the first entry, in seconds.</param>
    public void Refresh(RankVo data, int index, int longest)
    {
        place.Show(index);
        nameTF.text = data.name != "" ? data.name : QuillBoxFacade.I18N.GetText("Leaderboard_DefaultName");
        timeTF.text = TimeText(data.time);
        // At least 1, so that a longest time of 0 doesn't divide by zero. 1800 of 7200 fills a
        // quarter.
        timeBar.fillAmount = (float)data.time / Math.Max(1, longest);
    }
}
