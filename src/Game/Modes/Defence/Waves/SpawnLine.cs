namespace KeepTheLamp;

/// <summary>The timetable of one way to the house: groups make a wave, and between two waves there is a pause.</summary>
/// <param name="groups">How many come at once, and how many such groups a wave has.</param>
/// <param name="interval">Seconds between two groups.</param>
/// <param name="pause">Seconds between two waves.</param>
public sealed class SpawnLine(MultiData1 groups, int waves, float interval, float pause)
{
    private int groupsSoFar;
    private float untilGroup;
    private float pausedFor;

    /// <summary>How many waves have come in full.</summary>
    public int Wave { get; private set; }

    public int GroupSize => groups.count;

    public int Total => waves * groups.count * groups.time;

    public bool IsDone => Wave >= waves;

    public bool IsPausing => !IsDone && groupsSoFar >= groups.time;

    /// <summary>Whole seconds; 0 while there is no pause.</summary>
    public int PauseLeft => IsPausing ? Math.Max(0, (int)(pause - pausedFor)) : 0;

    /// <returns>Whether a group is due. The first one is at once.</returns>
    public bool Advance(float seconds)
    {
        if (IsDone) return false;
        if (IsPausing)
        {
            pausedFor += seconds;
            if (pausedFor > pause) (groupsSoFar, pausedFor) = (0, 0);
            return false;
        }

        untilGroup -= seconds;
        if (untilGroup >= 0) return false;
        untilGroup = interval;
        if (++groupsSoFar >= groups.time) Wave++;
        return true;
    }
}
