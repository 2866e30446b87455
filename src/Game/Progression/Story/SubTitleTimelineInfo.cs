namespace KeepTheLamp;

/// <summary>One line under a film, and when it is to be read, in seconds since the film began.</summary>
public sealed record SubTitleTimelineInfo(float startTime, float endTime, string msgKey)
{
    public bool IsShownAt(double time) => startTime <= time && time <= endTime;
}
