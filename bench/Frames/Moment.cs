using System.Diagnostics;
using System.Runtime;

namespace KeepTheLamp.Bench;

/// <summary>What several clocks say, in milliseconds.</summary>
/// <param name="Processor">The processor's time for this thread: it runs only while the thread does.</param>
internal readonly record struct Moment(double Wall, double Processor, double Compiling, double Collecting)
{
    public static Moment Now => new(
        Stopwatch.GetElapsedTime(0).TotalMilliseconds, ThreadClock.Milliseconds,
        JitInfo.GetCompilationTime(currentThread: true).TotalMilliseconds, GC.GetTotalPauseDuration().TotalMilliseconds);
}
