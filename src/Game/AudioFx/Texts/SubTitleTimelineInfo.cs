namespace KeepTheLamp;

/// <summary>One line under a film, and when it is to be read.</summary>
[Record]
public sealed class SubTitleTimelineInfo
{
    /// <summary>In seconds since the film began.</summary>
    public float startTime;
    public float endTime;

    /// <summary>The text in the player's language.</summary>
    public string msgKey = "";

    public bool IsShownAt(float time) => startTime <= time && time <= endTime;
}
