namespace KeepTheLamp;

/// <summary>The timetable of one line of zombies: several groups make a wave, and between two waves there is a pause.</summary>
/// <param name="groups">The zombies of a group, and the groups of a wave.</param>
/// <param name="interval">Seconds between two groups.</param>
/// <param name="pause">Seconds of pause after a wave. The interval of a group follows them.</param>
public sealed class SpawnLine(MultiData1 groups, int waves, float interval, float pause)
{
    private int groupsSoFar;
    private float untilGroup;
    private float pausedFor;

    /// <summary>How many waves have come completely.</summary>
    public int Wave { get; private set; }

    /// <summary>The same with the one that is just coming.</summary>
    public int WavesBegun => groupsSoFar > 0 && groupsSoFar < groups.time ? Wave + 1 : Wave;

    public int GroupSize => groups.count;

    public int Total => waves * groups.count * groups.time;

    public bool IsDone => Wave >= waves;

    public bool IsPausing => !IsDone && groupsSoFar >= groups.time;

    /// <summary>The rest of the pause in whole seconds; 0 during a wave.</summary>
    public int PauseLeft => IsPausing ? Math.Max(0, (int)(pause - pausedFor)) : 0;

    /// <returns>Whether the next group has to come now. The first one comes at once.</returns>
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
