using System.Diagnostics;

namespace KeepTheLamp.Bench;

/// <summary>An effect should be ready within 5 ms, and music should take less than 2 % of one core.</summary>
internal static class SoundBench
{
    public static void Run()
    {
        var effects = Clips("Sound/Fx/", ".patch").Select(clip => (clip.Name, Milliseconds: Render(clip))).ToList();
        effects.Sort((one, other) => one.Milliseconds.CompareTo(other.Milliseconds));
        Console.WriteLine($"{effects.Count} effects, {effects[effects.Count / 2].Milliseconds:0.0} ms in the middle; the slowest:");
        foreach (var (name, milliseconds) in effects.TakeLast(5)) Console.WriteLine($"  {name} {milliseconds:0.0} ms");

        foreach (var music in Clips("Sound/Music/", ".score"))
            Console.WriteLine($"{music.Name}: {PlayMinute(music):0.00} % of one core");
    }

    private static IEnumerable<AudioClip> Clips(string folder, string extension) => Resources.Folder.Files
        .Where(file => file.StartsWith(folder, StringComparison.OrdinalIgnoreCase) && file.EndsWith(extension, StringComparison.Ordinal))
        .Order()
        .Select(file => Resources.Load<AudioClip>(Path.ChangeExtension(file, null)!))
        .OfType<AudioClip>();

    private static double Render(AudioClip clip)
    {
        var watch = Stopwatch.StartNew();
        clip.Open(loop: false);
        return watch.Elapsed.TotalMilliseconds;
    }

    private static double PlayMinute(AudioClip music)
    {
        var stream = music.Open(loop: true);
        var buffer = new float[2 * Mixer.Rate];
        stream.Read(buffer);
        var watch = Stopwatch.StartNew();
        for (var second = 0; second < 60; second++) stream.Read(buffer);
        return watch.Elapsed.TotalSeconds / 60 * 100;
    }
}
