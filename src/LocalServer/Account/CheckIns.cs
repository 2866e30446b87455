namespace KeepTheLamp.LocalServer;

/// <summary>On how many days the player has looked in, and which of the day's presents are gone.</summary>
internal sealed class CheckIns : Topic
{
    public int count;
    public int lastDay;
    public int videoDay;
    public int shareDay;
    public bool hadBlueprint;

    internal bool HadVideoToday => videoDay == Today.Stamp;

    internal bool HadShareToday => shareDay == Today.Stamp;

    internal void CountToday()
    {
        if (lastDay == Today.Stamp) return;

        lastDay = Today.Stamp;
        count++;
    }
}
