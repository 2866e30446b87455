using System.Runtime.InteropServices;

namespace KeepTheLamp.Engine;

/// <summary>
/// Gives freed memory back to the system. The usual C library of Linux would keep nearly all memory that pictures have ever used.
/// </summary>
internal static unsafe class Memory
{
    private const int TrimThreshold = -1, MapThreshold = -3;

    /// <summary>In bytes. A larger block goes back to the system as soon as it is freed.</summary>
    private const int LargestKept = 1 << 20;

    private static readonly delegate* unmanaged<nuint, int> trim = (delegate* unmanaged<nuint, int>)Find("malloc_trim");

    static Memory()
    {
        var setOption = (delegate* unmanaged<int, int, int>)Find("mallopt");
        if (setOption == null) return;
        setOption(TrimThreshold, LargestKept);
        setOption(MapThreshold, LargestKept);
    }

    /// <summary>Collects all garbage, and hands back to the system what is free outside the heap.</summary>
    public static void Tidy()
    {
        GC.Collect();
        if (trim != null) trim(0);
    }

    private static nint Find(string name) => OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libc.so.6", out var library)
        && NativeLibrary.TryGetExport(library, name, out var function) ? function : 0;
}
