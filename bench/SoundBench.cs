/*
 * Prints how much processor time the game's music and effects take, and leaves it to the reader to
 * hold the figures against the targets. Clips calls the loader outside the time that Milliseconds
 * takes. Music is timed while a minute of it is read, an effect just while it is opened.
 */
namespace KeepTheLamp.Bench;

/// <summary>An effect should be ready within 5 ms, and music should take less than 2 % of one core.</summary>
internal static class SoundBench
{
    private const int Seconds = 60;

    public static void Run()
    {
        // 600 ms of work for the 60 seconds gives 600 / 60 / 10 = 1.00 %.
        foreach (var music in Clips("Sound/Music/", ".score"))
            Console.WriteLine($"{music.Name}: {Milliseconds(() => Play(music)) / Seconds / 10:0.00} % of one core");

        var effects =
            Clips("Sound/Fx/", ".patch").Select(clip => (clip.Name, Milliseconds: Milliseconds(() => clip.Open(loop: false)))).ToList();
        effects.Sort((one, other) => one.Milliseconds.CompareTo(other.Milliseconds));
        Console.WriteLine($"{effects.Count} effects, {effects[effects.Count / 2].Milliseconds:0.0} ms in the middle; the slowest:");
        foreach (var (name, milliseconds) in effects.TakeLast(5)) Console.WriteLine($"  {name} {milliseconds:0.0} ms");
    }

    private static IEnumerable<AudioClip> Clips(string folder, string extension) => Resources.Folder.Files
        .Where(file => file.StartsWith(folder, StringComparison.OrdinalIgnoreCase) && file.EndsWith(extension, StringComparison.Ordinal))
        .Order()
        .Select(file => Resources.Load<AudioClip>(Path.ChangeExtension(file, null)!))
        .OfType<AudioClip>();

    private static void Play(AudioClip music)
    {
        // Looping keeps a short piece going for the whole minute. Each read fills one second, with
        // two samples for each step of the rate.
        var stream = music.Open(loop: true);
        var buffer = new float[2 * Mixer.Rate];
        for (var second = 0; second < Seconds; second++) stream.Read(buffer);
    }

    /// <summary>The processor's time for this alone, however busy the machine is.</summary>
    private static double Milliseconds(Action work)
    {
        var before = Environment.CpuUsage.TotalTime;
        work();
        return (Environment.CpuUsage.TotalTime - before).TotalMilliseconds;
    }
}
