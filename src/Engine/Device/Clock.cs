namespace KeepTheLamp.Engine;

/// <summary>The time of day on this machine. Tests set their own <see cref="Source"/>. Game time is in <c>Time</c>.</summary>
public static class Clock
{
    public static TimeProvider Source { get; set; } = TimeProvider.System;

    public static DateTime UtcNow => Source.GetUtcNow().UtcDateTime;

    public static DateTime LocalNow => Source.GetLocalNow().DateTime;
}
