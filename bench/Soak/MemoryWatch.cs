using System.Runtime.InteropServices;

namespace KeepTheLamp.Bench.Soak;

/// <summary>Reads the memory at the title, after a full collection.</summary>
internal sealed class MemoryWatch
{
    private const double Megabyte = 1 << 20;

    /// <summary>In megabytes an hour. What is seen for the first time is kept, so it is never quite nothing.</summary>
    private const double MostGrowthOfHeap = 2, MostGrowthOfProcess = 20;

    /// <summary>In megabytes. Three albums: the UI's, and two while the camera zooms.</summary>
    private const double LargestAtlas = 384;

    private const int FewestReadings = 6;

    private readonly List<Reading> readings = [];
    private double largestAtlas;

    public bool Grows => readings.Count >= FewestReadings
        && (HeapGrowth > MostGrowthOfHeap || ProcessGrowth > MostGrowthOfProcess || largestAtlas > LargestAtlas);

    private double HeapGrowth => Growth(reading => reading.Heap);

    /// <summary>Whether the atlas lies in the process depends on the graphics card. A leak shows with it and without it.</summary>
    private double ProcessGrowth => Math.Min(Growth(reading => reading.Process), Growth(reading => reading.Process - reading.Atlas));

    /// <summary>In a scene that has been drawn for a second on end: elsewhere it holds the zooms of frames that lie minutes apart.</summary>
    public void ReadAtlas() => largestAtlas = Math.Max(largestAtlas, Screen.AtlasBytes / Megabyte);

    public void Read(double hour)
    {
        GC.Collect();
        GC.WaitForPendingFinalizers();
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        if (OperatingSystem.IsLinux()) malloc_trim(0);

        var now = new Reading(hour, GC.GetTotalMemory(false) / Megabyte, Environment.WorkingSet / Megabyte, Screen.AtlasBytes / Megabyte);
        var objects = Scenes.Roots.Sum(root => root.GetComponentsBelow<Transform>(inactiveToo: true).Count);
        readings.Add(now);
        Console.WriteLine(
            $"After {hour:0.0} hours on end: heap {now.Heap:0.0} MB, process {now.Process:0} MB, atlas {now.Atlas:0} MB, {objects} objects");
    }

    public override string ToString() => readings.Count < FewestReadings
        ? "too short to judge the memory"
        : $"memory {(Grows ? "GROWS" : "is steady")} (heap {HeapGrowth:+0.0;-0.0} MB an hour, process {ProcessGrowth:+0;-0}, "
            + $"atlas in a scene at most {largestAtlas:0} MB)";

    /// <summary>Hands what has been freed outside the heap back to the system.</summary>
    [DllImport("libc")]
    private static extern int malloc_trim(nuint keep);

    /// <summary>The slope of the straight line that fits the readings best. In the first third too much is new.</summary>
    private double Growth(Func<Reading, double> figure)
    {
        var later = readings[(readings.Count / 3)..];
        var middle = later.Average(reading => reading.Hour);
        return later.Sum(reading => (reading.Hour - middle) * figure(reading)) / later.Sum(reading => Math.Pow(reading.Hour - middle, 2));
    }

    private readonly record struct Reading(double Hour, double Heap, double Process, double Atlas);
}
