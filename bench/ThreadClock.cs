using System.Diagnostics;
using System.Runtime.InteropServices;

namespace KeepTheLamp.Bench;

/// <summary>A clock that runs only while this thread does, so a busy machine adds no waiting to a figure.</summary>
internal static class ThreadClock
{
    private const int OnLinux = 3, OnMac = 16;

    /// <summary>Windows counts a thread's time too coarsely for a frame, so there it is the clock on the wall.</summary>
    public static double Milliseconds
    {
        get
        {
            if (OperatingSystem.IsWindows()) return Stopwatch.GetElapsedTime(0).TotalMilliseconds;
            if (clock_gettime(OperatingSystem.IsMacOS() ? OnMac : OnLinux, out var time) != 0)
                throw new InvalidOperationException("This system has no clock for a thread.");
            return time.Seconds * 1e3 + time.Nanoseconds / 1e6;
        }
    }

    [DllImport("libc")]
    private static extern int clock_gettime(int clock, out Reading time);

    private readonly record struct Reading(long Seconds, long Nanoseconds);
}
