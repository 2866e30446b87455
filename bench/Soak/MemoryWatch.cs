using System.Runtime.InteropServices;

namespace KeepTheLamp.Bench.Soak;

/// <summary>Reads the memory at the title, after a full collection.</summary>
internal sealed class MemoryWatch
{
    private const double Megabyte = 1 << 20;

    /// <summary>In megabytes an hour. What is seen for the first time is kept, so it is never quite nothing.</summary>
    private const double MostGrowthOfHeap = 2, MostGrowthOfProcess = 20;

    private readonly List<(double Hour, double Heap, double Process)> readings = [];

    public bool Grows => Growth(reading => reading.Heap) > MostGrowthOfHeap || Growth(reading => reading.Process) > MostGrowthOfProcess;

    public void Read(double hour)
    {
        GC.Collect();
        GC.WaitForPendingFinalizers();
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        if (OperatingSystem.IsLinux()) malloc_trim(0);

        var (heap, process) = (GC.GetTotalMemory(forceFullCollection: false) / Megabyte, Environment.WorkingSet / Megabyte);
        var objects = Scenes.Roots.Sum(root => root.GetComponentsBelow<Transform>(inactiveToo: true).Count);
        readings.Add((hour, heap, process));
        Console.WriteLine($"After {hour:0.0} hours on end: heap {heap:0.0} MB, process {process:0} MB, "
            + $"atlas {Screen.AtlasBytes / Megabyte:0} MB, {objects} objects");
    }

    public override string ToString() => readings.Count < 2
        ? "too short to judge the memory"
        : $"memory {(Grows ? "GROWS" : "is steady")} (heap {Growth(reading => reading.Heap):+0.0;-0.0} MB an hour, "
            + $"process {Growth(reading => reading.Process):+0;-0})";

    /// <summary>Hands what has been freed outside the heap back to the system.</summary>
    [DllImport("libc")]
    private static extern int malloc_trim(nuint keep);

    /// <summary>The slope of the straight line that fits the readings best.</summary>
    private double Growth(Func<(double Hour, double Heap, double Process), double> figure)
    {
        if (readings.Count < 2) return 0;
        var middle = readings.Average(reading => reading.Hour);
        return readings.Sum(reading => (reading.Hour - middle) * figure(reading)) / readings.Sum(reading => Math.Pow(reading.Hour - middle, 2));
    }
}
