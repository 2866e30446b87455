using System.Runtime.CompilerServices;

namespace KeepTheLamp.Bench.Soak;

/// <summary>
/// Memory is steady if the atlas keeps its budget in every picture, and neither the heap nor the process grows from one
/// visit of the title to the next. It also names what is left over of old scenes there, which is where to look for a leak.
/// </summary>
internal sealed class MemoryWatch
{
    private const double Megabyte = 1 << 20;

    /// <summary>How fast memory may grow, in megabytes an hour. It always grows a little: new pictures are kept.</summary>
    private const double MostGrowthOfHeap = 2, MostGrowthOfProcess = 20;

    /// <summary>The first hours keep many new pictures, and would look like a leak.</summary>
    private const int HoursToTellGrowth = 4;

    private readonly List<Reading> readings = [];
    private readonly ConditionalWeakTable<SceneObject, string> seenIn = [];
    private long largestAtlas, largestProcess;
    private int mostLeftOver;

    public bool Fails => largestAtlas > Screen.AtlasBudget
        || (CanTellGrowth && (HeapGrowth > MostGrowthOfHeap || ProcessGrowth > MostGrowthOfProcess));

    private bool CanTellGrowth => readings.Count > 0 && readings[^1].Hour >= HoursToTellGrowth;

    private double HeapGrowth => Growth(reading => reading.Heap);

    private double ProcessGrowth => Growth(reading => reading.Process);

    public void AfterPicture()
    {
        largestAtlas = Math.Max(largestAtlas, Screen.AtlasBytes);
        largestProcess = Math.Max(largestProcess, Environment.WorkingSet);
        if (Scenes.Current == GlobalConfig.SCENE_WELCOME) return;
        foreach (var root in Scenes.Roots) seenIn.TryAdd(root, Scenes.Current);
    }

    /// <summary>Takes a reading at the title.</summary>
    public void Read(double hour)
    {
        GC.Collect();
        GC.WaitForPendingFinalizers();
        Resources.UnloadUnused();
        var now = new Reading(hour, GC.GetTotalMemory(false) / Megabyte, Environment.WorkingSet / Megabyte);
        var leftOver = seenIn.Where(seen => seen.Key.IsDestroyed).Select(seen => $"{seen.Value}/{seen.Key.Name}").ToList();
        readings.Add(now);
        mostLeftOver = Math.Max(mostLeftOver, leftOver.Count);
        Console.WriteLine($"After {hour:0.0} hours on end: heap {now.Heap:0.0} MB, process {now.Process:0} MB, "
            + $"{leftOver.Count} left over {string.Join(' ', leftOver.Distinct())}");
    }

    public override string ToString() => $"memory {(Fails ? "FAILS" : "holds")} ("
        + (!CanTellGrowth ? "too short to tell growth" : $"heap {HeapGrowth:+0.0;-0.0} MB an hour, "
        + $"process {ProcessGrowth:+0;-0}")
        + $"; at most: atlas {largestAtlas / Megabyte:0} MB, process {largestProcess / Megabyte:0} MB, {mostLeftOver} objects left over)";

    /// <summary>The slope of the straight line that fits all readings best.</summary>
    private double Growth(Func<Reading, double> figure)
    {
        var middle = readings.Average(reading => reading.Hour);
        return readings.Sum(reading => (reading.Hour - middle) * figure(reading))
            / readings.Sum(reading => Math.Pow(reading.Hour - middle, 2));
    }

    private readonly record struct Reading(double Hour, double Heap, double Process);
}
