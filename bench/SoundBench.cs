using System.Diagnostics;

namespace KeepTheLamp.Bench;

/// <summary>An effect should be ready within 5 ms, and music should take less than 2 % of one core.</summary>
internal static class SoundBench
{
    private const int Rounds = 5;

    public static void Run()
    {
        var content = new ContentFolder(ContentFolder.Locate());
        var effects = Paths(content, "Sound/Fx/", ".patch").Select(path => (Path: path, Milliseconds: Render(content, path))).ToList();
        effects.Sort((one, other) => one.Milliseconds.CompareTo(other.Milliseconds));
        if (effects.Count > 0) Console.WriteLine($"effects: {effects[effects.Count / 2].Milliseconds:0.0} ms in the middle; the slowest:");
        foreach (var (path, milliseconds) in effects.TakeLast(5)) Console.WriteLine($"  {path} {milliseconds:0.0} ms");

        foreach (var path in Paths(content, "Sound/Music/", ".score"))
            Console.WriteLine($"{path}: {PlayMinute(content, path):0.00} % of one core");
    }

    private static IEnumerable<string> Paths(ContentFolder content, string folder, string extension) => content.Files
        .Where(file => file.StartsWith(folder, StringComparison.OrdinalIgnoreCase) && file.EndsWith(extension, StringComparison.Ordinal))
        .Select(file => Path.ChangeExtension(file, null)!)
        .Order();

    private static double Render(ContentFolder content, string path) => Enumerable.Range(0, Rounds).Min(_ =>
    {
        var library = new SoundLibrary(content);
        var watch = Stopwatch.StartNew();
        library.Load(path);
        return watch.Elapsed.TotalMilliseconds;
    });

    private static double PlayMinute(ContentFolder content, string path)
    {
        if (new SoundLibrary(content).Load(path) is not { } music) return 0;

        var stream = music.Open(loop: true);
        var buffer = new float[2 * Mixer.Rate];
        stream.Read(buffer);
        var watch = Stopwatch.StartNew();
        for (var second = 0; second < 60; second++) stream.Read(buffer);
        return watch.Elapsed.TotalSeconds / 60 * 100;
    }
}
